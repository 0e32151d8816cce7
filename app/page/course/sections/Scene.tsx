/*
 * Lists the lessons of a course and turns a tap into a request to play. The component plays
 * nothing itself: it sends `Event.PRESS` with the lesson's id and the page, and leaves the rest to
 * whoever listens. Which row is marked follows from the page's `playing` param and `sceneID`, so
 * no choice is stored here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { GA } from '@/core/GA';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { DetailPressEvent } from '../pressEvent';
import { lessonLook } from '../lessonLook';
import type { CourseScene } from '../records';
import { isOnTrial, MAIN_VIDEO } from '../rules';
import type { SectionProps } from './SectionProps';

/** The lessons of the course, its main video first: how each stands, and a tap to play it. */
export class Scene extends Area<SectionProps> {
  override renderArea() {
    const { data, sceneVideos } = this.props.parent;
    // The id comes after the spread so that it replaces the video's own; taps and the comparison
    // with `sceneID` then know the main video as `MAIN_VIDEO`.
    const lessons = [{ ...data.video, id: MAIN_VIDEO }, ...sceneVideos];
    return <View style={styles.list}>{lessons.map((lesson) => this.renderItem(lesson))}</View>;
  }

  private renderItem(lesson: CourseScene) {
    const { parent } = this.props;
    // Both parts are needed: a matching `sceneID` alone doesn't mean that the player is running.
    const isPlaying = Boolean(parent.param.playing) && lesson.id === parent.sceneID;
    const { icon, color } = lessonLook(lesson.status, isPlaying);
    return (
      <TouchableOpacity
        key={lesson.id}
        style={styles.row}
        activeOpacity={0.6}
        accessibilityRole="button"
        aria-selected={isPlaying}
        onPress={() => this.changeScene(lesson)}
      >
        <IconFont name={icon} size={22} color={color} />
        <View style={styles.texts}>
          <Text style={[styles.name, isPlaying && styles.playing]} numberOfLines={2}>
            {lesson.name}
          </Text>
          <Text style={styles.duration}>时长 {Format.formatTime(lesson.duration)}</Text>
        </View>
      </TouchableOpacity>
    );
  }

  private changeScene({ id, name }: CourseScene) {
    const { parent } = this.props;
    const { info } = parent.data;
    // On trial a tap ends in a message, for the main video too; nothing is tracked and no event
    // goes out.
    if (isOnTrial(info)) {
      this.showMsg('完整课程需购买观看');
      return;
    }
    GA.event(GA.CATE_LEARN, 'ClickVideoScene', `${info.course_id}_${info.name}_${name}`);
    // Background play is switched off before the event, so it is already off when listeners start
    // the lesson.
    PlayBackground.update(false);
    // A running player is told to change lessons, otherwise playing has to begin: a tap on lesson
    // 12 with nothing playing sends `onStartLearn` with `sceneID` 12.
    const type = parent.param.playing ? 'changeScene' : 'onStartLearn';
    const event: DetailPressEvent = { type, sceneID: id, that: parent };
    Event.trigger(Event.PRESS, event);
  }
}

/**
 * `playing` stands after `name` in the row's style list, so its colour wins over the black.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  texts: { flex: 1, marginLeft: 12 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
  playing: { color: Variable.light_oragge },
  duration: { marginTop: 4, fontSize: Variable.font12, color: Variable.basalt_grey },
});
