/*
 * Loads the lessons of one class and lists them, flat or in parts as is_part tells. The first
 * reply with lessons also makes the page around them scroll to where the user left off, through
 * onScrollTo; coming back to the screen renews the lessons without that jump. A tapped row ends in
 * openLesson, which asks for a login, refuses a locked lesson or opens its screen.
 */
import { StyleSheet, Text, View } from 'react-native';

import {
  lessonScreen,
  resumeOffset,
  resumePoint,
  type CoursePackLesson,
  type CoursePackPart,
} from '@/common/util/lessonPlan';
import { LessonPart } from '@/common/widgets/lists/LessonPart';
import { Empty } from '@/common/widgets/parts/Empty';
import { OnReturn } from '@/common/widgets/parts/OnReturn';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { SpecialScheduleData } from './records';
import { isOpen, SpecialLessonItem, SpecialPartLessonItem } from './SpecialLessonItem';

type Props = {
  id: number | string;
  /** 0 for the user's own class. */
  class_id: number;
  /** Scrolls the page around the lessons. */
  onScrollTo: (offset: number) => void;
};

const PATH = '/course_pack/v2/specialCourseSchedule?methodGet=get';
/** The lessons must have taken their places. */
const SCROLL_DELAY_MS = 500;

/** The lessons of a class, opened where the user left off. */
export class SpecialCateLog extends Page<Params, SpecialScheduleData, Props> {
  /**
   * Set by the first reply that has lessons. Later replies then leave the scroll position alone,
   * while an empty reply doesn't use up the one jump.
   */
  private hasResumed = false;

  override loadRemoteData() {
    const { id, class_id } = this.props;
    return {
      req: this.query<SpecialScheduleData>(PATH, { id, class_id }),
      // resume() reads this.data, so it has to wait for the reply and can't be called here
      // directly.
      callback: () => this.resume(),
    };
  }

  private resume() {
    const { courses, is_part } = this.data ?? {};
    if (this.hasResumed || !courses?.length) return;
    this.hasResumed = true;
    // Counts the lessons of all parts, for when resumePoint finds none to go on with: parts of 3
    // and 4 lessons give 7 before the end. A part without a list adds nothing.
    const all = is_part ? (courses as CoursePackPart[]).flatMap(({ list }) => list ?? []) : [];
    // Who has learned everything looks back from the end.
    const offset = resumeOffset(resumePoint(courses) ?? { part: -1, before: all.length });
    if (offset === undefined) return;
    const timer = setTimeout(() => this.props.onScrollTo(offset), SCROLL_DELAY_MS);
    // Leaving within the delay cancels the jump, so a page that is gone isn't scrolled.
    this.whenLeaving(() => clearTimeout(timer));
  }

  private reload = () => this.renew();

  private openLesson = (lesson: CoursePackLesson): void => {
    // Visitors are stopped first, so even a free lesson asks them to log in.
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    // Locked rows can still be tapped; this is where they are held back. In the iOS check state
    // the message speaks of joining and not of buying.
    if (!isOpen(lesson, Boolean(this.data.is_buy))) {
      this.showMsg(LoginState.getIOSCheckState() ? '加入学习后才可以观看' : '先购买才能学习哦');
      return;
    }
    const screen = lessonScreen(lesson);
    if (screen) this.naviTo(...screen);
    else this.showMsg('暂未开放');
  };

  private fold = (part: CoursePackPart): void => {
    // The flag is kept on the loaded part itself. React doesn't see a change made in place, hence
    // the refresh.
    part.hide = !part.hide;
    this._refresh();
  };

  /** The tab is as high as the window, of which less is to be seen. */
  override renderLoading() {
    return <View style={styles.instead}>{super.renderLoading()}</View>;
  }

  override renderErr() {
    return <View style={styles.instead}>{super.renderErr()}</View>;
  }

  override renderPage() {
    return (
      <View style={styles.schedule}>
        <OnReturn onReturn={this.reload} />
        {this.renderCourses()}
      </View>
    );
  }

  private renderCourses() {
    const { courses, is_part, is_buy } = this.data ?? {};
    // A missing reply and an empty list look the same to the user.
    if (!courses?.length) return <NoLessons />;
    const row = { hasJoined: Boolean(is_buy), onPress: this.openLesson };
    return (
      <>
        {is_part
          ? (courses as CoursePackPart[]).map((part) => (
              <LessonPart
                key={part.part_id}
                part={part}
                onFold={this.fold}
                renderLesson={(lesson) => <SpecialPartLessonItem lesson={lesson} {...row} />}
              />
            ))
          : (courses as CoursePackLesson[]).map((lesson, place) => (
              <SpecialLessonItem key={place} lesson={lesson} {...row} />
            ))}
        <Text style={styles.motto}>教育是一门科学，不能仅凭经验</Text>
      </>
    );
  }
}

export const NoLessons = () => <Empty desc="精选课程正在赶来的路上，请耐心等待哦" />;

const styles = StyleSheet.create({
  schedule: { paddingHorizontal: 16 },
  instead: { height: 320 },
  motto: {
    marginTop: 24,
    fontSize: Variable.font12,
    textAlign: 'center',
    color: Variable.basalt_grey,
  },
});
