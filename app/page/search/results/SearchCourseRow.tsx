/*
 * Draws one course as a row with picture, name and a line of facts, and opens the course when
 * pressed. The name goes through `Marked` together with the term, which recommended courses do
 * without. The facts are age and duration if both are there; otherwise the description is used
 * with its commas turned into dots, so "a,b" reads "a · b", and a course without one gets an empty
 * line.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ageText, openCourse, type CourseEntry } from '@/common/util/courseEntry';
import { Marked } from '@/common/widgets/bars/Marked';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

/**
 * Found and recommended courses share this call, so both are opened with the search page as their
 * origin.
 */
const open = (course: CourseEntry) => openCourse(course, { fromPage: '搜索页面', courseType: '' });

/** For whom the course is and how long, or the parts of its description. */
const factsOf = (course: CourseEntry) =>
  course.duration && course.age_group
    ? `${ageText(course)} · ${course.duration}`
    : (course.desc ?? '').replaceAll(',', ' · ');

/** A course that was found. */
export const SearchCourseRow = ({ data, term }: { data: CourseEntry; term?: string }) => (
  <TouchableOpacity
    style={styles.row}
    activeOpacity={0.8}
    accessibilityRole="button"
    onPress={() => open(data)}
  >
    <CacheImage source={{ uri: data.thumb }} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.title}>
        <Text style={styles.name} numberOfLines={2}>
          <Marked text={data.name} term={term} />
        </Text>
        {Boolean(data.is_gift) && <Text style={styles.gift}>赠1得1</Text>}
      </View>
      <Text style={styles.facts} numberOfLines={1}>
        {factsOf(data)}
      </Text>
    </View>
  </TouchableOpacity>
);

/**
 * `flex: 1` gives `texts` the width beside the picture and `name` the width beside the gift mark,
 * so a long name wraps instead of pushing either out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 10 },
  picture: { width: 130, height: 80, borderRadius: 8 },
  texts: { flex: 1, marginLeft: 12, paddingVertical: 4, justifyContent: 'space-between' },
  title: { flexDirection: 'row', gap: 6 },
  name: { flex: 1, fontSize: Variable.font15, lineHeight: 21, color: Variable.black_five },
  gift: {
    fontSize: Variable.font10,
    lineHeight: 21,
    fontWeight: '600',
    color: Variable.clear_blue_two,
  },
  facts: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
