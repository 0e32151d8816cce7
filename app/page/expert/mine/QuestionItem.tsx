/*
 * Shows one of the user's own questions as a card, in one of two forms. The status decides both
 * what is drawn and what a press does: an answered question invites to its answer and opens the
 * detail page, while any other names the latest time for an answer and responds with a short
 * message.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { TagPills } from '@/common/widgets/parts/TagPills';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionRecord } from '../records';
import { AnswerInvitation, Asker, FreeTag, questionStyles } from '../sections/questionParts';
import { latest } from './rules';

/**
 * Compared strictly, so a missing status counts as unanswered.
 */
const ANSWERED = 0;

/** A question that the user has put to the experts. */
export class QuestionItem extends Area<{ data: ExpertQuestionRecord }> {
  /**
   * Makes the same test as renderArea; the two have to agree, or a card could invite to an answer
   * that it won't open.
   */
  private onPress = () => {
    const { id, status } = this.props.data;
    if (status === ANSWERED) this.naviTo('ExpertQuestionDetail', { id });
    else this.showMsg('暂无回答内容~');
  };

  override renderArea() {
    const { questioner_info, qus_content, status, child_age } = this.props.data;
    return (
      <Pressable
        style={[questionStyles.card, styles.card]}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <Asker person={questioner_info} />
        <Text style={styles.content} numberOfLines={3}>
          {trimAll(qus_content)}
        </Text>
        {status === ANSWERED ? (
          <AnswerInvitation data={this.props.data} isAnswered />
        ) : (
          this.renderNoAnswser()
        )}
        <TagPills tags={[`${child_age}岁`]} />
        <FreeTag data={this.props.data} />
      </Pressable>
    );
  }

  /**
   * Stands where the invitation would be. The deadline is the record's `rank_ans_time`, put into
   * words by `latest`.
   */
  private renderNoAnswser() {
    return (
      <View style={questionStyles.box}>
        <IconFont name="ExpertPoint" size={16} color={Variable.light_oragge} />
        <Text style={styles.waiting}>
          {`专家最晚${latest(this.props.data.rank_ans_time)}回答您的问题，请耐心等待哦`}
        </Text>
      </View>
    );
  }
}

/**
 * `card` comes after the shared card style in the array, so its margins win.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, marginBottom: 0 },
  content: { fontSize: Variable.font15, lineHeight: 23, color: Variable.black_five },
  waiting: { flex: 1, fontSize: Variable.font12, lineHeight: 18, color: Variable.dark_grey },
});
