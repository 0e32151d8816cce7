/*
 * Waits for `Event.COURSE` and shows the stored course on a card with two buttons, one to put it
 * off and one to open it. The listener reads the course from `Common` and hands it to the pop-up,
 * which keeps it in a field of its own. Once the card is drawn on the focused screen, `Seen` has
 * the stored course set to null, so from then on that field is what drawing and opening rely on.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { describeCourse, openCourse } from '@/common/util/courseEntry';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Popup } from '@/common/widgets/popups/Popup';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { Common } from '@/core/stores/Common';
import type { GiftCourseCard } from '@/core/types';
import { Variable } from '@/design/Variable';

import { Seen } from './Seen';

/** Announces a course that came with the sign-in, once. */
export class CourseGiftListener extends Area {
  private popup = createRef<CourseModal>();

  /**
   * The course is read when the event arrives, so it must be stored by then.
   */
  protected override didMount() {
    this.listen(Event.COURSE, () => this.popup.current?.show(Common.get('course')));
  }

  override renderArea() {
    return <CourseModal ref={this.popup} parent={this} />;
  }
}

class CourseModal extends Popup {
  /**
   * Outlives the stored record, which is cleared once the card is in view; reading `Common` in the
   * body instead would leave the next drawing without a course.
   */
  private course: GiftCourseCard | null = null;

  /**
   * The field is not React state, so setting it redraws nothing by itself; `_refresh` brings the
   * new course into the body.
   */
  override show = (course: GiftCourseCard | null = null) => {
    this.course = course;
    this.raise();
    this._refresh();
  };

  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      backdrop: false,
      style: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
    };
  }

  /**
   * An arrow function, since it is passed bare to `onPress` and needs its `this`. Nothing here
   * clears the field on hiding, so the course is still there to open.
   */
  private naviDetail = () => {
    this.hide();
    if (this.course) openCourse(this.course);
  };

  override renderHeader() {
    return null;
  }

  override renderBody() {
    // With no course neither the card nor `Seen` is drawn, so the stored record is not cleared
    // from here.
    if (!this.course) return null;
    return (
      <View style={styles.page}>
        <Seen onSeen={() => Common.record('course', null)} />
        <View style={styles.card}>
          <View style={styles.band}>
            <Text style={styles.title}>恭喜你获得课程</Text>
          </View>
          <View style={styles.course}>
            <CacheImage source={{ uri: this.course.thumb }} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={2}>
                {this.course.name}
              </Text>
              <Text style={styles.detail} numberOfLines={1}>
                {describeCourse(this.course)}
              </Text>
            </View>
          </View>
          <Text style={styles.note}>已获赠课程请在“我-已购买课程”中查看</Text>
          <View style={styles.buttons}>
            <Button
              outlined
              text="稍后再说"
              color={Variable.clear_blue_two}
              style={styles.later}
              onPress={() => this.hide()}
            />
            <Button
              text="现在去学习"
              color={['rgb(14,129,244)', 'rgb(26,168,241)']}
              style={styles.now}
              onPress={this.naviDetail}
            />
          </View>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: Variable.white },
  band: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.clear_blue_two,
  },
  title: { fontSize: Variable.font18, fontWeight: '600', color: Variable.white },
  course: { flexDirection: 'row', margin: 20, marginBottom: 16 },
  picture: { width: 115, height: 70, borderRadius: 6 },
  texts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  name: { fontSize: Variable.font16, lineHeight: 22, color: Variable.black_five },
  detail: { fontSize: Variable.font12, color: Variable.warm_grey },
  note: { marginHorizontal: 20, fontSize: Variable.font12, color: Variable.warm_grey },
  buttons: { flexDirection: 'row', gap: 12, margin: 20 },
  later: { flex: 2 },
  now: { flex: 3 },
});
