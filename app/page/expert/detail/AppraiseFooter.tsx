/*
 * Draws two buttons that judge an expert's answer and sends the verdict to the service. A tap is
 * counted and then given to a toggle, which sends it and writes the verdict to be shown into the
 * question's record. The buttons read their state back from that record, so it is the one place
 * where the current verdict is kept.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Toggle } from '@/common/util/Toggle';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionDetailRecord } from '../records';

/**
 * The aim is both what the service gets and what the record's appraise is compared with.
 */
const CHOICES: { aim: number; text: string; icon: IconName; chosenIcon: IconName }[] = [
  { aim: 1, text: '有用', icon: 'Like', chosenIcon: 'Liked' },
  { aim: 2, text: '没有用', icon: 'Dislike', chosenIcon: 'Disliked' },
];

/** The service says so without a word of its own. */
const REFUSED = { result: { error: 1 } };
/** Neither of them. */
const NONE = -1;

/**
 * The footer writes into data, so whoever shares this record sees the new verdict.
 */
type Props = { id: number | string; data: ExpertQuestionDetailRecord };

/** Whether the answer was useful. */
export class AppraiseFooter extends Area<Props> {
  private verdict = new Toggle<number>({
    owner: this,
    quietMs: 300,
    send: async (wanted) => {
      const { id, data: record } = this.props;
      const reply = await this.queryOnce<{ ret?: unknown }>('/expert/v1/appraise', {
        id,
        aim: wanted === NONE ? record.appraise : wanted,
        type: wanted === NONE ? -1 : 1,
      });
      // Success needs more than an error of 0: without a truthy ret the reply is turned into
      // REFUSED. An error of 0 with ret 0 thus reaches the toggle as an error of 1, while a real
      // error is passed on unchanged.
      return reply.result.error || reply.data?.ret ? { result: reply.result } : REFUSED;
    },
    show: (appraise) => {
      this.props.data.appraise = appraise;
    },
    refused: '操作失败，请稍后再试',
  });

  /**
   * The count tells which button was tapped, 1 for aim 1 and 0 for aim 2, and not whether the
   * verdict was given or taken back. Tapping the selected button asks for NONE, so it withdraws
   * the verdict.
   */
  onLike(aim: number, selected: boolean): void {
    GA.event('expert', 'EVENT_CLICK_EXPERTS_COMMENT', 'type', aim === 1 ? 1 : 0);
    void this.verdict.turn(selected ? NONE : aim);
  }

  override renderArea() {
    return <View style={styles.bar}>{CHOICES.map(this.renderChoice)}</View>;
  }

  /**
   * An arrow function, so that map can call it without losing this.
   */
  private renderChoice = ({ aim, text, icon, chosenIcon }: (typeof CHOICES)[number]) => {
    const selected = this.props.data.appraise === aim;
    const color = selected ? Colour.accent : Variable.basalt_grey;
    return (
      <TouchableOpacity
        key={aim}
        style={styles.choice}
        accessibilityRole="button"
        aria-pressed={selected}
        onPress={() => this.onLike(aim, selected)}
      >
        <IconFont name={selected ? chosenIcon : icon} size={18} color={color} />
        <Text style={[styles.text, { color }]}>{text}</Text>
      </TouchableOpacity>
    );
  };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
    backgroundColor: Variable.white,
  },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 14,
    paddingHorizontal: 10,
  },
  text: { fontSize: Variable.font13 },
});
