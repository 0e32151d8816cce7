/*
 * Draws a question that a search found as a card that opens its answer through openAnswer. A long
 * question is cut and ends in a small text that unfolds it. Whether it is unfolded is kept in the
 * instance and not in React state, so `toggle` has to ask for the redraw itself.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { TagPills } from '@/common/widgets/parts/TagPills';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import { openAnswer } from '../openAnswer';
import type { ExpertQuestionRecord } from '../records';
import { AnswerInvitation, Asker, FreeTag, questionStyles } from '../sections/questionParts';

/** Longer questions are folded. */
const FOLD = 60;
/**
 * A record without a status doesn't equal this, so it counts as unanswered and its expert is not
 * named.
 */
const ANSWERED = 0;

/** A question to the experts that was found. */
export class ExpertSearchCard extends Area<{ data: ExpertQuestionRecord }> {
  private isOpen = false;

  private toggle = () => {
    this.isOpen = !this.isOpen;
    this._refresh();
  };

  private onPress = () => openAnswer(this, this.props.data.id);

  /**
   * The pills are the age and at most two tags: age 6 with three tags gives three pills, and the
   * last tag is left out.
   */
  override renderArea() {
    const { questioner_info, child_age, tags = [], status } = this.props.data;
    return (
      <TouchableOpacity
        style={questionStyles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <Asker person={questioner_info} />
        {this.renderQuestion()}
        <AnswerInvitation data={this.props.data} isAnswered={status === ANSWERED} />
        <TagPills tags={[`${child_age}岁`, ...tags.slice(0, 2)]} />
        <FreeTag data={this.props.data} />
      </TouchableOpacity>
    );
  }

  /**
   * A question of 60 characters is shown whole; one of 61 is cut to 60, followed by dots and the
   * fold text. That text has its own onPress, which takes the tap, so unfolding doesn't open the
   * answer.
   */
  private renderQuestion() {
    const { qus_content = '' } = this.props.data;
    const isLong = qus_content.length > FOLD;
    return (
      <Text style={styles.question}>
        {isLong && !this.isOpen ? `${qus_content.slice(0, FOLD)}...` : qus_content}
        {isLong && (
          <Text style={styles.fold} accessibilityRole="button" onPress={this.toggle}>
            {this.isOpen ? ' 收起' : ' 展开'}
          </Text>
        )}
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  question: { fontSize: Variable.font15, lineHeight: 23, color: Variable.black_five },
  fold: { color: Colour.link },
});
