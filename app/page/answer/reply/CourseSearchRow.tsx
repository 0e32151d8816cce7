import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { describeCourse, type CourseEntry } from '@/common/util/courseEntry';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = { data: CourseEntry; onPress: () => void };

/** A course that can go along with an answer. */
export const CourseSearchRow = ({ data, onPress }: Props) => (
  <TouchableOpacity
    style={styles.row}
    activeOpacity={0.8}
    accessibilityRole="button"
    onPress={onPress}
  >
    <CacheImage source={{ uri: data.thumb }} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {data.name}
      </Text>
      <Text style={styles.fact} numberOfLines={1}>
        {describeCourse(data)}
      </Text>
      <View style={styles.counts}>
        <IconFont name="Number" size={12} color={Variable.brown_grey} />
        <Text style={styles.fact}>{data.stats_learned || '0'}</Text>
        <IconFont name="Share" size={12} color={Variable.brown_grey} />
        <Text style={styles.fact}>{data.stats_shared || '0'}</Text>
      </View>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Variable.white,
  },
  picture: { width: 115, height: 70, borderRadius: 7, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  name: { fontSize: Variable.font15, lineHeight: 20, color: Variable.black_five },
  fact: { fontSize: Variable.font12, color: Variable.brown_grey },
  counts: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
