/*
 * Lists the courses of a subject under one heading, each as a CourseCard with its optional reason
 * in the same box. An undefined list counts as empty, and then neither heading nor boxes appear.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

import type { SubjectCourse } from '../records';
import { CourseCard } from './CourseCard';
import { SubjectHeading } from './SubjectHeading';

/** The courses of the subject, each with a few words on why it belongs there. */
export const SubjectRecommend = ({ courses = [] }: { courses?: SubjectCourse[] }) => (
  <View style={styles.block}>
    {courses.length > 0 && <SubjectHeading text="课程推荐" />}
    {courses.map((course) => (
      <View key={course.id} style={styles.box}>
        <CourseCard course={course} />
        {course.overview ? <Text style={styles.overview}>{course.overview}</Text> : null}
      </View>
    ))}
  </View>
);

/**
 * The reason has no padding at the top, as the card above it already ends with 13 of its own.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, paddingBottom: 50 },
  box: {
    marginBottom: 10,
    borderRadius: 3,
    backgroundColor: Variable.white_four,
  },
  overview: {
    paddingHorizontal: 13,
    paddingBottom: 13,
    fontSize: Variable.font14,
    lineHeight: 21,
    color: Variable.dark_grey,
  },
});
