/*
 * Puts the two course posters above a share sheet. The share data comes in through show and not as
 * a prop, so nothing is drawn before the first call. The inherited popup asks poster for the view
 * to share and shareDetails for what goes with it; both look at the state of that moment, so the
 * poster in front is the one that is sent.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

import type { CourseDetailData, CourseShareInfo } from '../records';
import { CoursePosterSwipe } from './CoursePosterSwipe';

type Props = { course: CourseDetailData };

/** A course's two posters, to be swiped, saved and shared. */
export class MiniSnapShare extends PosterPopup<Props> {
  private shared?: CourseShareInfo;
  private swipe = createRef<CoursePosterSwipe>();

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.white_two } };
  }

  /**
   * The data is stored and drawn before the popup opens, so it does not come up with the course
   * shared before.
   */
  override show(shared: CourseShareInfo): void {
    this.shared = shared;
    this._refresh();
    super.show();
  }

  protected override poster() {
    return this.swipe.current?.getShotCircle();
  }

  protected override shareDetails() {
    return {
      webpageUrl: this.shared?.url,
      action: 'CourseShareSuccess',
      extra: {
        url: '/newshare/course',
        param: { action: 'success', course_id: this.shared?.courseID },
      },
    };
  }

  /**
   * The numbers in data choose the posters: 1 is the blue one and comes first, 2 the orange one. A
   * notch decides the space above before the width does, so a narrow phone with a notch gets 80
   * and not 20. The line on earnings needs both a member's course record and the income in the
   * answer.
   */
  override renderBody() {
    const { shared } = this;
    const { course } = this.props;
    if (!shared) return null;
    return (
      <View style={styles.page}>
        <ScrollView style={styles.posters} showsVerticalScrollIndicator={false}>
          <View style={{ height: hasNotch() ? 80 : isNarrow ? 20 : 40 }} />
          <CoursePosterSwipe ref={this.swipe} shared={shared} course={course} data={[1, 2]} />
          {Boolean(course.is_blue) && shared.blue && this.renderSpirit(shared.blue)}
          <View style={styles.underSheet} />
        </ScrollView>
        {this.renderSheet()}
      </View>
    );
  }

  /** What a member of the referral programme may earn. */
  private renderSpirit({ income }: { income: number }) {
    return (
      <Text style={styles.income}>{`用户通过您的邀请成为会员，\n您最高可获得${income}元收益`}</Text>
    );
  }
}

const isNarrow = Variable.wWdith < 375;

const styles = StyleSheet.create({
  page: { flex: 1 },
  posters: { opacity: 0.95 },
  underSheet: { height: 150 },
  income: {
    marginTop: isNarrow ? 15 : 28,
    fontSize: Variable.font14,
    lineHeight: 22,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
});
