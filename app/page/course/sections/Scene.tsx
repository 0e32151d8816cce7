import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { GA } from '@/core/GA';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { DetailPressEvent } from '../pressEvent';
import type { CourseScene, LessonStatus } from '../records';
import { isOnTrial, MAIN_VIDEO } from '../rules';
import type { SectionProps } from './SectionProps';

type Look = { icon: IconName; color: string };

const PLAYING: Look = { icon: 'NewCoursePlaying', color: Variable.light_oragge };

const looks: Record<LessonStatus, Look> = {
  0: { icon: 'NewCoursePlayEnd', color: '#9CDFB1' },
  1: { icon: 'NewCoursePlayMid', color: '#BBBBBB' },
  [-1]: { icon: 'NewCoursePlay', color: '#BBBBBB' },
};

/** The lessons of the course, its main video first: how each stands, and a tap to play it. */
export class Scene extends Area<SectionProps> {
  override renderArea() {
    const { data, sceneVideos } = this.props.parent;
    const lessons = [{ ...data.video, id: MAIN_VIDEO }, ...sceneVideos];
    return <View style={styles.list}>{lessons.map((lesson) => this.renderItem(lesson))}</View>;
  }

  private renderItem(lesson: CourseScene) {
    const { parent } = this.props;
    const isPlaying = parent.param.playing && lesson.id === parent.sceneID;
    const isLocked = isOnTrial(parent.data.info);
    const { icon, color } = isPlaying ? PLAYING : (looks[lesson.status] ?? looks[-1]);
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
        {isLocked && isPlaying && <Text style={styles.trial}>试看中</Text>}
        {isLocked && !isPlaying && <IconFont name="VideoLock" size={16} color="#BBBBBB" />}
      </TouchableOpacity>
    );
  }

  private changeScene({ id, name }: CourseScene) {
    const { parent } = this.props;
    const { info } = parent.data;
    if (isOnTrial(info)) {
      this.showMsg('完整课程需购买观看');
      return;
    }
    GA.event(GA.CATE_LEARN, 'ClickVideoScene', `${info.course_id}_${info.name}_${name}`);
    PlayBackground.update(false);
    const type = parent.param.playing ? 'changeScene' : 'onStartLearn';
    this.triggerEvent({ type, sceneID: id, that: parent });
    this.triggerEvent(this.choiceOf(id));
  }

  /** Tells the page which of its lessons was meant, once that has started. */
  private choiceOf(id: number): DetailPressEvent {
    const { parent } = this.props;
    if (id === MAIN_VIDEO) return { type: 'playMainVideo', that: parent };
    const { sceneVideos } = parent;
    const num = sceneVideos.findIndex((lesson) => lesson.id === id);
    return { type: 'statusUpdate', sceneVideos, num, that: parent };
  }

  private triggerEvent(event: DetailPressEvent) {
    Event.trigger(Event.PRESS, event);
  }
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  texts: { flex: 1, marginHorizontal: 12 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.black_five,
  },
  playing: { color: Variable.light_oragge },
  duration: { marginTop: 4, fontSize: Variable.font12, color: Variable.basalt_grey },
  trial: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    fontSize: Variable.font11,
    color: Variable.light_oragge,
    backgroundColor: 'rgba(255,144,77,0.1)',
  },
});
