/*
 * Holds what the centres with an exam share: the scrolling column, the photo, the headings and the
 * step from a raw score to what may be seen. examOf joins the score with the flag in `revealed`,
 * and renderScore turns the result into the score, a button or nothing. The button runs
 * onCheckScore, which updates the flag and refreshes the page.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ReactNode } from 'react';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import type { InstructorDate } from '@/core/stores/scoreFlags';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import { examState, type ExamState } from './rules';

type Score = number | string | undefined;

/** A centre whose trainees sit an exam. They see their score once they have asked for it. */
export abstract class ExamPage<Data> extends Page<Params, Data> {
  /**
   * Each centre names its own store, such as InstructorDate or TrainerData; only these two methods
   * of it are used here.
   */
  protected abstract readonly revealed: Pick<typeof InstructorDate, 'get' | 'update'>;

  onCheckScore = (): void => {
    // The flag is updated before the refresh because examOf reads it while the page draws.
    this.revealed.update();
    this.refreshNoData();
  };

  /**
   * Reads the flag afresh on each call instead of keeping a copy. A score of 72 is 'hidden' while
   * get() is false and 'passed' once it is true.
   */
  protected examOf(score: Score): ExamState {
    return examState(score, this.revealed.get());
  }

  protected renderColumn(children: ReactNode) {
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        {children}
      </ScrollView>
    );
  }

  protected renderPhoto(avatar: string) {
    return <Avatar uri={avatar} style={styles.photo} />;
  }

  /** The score, or the button that asks for it; nothing before there is one. */
  protected renderScore(score: Score) {
    // After the two early returns only 'passed' and 'failed' are left. The score is drawn as it
    // came, so '72.5' keeps its decimals.
    const exam = this.examOf(score);
    if (exam === 'awaited') return null;
    if (exam === 'hidden') return this.renderButton();
    return (
      <Text style={[styles.score, exam === 'failed' && styles.failed]}>
        {score}
        <Text style={styles.unit}>分</Text>
      </Text>
    );
  }

  protected renderButton() {
    return (
      <Button
        small
        text="查看分数"
        color={[Variable.dodger_blue_two, Variable.clear_blue]}
        onPress={this.onCheckScore}
      />
    );
  }

  renderHeading(title: string) {
    return (
      <>
        <View style={styles.band} />
        <Text style={styles.heading} accessibilityRole="header">
          {title}
        </Text>
      </>
    );
  }
}

/**
 * A width of 360 gives 55 and one of 375 gives 70; the border radius is half of it, which makes
 * the photo round.
 */
const PHOTO = Variable.wWdith < 375 ? 55 : 70;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingTop: 16, paddingBottom: 30 },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderWidth: 2,
    borderRadius: PHOTO / 2,
    borderColor: Variable.white,
  },
  score: {
    fontSize: Variable.font36,
    lineHeight: 44,
    fontWeight: '700',
    color: Variable.dusty_orange_three,
  },
  failed: { color: Variable.brown_grey },
  unit: { fontSize: Variable.font14, fontWeight: '400', color: Variable.black_three },
  band: { height: 10, marginTop: 20, backgroundColor: Variable.background_new },
  heading: {
    marginHorizontal: 16,
    marginTop: 20,
    marginBottom: 12,
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
});
