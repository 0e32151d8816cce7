/*
 * Lists the pack's lessons under a progress strip, in foldable parts or as one flat list, as
 * `is_part` says. On mounting it looks for the lesson to resume, notes its part and scrolls the
 * page there. A tap goes through `open`, which picks the screen; inside parts it also hands over
 * `defaultActiveKey`, which a `CLASSPACKAGE` event can change later. The lessons and their folding
 * belong to the parent page, which this section just reads.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import {
  lessonScreen,
  resumeOffset,
  resumePoint,
  type CoursePackLesson,
  type CoursePackPart,
} from '@/common/util/lessonPlan';
import { LessonPart } from '@/common/widgets/lists/LessonPart';
import { Empty } from '@/common/widgets/parts/Empty';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { progressOf } from '../rules';
import { CoursePackLessonItem, CoursePackPartLessonItem } from './CoursePackLessonItem';
import type { SectionProps } from './SectionProps';

/** The lessons must have taken their places. */
const SCROLL_DELAY_MS = 500;
const EPISODE = 2;

/** The lessons of the pack. Whenever it is opened the page scrolls to the one to go on with. */
export class CateLog extends Area<SectionProps> {
  /** The part that a lesson's page is told, and tells when it is left. */
  private defaultActiveKey: string | number = 0;

  protected override didMount() {
    const point = resumePoint(this.props.parent.data.courses ?? []);
    if (point && point.part >= 0) this.defaultActiveKey = String(point.part);
    // Set up before the early return below, so it also works when there is nothing to scroll to.
    this.listen(Event.CLASSPACKAGE, ({ index }) => {
      this.defaultActiveKey = index;
    });
    const offset = point && resumeOffset(point);
    if (offset === undefined) return;
    const timer = setTimeout(() => this.props.parent.scrollTo(offset), SCROLL_DELAY_MS);
    // Keeps a page that is left within the half second from being scrolled afterwards.
    this.whenLeaving(() => clearTimeout(timer));
  }

  private open = (lesson: CoursePackLesson, more?: object): void => {
    const { type, link, sub_id } = lesson;
    // An episode with no link, or one without 'http', opens by its `sub_id`; one with a web link
    // goes on to `lessonScreen`.
    if (type === EPISODE && !link?.includes('http')) {
      this.naviTo('ColumnDetail', { columnID: sub_id });
      return;
    }
    // `lessonScreen` may give nothing; the empty array then leaves `screen` undefined, and the
    // user gets a message instead. Of the screens it names, only `LearnDetail` receives `more`.
    const [screen, params] = lessonScreen(lesson) ?? [];
    if (!screen) this.showMsg('暂未开放');
    else this.naviTo(screen, screen === 'LearnDetail' ? { ...params, ...more } : params);
  };

  /**
   * Reads the key at the tap, so it passes what the last event set.
   */
  private openInPart = (lesson: CoursePackLesson): void =>
    this.open(lesson, { index: this.defaultActiveKey });

  override renderArea() {
    // Emptiness is judged by `data.courses`, but the rows are drawn from `newData`. The casts hold
    // only while `newData` has the shape that `is_part` tells.
    const { data, newData, _showOrHide } = this.props.parent;
    if (!data.courses?.length) return <Empty desc="精选课程正在赶来的路上，请耐心等待哦" />;
    return (
      <View style={styles.catalogue}>
        {this.renderProgress()}
        {data.course_pack.is_part
          ? (newData as CoursePackPart[]).map((part) => (
              <LessonPart
                key={part.part_id}
                part={part}
                onFold={_showOrHide}
                renderLesson={(lesson) => (
                  <CoursePackPartLessonItem
                    data={lesson}
                    allData={data}
                    onPress={this.openInPart}
                  />
                )}
              />
            ))
          : (newData as CoursePackLesson[]).map((lesson, place) => (
              <CoursePackLessonItem key={place} data={lesson} allData={data} onPress={this.open} />
            ))}
        <Text style={styles.motto}>教育是一门科学，不能仅凭经验</Text>
      </View>
    );
  }

  /**
   * The label sits between two growing boxes and so moves with the ratio: at 0.4 the filled box
   * takes 0.4 of the space the label leaves, the other 0.6. Together they make 1, which fills the
   * track.
   */
  private renderProgress() {
    const { ratio, state, line } = progressOf(this.props.parent.data.course_pack);
    return (
      <View style={styles.progress}>
        <View style={styles.track}>
          <View style={[styles.filled, { flexGrow: ratio }]} />
          <Text style={[styles.state, ratio > 0 && styles.onEdge]}>{state}</Text>
          <View style={{ flexGrow: 1 - ratio }} />
        </View>
        <Text style={styles.line}>{line}</Text>
        <Image source={Images.pic_pack_cup} style={styles.cup} />
      </View>
    );
  }
}

/**
 * The 32 is the catalogue's padding of 16 on both sides; the share left over gives the cup its
 * room.
 */
const TRACK = 0.78 * (Variable.wWdith - 32);

const styles = StyleSheet.create({
  catalogue: { paddingTop: 16, paddingHorizontal: 16 },
  progress: {
    marginBottom: 8,
    paddingVertical: 14,
    paddingLeft: 10,
    borderWidth: 1,
    borderColor: '#FFE6A8',
    borderRadius: 10,
    backgroundColor: '#FFFAEB',
  },
  track: {
    width: TRACK,
    height: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 6,
    backgroundColor: Variable.white,
  },
  filled: { height: 12, borderRadius: 6, backgroundColor: Variable.light_oragge },
  state: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: Variable.light_oragge,
    borderRadius: 8,
    fontSize: Variable.font9,
    lineHeight: 14,
    color: Variable.light_oragge,
    backgroundColor: Variable.white,
  },
  onEdge: { marginLeft: -3 },
  line: {
    width: TRACK,
    marginTop: 10,
    fontSize: Variable.font11,
    lineHeight: 16,
    color: Variable.sepia,
  },
  cup: { position: 'absolute', right: 8, bottom: 10, width: 44, height: 44 },
  motto: {
    marginTop: 24,
    fontSize: Variable.font12,
    textAlign: 'center',
    color: Variable.basalt_grey,
  },
});
