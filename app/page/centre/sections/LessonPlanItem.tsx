/*
 * Draws one row of a lesson plan: a heading with the lesson's number, and below it either a course
 * card or a test card, depending on the type of the entry. The course card opens the lesson when
 * its upper part is touched. Both cards share one button and one handler, which lead to whatever
 * link_url names. The row keeps no state, so what it shows follows from its props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { LessonPlanEntry } from '../records';

type Props = {
  data: LessonPlanEntry;
  /** How the tests of this plan are announced, and the button that leads to them. */
  test: { text: string; button: string };
};

/**
 * Indexed by the status of a lesson, so the order matters: 0 is learned, 1 is being learned.
 */
const STATES = [
  { text: '已学完', color: Variable.grey },
  { text: '学习中', color: Colour.link },
];
/**
 * Stands in for a status that has no place in STATES: a status of 2, -1 or undefined finds nothing
 * there and falls back to this.
 */
const NOT_BEGUN = { text: '未学习', color: Variable.light_oragge };

/** A lesson of a training with its homework, or one of its tests. */
export class LessonPlanItem extends Area<Props> {
  onPressItem(courseID: number | string): void {
    this.naviTo('LearnDetail', { courseID });
  }

  /**
   * An address with "http" in it opens in the Browser page, and something like "pages/work?id=3"
   * goes to MiniApp as a path. There is no check for a missing link_url, because both cards draw
   * the button only when it is filled; a new caller has to keep to that.
   */
  onPressButton = (): void => {
    const { link_url } = this.props.data;
    if (link_url.includes('http')) this.naviTo('Browser', { url: link_url });
    else this.naviTo('MiniApp', { type: 'mini_card', path: link_url });
  };

  /**
   * Type 1 is a course. Every other type is drawn as a test, so a new type would land there
   * without further notice.
   */
  override renderArea() {
    const { data } = this.props;
    return (
      <View style={styles.row}>
        <Text style={styles.heading}>{`第${data.id}课`}</Text>
        {data.type === 1 ? this.renderCourse(data) : this.renderTest(data)}
      </View>
    );
  }

  /**
   * The lower parts are optional: an empty detail or link_url leaves out its element, and with it
   * the gap the card puts between its children. The button sits outside the touchable part, so
   * pressing it does not open the lesson as well.
   */
  protected renderCourse(lesson: LessonPlanEntry) {
    const { course_id, name, age_group_new, time_desc, detail, link_url } = lesson;
    const state = STATES[lesson.status] ?? NOT_BEGUN;
    return (
      <View style={styles.card}>
        <TouchableOpacity
          style={styles.lesson}
          accessibilityRole="button"
          onPress={() => this.onPressItem(course_id)}
        >
          {this.renderPicture(lesson)}
          <View style={styles.facts}>
            <Text style={styles.name} numberOfLines={2}>
              {name}
            </Text>
            <View style={styles.line}>
              <Text style={styles.fact} numberOfLines={1}>
                {`${age_group_new} • ${time_desc}`}
              </Text>
              <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>
            </View>
          </View>
        </TouchableOpacity>
        {detail ? <Text style={styles.detail}>{detail}</Text> : null}
        {link_url ? this.renderButton('已学完，查看作业', this.onPressButton) : null}
      </View>
    );
  }

  /**
   * The strip lies over the lower edge of the picture and darkens downwards, so that the white
   * length stays readable on a bright thumb.
   */
  private renderPicture({ thumb, time_desc }: LessonPlanEntry) {
    return (
      <View>
        <CacheImage source={{ uri: thumb }} style={styles.picture} />
        <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']} style={styles.strip}>
          <Text style={styles.length}>{time_desc}</Text>
        </LinearGradient>
      </View>
    );
  }

  /**
   * Text and button label come from the test prop, not from the entry, so they are the same for
   * all tests given that prop. Without a link_url the text stands alone.
   */
  private renderTest({ link_url }: LessonPlanEntry) {
    const { text, button } = this.props.test;
    return (
      <View style={[styles.card, styles.test]}>
        <Text style={styles.testText}>{text}</Text>
        {link_url ? this.renderButton(button, this.onPressButton) : null}
      </View>
    );
  }

  protected renderButton(text: string, onPress: () => void) {
    return (
      <Button
        small
        color={[Variable.light_oragge, Variable.dusty_orange]}
        style={styles.button}
        {...{ text, onPress }}
      />
    );
  }
}

/**
 * The lower corners of strip repeat the radius of picture; change both together, or the dark strip
 * will stick out at the rounded corners.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingTop: 16 },
  heading: {
    marginBottom: 10,
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_three,
  },
  card: { padding: 12, gap: 10, borderRadius: 10, backgroundColor: Variable.background_new },
  lesson: { flexDirection: 'row', gap: 12 },
  picture: { width: 130, height: 80, borderRadius: 8 },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    paddingTop: 6,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  length: {
    fontSize: Variable.font11,
    lineHeight: 18,
    textAlign: 'right',
    color: Variable.white,
  },
  facts: { flex: 1, justifyContent: 'space-between' },
  name: {
    fontSize: Variable.font15,
    lineHeight: 22,
    fontWeight: '500',
    color: Variable.black_three,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fact: { flex: 1, fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
  state: { fontSize: Variable.font12, lineHeight: 18 },
  detail: { fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  button: { minWidth: 120, alignSelf: 'flex-end' },
  test: { flexDirection: 'row', alignItems: 'center' },
  testText: { flex: 1, fontSize: Variable.font14, lineHeight: 20, color: Variable.black_three },
});
