/*
 * Draws one row of the credit record in one of four looks. creditKind sorts the entry, the
 * matching renderer draws the upper part, and the time follows below whatever the kind. The
 * renderers differ in what they take from the entry, but build on the same helpers for the line
 * with the credits and the grey box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { PracticeCredit } from '../records';
import { creditKind } from '../rules';

/** One entry of the practice record: for what, how many credits, and when. */
export class PracticeCreditItem extends Area<{ data: PracticeCredit }> {
  override renderArea() {
    const { data } = this.props;
    // Needs an entry for each kind that creditKind can return, since the result is called without
    // a check. The functions are taken off the instance and called bare, which works because they
    // are arrow fields; as ordinary methods they would lose this.
    const draw = {
      deduction: this.renderBad,
      consultation: this.renderConsult,
      adopted: this.renderAdopt,
      answer: this.renderAnswer,
    }[creditKind(data)];
    return (
      <View style={styles.row}>
        {draw(data)}
        <Text style={styles.time}>{data.format_time || data.time}</Text>
      </View>
    );
  }

  /**
   * The sign is written here and grade is put behind it as it comes: a grade of 2 reads "- 2". An
   * empty title is replaced by the general reason for a deduction.
   */
  private renderBad = ({ title, grade, content }: PracticeCredit) => (
    <>
      {this.renderLine(
        <Text style={styles.title}>{title || '回答缺少关注感受/分析原因/方法建议'}</Text>,
        <Text style={[styles.grade, styles.lost]}>{`- ${grade}`}</Text>,
      )}
      {this.renderBox(content)}
    </>
  );

  /**
   * Shows no content, even if the entry has some.
   */
  private renderConsult = ({ title, grade }: PracticeCredit) => this.renderEarned(title, grade);

  /**
   * Ignores the title of the entry; the fixed words and the badge take its place.
   */
  private renderAdopt = ({ grade, content }: PracticeCredit) => (
    <>
      {this.renderLine(
        <View style={styles.adopted}>
          <Text style={styles.answer}>回答</Text>
          <Text style={styles.badge}>被采纳</Text>
        </View>,
        <Text style={styles.grade}>{`+ ${grade}`}</Text>,
      )}
      {this.renderBox(content)}
    </>
  );

  /**
   * Content may be empty here, and then only the line with the credits remains. The deducted and
   * adopted kinds draw their box in any case.
   */
  private renderAnswer = ({ title, grade, content }: PracticeCredit) => (
    <>
      {this.renderEarned(title, grade)}
      {content ? (
        <Text style={styles.content} numberOfLines={2}>
          {content}
        </Text>
      ) : null}
    </>
  );

  /**
   * Shared by consultations and plain answers, so both fall back to the same title when theirs is
   * empty.
   */
  private renderEarned(title: string, grade: number) {
    return this.renderLine(
      <Text style={styles.title} numberOfLines={1}>
        {title || '回答问题'}
      </Text>,
      <Text style={styles.grade}>{`+ ${grade}`}</Text>,
    );
  }

  /**
   * Puts the first node on the left and the credits on the right. A long title gives way because
   * its style has flex 1.
   */
  private renderLine(what: ReactNode, grade: ReactNode) {
    return (
      <View style={styles.line}>
        {what}
        {grade}
      </View>
    );
  }

  private renderBox(content: string) {
    return (
      <View style={styles.box}>
        <Text style={styles.content} numberOfLines={2}>
          {content}
        </Text>
      </View>
    );
  }
}

/**
 * lost holds nothing but a colour and has to come after grade in the style array, where the later
 * colour wins.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 14, gap: 8, backgroundColor: Variable.white },
  line: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 12,
  },
  title: {
    flex: 1,
    fontSize: Variable.font15,
    lineHeight: 22,
    fontWeight: '500',
    color: Variable.black_three,
  },
  grade: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.dusty_orange_three,
  },
  lost: { color: Variable.boring_green },
  adopted: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  answer: {
    fontSize: Variable.font15,
    lineHeight: 22,
    fontWeight: '500',
    color: Variable.black_three,
  },
  badge: {
    paddingHorizontal: 6,
    borderRadius: 5,
    overflow: 'hidden',
    fontSize: Variable.font11,
    lineHeight: 18,
    color: Variable.white,
    backgroundColor: Variable.dusty_orange_three,
  },
  box: { padding: 10, borderRadius: 7, backgroundColor: Variable.white_four },
  content: { fontSize: Variable.font14, lineHeight: 21, color: Variable.dark_grey },
  time: { fontSize: Variable.font12, lineHeight: 17, color: Variable.basalt_grey },
});
