/*
 * Draws a sideways strip of question cards under a heading, or nothing when there are no examples.
 * The heading's button leads to the full list of the expert's answers; a card leads to its own
 * answer through openAnswer, which has a visitor sign in first. Both taps record a click event
 * before they lead on.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { MoreButton } from '@/common/widgets/parts/MoreButton';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { openAnswer } from '../openAnswer';
import type { AnsweredExample } from '../records';
import { answerIcon } from '../rules';

type Props = {
  /** The expert's. */
  id: number | string;
  examples: AnsweredExample[];
};

/** Some of what the expert has answered. */
export class AnsweredQuestions extends Area<Props> {
  /**
   * An arrow field, so that `this` still holds when the button calls it without the instance.
   */
  private openAll = () => {
    GA.event('expert', 'EVENT_CLICK_EXPERTS_ANSWER_MORE');
    this.naviTo('ExpertQuestionList', { id: this.props.id });
  };

  /**
   * The event is recorded before openAnswer looks at the login, so a visitor's tap counts as well.
   * openAnswer adds its own event only for a user who is signed in: such a tap leaves two events,
   * a visitor's one.
   */
  private open({ id, summary }: AnsweredExample) {
    GA.event('expert', 'EVENT_CLICK_EXPERTS_ANSWER', summary);
    openAnswer(this, id);
  }

  /**
   * The icon stands for audio only when the duration is above 0. A missing duration becomes NaN,
   * and NaN > 0 is false, so a written answer gets 'ExpertWord'.
   */
  override renderArea() {
    const { examples } = this.props;
    // Hides the heading and its button along with the strip.
    if (!examples.length) return null;
    return (
      <View style={styles.block}>
        <View style={styles.head}>
          <Text style={styles.title}>回答过的问题</Text>
          <MoreButton text="全部" onPress={this.openAll} />
        </View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {examples.map((example) => (
            <TouchableOpacity
              key={example.id}
              style={styles.card}
              activeOpacity={0.8}
              accessibilityRole="button"
              onPress={() => this.open(example)}
            >
              <IconFont
                name={answerIcon(Number(example.ans_audio_duration) > 0)}
                size={18}
                color={Variable.light_oragge}
              />
              <Text style={styles.summary} numberOfLines={3}>
                {example.summary}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  block: { paddingTop: 14 },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1, fontSize: Variable.font17, fontWeight: '600', color: Variable.black_five },
  strip: { gap: 10, paddingTop: 12, paddingHorizontal: 16 },
  card: {
    width: 150,
    minHeight: 104,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Variable.background_new,
  },
  summary: {
    marginTop: 6,
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.black_five,
  },
});
