/*
 * Draws a row of cards that scrolls sideways, one for each kind of question that has courses.
 * There are three ways on: the section's link opens `HomeQuestion` without a category, the foot of
 * a card opens it with that card's category, and a course row opens the course itself. Without any
 * kinds the whole section is left out.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { FaqColumn } from './records';
import { CoursePicture, Section, type SectionProps } from './Section';

/** Answers to the worries of parents: a card for each kind. */
export class CourseConfusion extends Area<SectionProps> {
  override renderArea() {
    // A missing list and an empty one are treated alike, so that the title does not stand above
    // nothing.
    const columns = this.props.home.new_faq;
    if (!columns?.length) return null;
    return (
      <Section
        title="育儿困惑答疑课"
        subtitle="Orlesk老师手把手教学，不同场景亲自示范"
        onPressAll={() => this.naviTo('HomeQuestion')}
      >
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {columns.map((column) => this.renderColumn(column))}
        </ScrollView>
      </Section>
    );
  }

  /**
   * `c_cate_no` is the key of the card and also the `id` for `HomeQuestion`, which turns it into a
   * number and marks the category with that id: a card with 4 opens the page with `ccateID` 4.
   */
  private renderColumn({ ccate, c_cate_no, courses }: FaqColumn) {
    // A kind without courses yields null, which React skips, so the other cards move up and no gap
    // is left.
    if (!courses?.length) return null;
    return (
      <View key={c_cate_no} style={styles.card}>
        <Text style={styles.title} numberOfLines={1}>
          {ccate}
        </Text>
        {courses.map((course) => this.renderItem(course))}
        <TouchableOpacity
          style={styles.foot}
          accessibilityRole="button"
          onPress={() => this.naviTo('HomeQuestion', { id: c_cate_no })}
        >
          <Text style={styles.footText}>{'查看全部 >'}</Text>
        </TouchableOpacity>
      </View>
    );
  }

  /**
   * The course id has to be unique only within its card, because React compares keys among
   * siblings. The same course may therefore appear in two cards.
   */
  private renderItem(course: CourseEntry) {
    return (
      <TouchableOpacity
        key={course.course_id}
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => openCourse(course)}
      >
        <CoursePicture thumb={course.thumb} width={95} height={58} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {course.name}
          </Text>
          <Text style={styles.time}>{course.time_desc}</Text>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * With `Variable.wWdith` at 390 a card is 300 wide; the padding of 16 and the gap of 12 put the
 * next one at 328, so its edge can show that there is more to scroll to. The cards stretch to the
 * height of the tallest, and `marginTop: 'auto'` keeps the foot at the bottom of a card with fewer
 * courses. The bottom padding of the row leaves room for the shadow, which the scroll view would
 * otherwise cut off.
 */
const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  card: {
    width: Variable.wWdith - 90,
    paddingTop: 14,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Variable.white,
    boxShadow: '0 2px 12px rgba(0,0,0,0.07)',
  },
  title: {
    marginBottom: 12,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  row: { flexDirection: 'row', gap: 10, marginBottom: 14 },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: Variable.font14, lineHeight: 19, color: Variable.black_five },
  time: { fontSize: Variable.font11, color: Variable.basalt_grey },
  foot: { marginTop: 'auto', height: 40, alignItems: 'center', justifyContent: 'center' },
  footText: { fontSize: Variable.font13, color: Variable.light_oragge },
});
