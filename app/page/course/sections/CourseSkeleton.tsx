/*
 * Draws grey placeholder shapes in the layout of the course page: two lines of title, two tab
 * names and four lesson rows. The bar widths in the row list double as React keys, so they must
 * differ from one another.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton, SKELETON_GREY, SkeletonLine } from '@/common/widgets/lists/Skeleton';

/** The outline of the page below the player: the course's name, the tabs and the lessons. */
export const CourseSkeleton = () => (
  <Skeleton style={styles.page}>
    <SkeletonLine width={210} height={18} />
    <SkeletonLine width={160} top={14} />
    <View style={styles.tabs}>
      <SkeletonLine width={40} height={16} />
      <SkeletonLine width={72} height={16} />
    </View>
    {[190, 130, 170, 150].map((width) => (
      <View key={width} style={styles.row}>
        <View style={styles.icon} />
        <View>
          <SkeletonLine width={width} height={15} />
          <SkeletonLine width={64} top={10} />
        </View>
      </View>
    ))}
  </Skeleton>
);

/**
 * Row height 68, side padding 16, icon 22 and gap 12 repeat the measures of the rows in `Scene`;
 * change them together, or the lessons jump when they replace the outline.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 20, paddingHorizontal: 16 },
  tabs: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 46, marginBottom: 18 },
  row: { height: 68, flexDirection: 'row', alignItems: 'center' },
  icon: {
    width: 22,
    height: 22,
    marginRight: 12,
    borderRadius: 11,
    backgroundColor: SKELETON_GREY,
  },
});
