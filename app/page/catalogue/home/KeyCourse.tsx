/*
 * Lists the courses of `home.key_course` under a picture heading, numbered as lessons, and draws
 * nothing when there are none. It lays out its own frame instead of using `Section`, so margins
 * and title are set here and there is no way to a whole list. A press hands the complete course
 * record to `openCourse`.
 */
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { numberToChinese } from '@/common/util/Format';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { CourseHomeData } from './records';
import { CoursePicture, type SectionProps } from './Section';

type Course = NonNullable<CourseHomeData['key_course']>[number];

/** The courses that all others build on. */
export class KeyCourse extends Area<SectionProps> {
  override renderArea() {
    const courses = this.props.home.key_course;
    if (!courses?.length) return null;
    return (
      <View style={styles.section}>
        <ImageBackground source={Images.pic_key_course} style={styles.heading}>
          <Text style={styles.title} accessibilityRole="header">
            育儿核心基础课
          </Text>
          <Text style={styles.subtitle}>[ Venlora ] 课程体系的精髓与基石</Text>
          <Text style={styles.subtitle}>父母必看</Text>
        </ImageBackground>
        {courses.map((course, index) => this.renderItem(course, index))}
      </View>
    );
  }

  /**
   * The lesson number comes from the place in the list, not from the course: index 0 becomes
   * lesson 1. Another order in the data therefore numbers the same courses anew. The key is
   * `course_id`, which stays with the course when its place changes.
   */
  private renderItem(course: Course, index: number) {
    const { course_id, name, thumb, time_desc, detail } = course;
    return (
      <TouchableOpacity
        key={course_id}
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => openCourse(course)}
      >
        <CoursePicture thumb={thumb} width={130} height={80} text={time_desc} />
        <View style={styles.texts}>
          <Text style={styles.lesson}>{`第${numberToChinese(index + 1)}课`}</Text>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.detail} numberOfLines={1}>
            {detail}
          </Text>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * What the section's padding of 16 on both sides leaves: 343 on a screen 375 wide. The heading
 * keeps the proportions 670 to 200 and so becomes about 102 high.
 */
const WIDTH = Variable.wWdith - 32;

/**
 * In a row, the texts take what the picture of 130 and the gap of 12 leave over, which is 201 of
 * 343.
 */
const styles = StyleSheet.create({
  section: { marginTop: 28, paddingHorizontal: 16 },
  heading: {
    width: WIDTH,
    height: (WIDTH * 200) / 670,
    marginBottom: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  title: { fontSize: Variable.font20, fontWeight: 'bold', color: Variable.white },
  subtitle: { fontSize: Variable.font12, color: Variable.white },
  row: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  texts: { flex: 1, justifyContent: 'center', gap: 6 },
  lesson: { fontSize: Variable.font12, color: Variable.light_oragge },
  name: { fontSize: Variable.font15, lineHeight: 20, color: Variable.black_five },
  detail: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
