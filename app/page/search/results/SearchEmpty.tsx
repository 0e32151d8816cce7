/*
 * Tells the user that nothing was found and lists recommended courses below, if there are any.
 * They come from the `data` prop or else from a static field, which is set from outside after a
 * search without courses. All instances share that field, so it needs no passing down.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { SearchCourseRow } from './SearchCourseRow';

/** Nothing was found; there are courses for children of that age instead. */
export class SearchEmpty extends Area<{ data?: CourseEntry[] }> {
  /** Those of the last search without a course, for sources that recommend none of their own. */
  static recommendCourse?: CourseEntry[];

  override renderArea() {
    // `??` falls back on null and undefined only. An empty array in `data` is therefore taken as
    // it is and leaves the block out, even when the static field has courses.
    const courses = this.props.data ?? SearchEmpty.recommendCourse ?? [];
    return (
      <ScrollView style={styles.page}>
        <View style={styles.none}>
          <Image source={Images.pic_default_noresult} style={styles.picture} />
          <Text style={styles.text}>没有找到对应内容</Text>
        </View>
        {courses.length > 0 && (
          <View style={styles.courses}>
            <Text style={styles.title} numberOfLines={1}>
              为您推荐孩子所处年龄段的成长规律课程
            </Text>
            {courses.map((course) => (
              <SearchCourseRow key={course.id} data={course} />
            ))}
          </View>
        )}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  none: { alignItems: 'center', paddingVertical: 36, backgroundColor: Variable.white },
  picture: { width: 92, height: 92 },
  text: { marginTop: 10, fontSize: Variable.font14, color: Variable.basalt_grey },
  courses: { marginTop: 8, paddingVertical: 16, backgroundColor: Variable.white },
  title: {
    marginBottom: 4,
    marginHorizontal: 16,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
});
