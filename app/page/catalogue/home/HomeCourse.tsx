/*
 * Draws the latest batch of new courses, with the day it went online under the title and a
 * `CourseWish` on the right. `latestCourses` turns the batch into the courses to show, and each
 * becomes a row that opens its course when pressed. Without a batch the section is left out.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { describeByCategory, openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { CourseWish } from '../sections/CourseWish';
import { CoursePicture, Section, type SectionProps } from './Section';
import { latestCourses } from './rules';

/** The courses that were published last. */
export class HomeCourse extends Area<SectionProps> {
  override renderArea() {
    const { latest } = this.props.home;
    // This has to come before the subtitle is built, which reads `online_time` from the batch.
    if (!latest) return null;
    // `dayjs.unix` takes seconds: 86400 is one day after the epoch, while a value in milliseconds
    // would give a day far in the future. The day is formatted in the time zone of the device.
    return (
      <Section
        title="近期新课"
        subtitle={`${dayjs.unix(latest.online_time).format('YYYY.MM.DD')}上线`}
        right={<CourseWish parent={this} />}
      >
        {latestCourses(latest).map((course) => (
          <NewCourseRow key={course.course_id} parent={this} data={course} />
        ))}
      </Section>
    );
  }
}

/**
 * One course with its picture on the left. The name may take two lines and the description one, so
 * that the texts stay within the height of the picture.
 */
class NewCourseRow extends Area<{ data: CourseEntry }> {
  override renderArea() {
    const { data } = this.props;
    return (
      <TouchableOpacity
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => openCourse(data)}
      >
        <CoursePicture thumb={data.thumb} width={130} height={80} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {data.name}
          </Text>
          <Text style={styles.info} numberOfLines={1}>
            {describeByCategory(data)}
          </Text>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * The space between the rows is their own bottom padding, so the last row has it too and keeps its
 * distance from whatever follows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  texts: { flex: 1, justifyContent: 'center', gap: 8 },
  name: { fontSize: Variable.font15, lineHeight: 21, color: Variable.black_five },
  info: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
