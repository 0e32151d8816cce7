import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Entry = {
  id: number;
  name: string;
  thumb?: string;
  /** A word before the name. */
  tag?: string;
};

type Props<Course extends Entry> = {
  courses: Course[];
  /** Between the two columns. */
  gap: number;
  /** Of the pictures' corners. */
  radius: number;
  /** Keeps room for so many rows, whatever the number of courses. */
  rows?: number;
  /** Marks every course as free for a limited time. */
  isFree?: boolean;
  onPress: (course: Course) => void;
};

/** Two lines, so that the rows stay where they are whatever the titles say. */
const TITLE_HEIGHT = 48;
const ROW_GAP = 16;

/** Courses or lectures by picture and title, two in a row, as wide as a card of the feed. */
export function CourseGrid<Course extends Entry>({
  courses,
  gap,
  radius,
  rows = 0,
  isFree,
  onPress,
}: Props<Course>) {
  const width = (Variable.wWdith - 56 - gap) / 2;
  const height = (width * 94) / 154;
  const minHeight = rows * (height + TITLE_HEIGHT + ROW_GAP) - ROW_GAP;
  return (
    <View style={[styles.grid, { columnGap: gap, minHeight }]}>
      {courses.map((course) => (
        <TouchableOpacity
          key={course.id}
          style={{ width }}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => onPress(course)}
        >
          <CacheImage
            source={{ uri: course.thumb }}
            style={{ width, height, borderRadius: radius }}
          />
          {isFree && (
            <View style={[styles.free, { borderTopRightRadius: radius }]}>
              <Text style={styles.freeText}>限免</Text>
            </View>
          )}
          <Image source={Images.icon_videoplay} style={[styles.play, { top: height - 32 }]} />
          <Text style={styles.name} numberOfLines={2}>
            {course.tag && (
              <View style={styles.tag}>
                <Text style={styles.tagText}>{course.tag}</Text>
              </View>
            )}
            {course.name}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ROW_GAP, paddingHorizontal: 16 },
  free: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 28,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 6,
    backgroundColor: Colour.alert,
  },
  freeText: { fontSize: Variable.font10, fontWeight: 'bold', color: Variable.white },
  play: { position: 'absolute', left: 8, width: 24, height: 24 },
  name: {
    height: TITLE_HEIGHT,
    paddingTop: 8,
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.black_five,
  },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 16,
    marginRight: 4,
    borderRadius: 4,
    backgroundColor: Colour.brandTint,
  },
  tagText: { fontSize: Variable.font10, lineHeight: 16, color: Variable.light_oragge },
});
