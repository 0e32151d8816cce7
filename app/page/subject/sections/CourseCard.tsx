/*
 * Draws one recommended course as a row that opens the course when tapped: picture on the left,
 * name and a line from courseLine on the right. It holds no state, and the whole row is the
 * button.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

import type { SubjectCourse } from '../records';
import { courseLine } from '../rules';

/** A course that a subject recommends. */
export const CourseCard = ({ course }: { course: SubjectCourse }) => (
  <TouchableOpacity
    style={styles.card}
    activeOpacity={0.8}
    accessibilityRole="button"
    onPress={() => openCourse(course)}
  >
    <CacheImage source={{ uri: course.thumb }} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {course.name}
      </Text>
      <Text style={styles.line} numberOfLines={1}>
        {courseLine(course)}
      </Text>
    </View>
  </TouchableOpacity>
);

/**
 * The texts are at least as high as the picture, 60, and pushed apart. A name of two lines and the
 * line below need 2 × 20 + 17 = 57, so they still fit.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 13, padding: 13 },
  picture: { width: 98, height: 60, borderRadius: 3 },
  texts: { flex: 1, minHeight: 60, justifyContent: 'space-between' },
  name: { fontSize: Variable.font15, lineHeight: 20, color: Variable.black_three },
  line: { fontSize: Variable.font12, lineHeight: 17, color: Variable.basalt_grey },
});
