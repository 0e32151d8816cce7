/*
 * Draws grey shapes in the places of a feed: a banner, five menu entries, a card with three rows
 * and the beginning of a second card. It takes no props and holds no state, so it can stand where
 * no data is at hand yet.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton, SKELETON_GREY, SkeletonLine } from '@/common/widgets/lists/Skeleton';
import { Variable } from '@/design/Variable';

/** The feed's outline. */
export function FeedSkeleton() {
  // The arrays just set how many shapes are drawn. Their numbers can serve as keys because the
  // shapes never change their order.
  return (
    <Skeleton style={styles.page}>
      <View style={styles.banner} />
      <View style={styles.menus}>
        {[0, 1, 2, 3, 4].map((place) => (
          <View key={place} style={styles.menu}>
            <View style={styles.icon} />
            <SkeletonLine width={40} top={8} />
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <SkeletonLine width={88} height={18} />
        {[0, 1, 2].map((place) => (
          <View key={place} style={styles.row}>
            <View style={styles.portrait} />
            <View>
              <SkeletonLine width={180} />
              <SkeletonLine width={110} top={10} />
            </View>
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <SkeletonLine width={88} height={18} />
      </View>
    </Skeleton>
  );
}

/**
 * The sizes repeat those of the sections, so a change there belongs here too: the banner has the
 * proportions of HomeBanner's pictures, 351 by 123 on a page 375 wide, the icons have the 38 of
 * HomeCate and the rows the 84 of HomeLive.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 6, paddingHorizontal: 12, overflow: 'hidden' },
  banner: {
    backgroundColor: SKELETON_GREY,
    height: ((Variable.wWdith - 24) * 123) / 351,
    borderRadius: 8,
  },
  menus: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 16,
    paddingHorizontal: 14,
  },
  menu: { width: 48, alignItems: 'center' },
  icon: { backgroundColor: SKELETON_GREY, width: 38, height: 38, borderRadius: 12 },
  card: {
    marginTop: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 84 },
  portrait: {
    backgroundColor: SKELETON_GREY,
    width: 48,
    height: 48,
    marginRight: 12,
    borderRadius: 24,
  },
});
