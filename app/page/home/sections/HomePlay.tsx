/*
 * Draws a bar for the recent course that slides and fades in and out on request. One animated
 * value drives both position and opacity, while two flags keep apart where the bar is heading and
 * whether it is mounted. It has to be mounted before it slides in and may be unmounted only once
 * it has slid out. Closing it remembers the course's learn time, which keeps the bar away until
 * the feed brings another one.
 */
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { hasNativeAnimation } from '@/platform/system';

import type { SectionProps } from './SectionProps';

/** The way back to the course watched last. It floats over the feed's lower edge while the user scrolls up. */
export class HomePlay extends Area<SectionProps> {
  /** 0 below the edge and out of sight, 1 at its place. */
  private place = new Animated.Value(0);
  /**
   * Whether the bar is mounted. It stays true during the slide out, when `isWanted` is already
   * false.
   */
  private isInSight = false;
  /** Where it rests or is on its way to; the scroll asks for the same again and again. */
  private isWanted = false;
  /** The `last_learn_time` with which the bar was closed. */
  private oldCourse: number | '' = '';

  _showTipView(): void {
    this.slide(true);
  }

  _hiddenTipView(): void {
    this.slide(false);
  }

  /**
   * Repeated calls for the same direction end at the first check, so a running animation isn't
   * started over.
   */
  private slide(isWanted: boolean) {
    if (this.isWanted === isWanted) return;
    this.isWanted = isWanted;
    // Mounts the bar before the animation starts; otherwise the slide in would run with nothing on
    // screen.
    if (isWanted) this.keepInSight(true);
    // A new animation on the same value stops the running one, whose callback then gets `finished`
    // as false. So a slide out that is turned back halfway doesn't unmount the bar.
    Animated.timing(this.place, {
      toValue: Number(isWanted),
      duration: 800,
      useNativeDriver: hasNativeAnimation,
    }).start(({ finished }) => finished && this.keepInSight(isWanted));
  }

  private keepInSight(isInSight: boolean) {
    if (this.isInSight === isInSight) return;
    this.isInSight = isInSight;
    this._refresh();
  }

  override renderArea() {
    const { recent_course: course } = this.props.feed;
    if (!this.isInSight || !course || LoginState.getVisitorState()) return null;
    if (course.last_learn_time === this.oldCourse) return null;
    // `TRAVEL` is 52 + 12 = 64, so at 0 the bar lies just below the edge. Halfway, at 0.5, it is
    // 32 too low and half transparent.
    const translateY = this.place.interpolate({ inputRange: [0, 1], outputRange: [TRAVEL, 0] });
    return (
      <Animated.View style={[styles.bar, { opacity: this.place, transform: [{ translateY }] }]}>
        <Pressable
          style={styles.close}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          onPress={this.onClose}
        >
          <IconFont name="PopupClose" size={16} color={Variable.white} />
        </Pressable>
        <Pressable style={styles.course} accessibilityRole="button" onPress={this.onPress}>
          <View style={styles.texts}>
            <Text style={styles.label}>上次观看</Text>
            <Text style={styles.name} numberOfLines={1}>
              {course.name}
            </Text>
          </View>
          <IconFont name="RightNavi" size={28} color={Variable.light_oragge} />
        </Pressable>
      </Animated.View>
    );
  }

  private onPress = () => {
    GA.event('EVENT_CLICK_HOME_PLAY');
    openCourse(this.props.feed.recent_course!);
  };

  private onClose = () => {
    GA.event('EVENT_CLICK_HOME_PLAY_CLOSE');
    this.oldCourse = this.props.feed.recent_course!.last_learn_time;
    // The refresh removes the bar at once, as its learn time now matches. The slide out still has
    // to run, since it resets both flags; without it a later call to show the bar would be
    // ignored.
    this._refresh();
    this._hiddenTipView();
  };
}

const HEIGHT = 52;
const MARGIN = 12;
const TRAVEL = HEIGHT + MARGIN;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 12,
    bottom: MARGIN,
    width: Variable.wWdith - 24,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  close: { padding: 12 },
  course: { flex: 1, height: HEIGHT, flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  texts: { flex: 1, marginRight: 12 },
  label: { fontSize: Variable.font11, color: Variable.white },
  name: { marginTop: 2, fontSize: Variable.font14, color: Variable.white },
});
