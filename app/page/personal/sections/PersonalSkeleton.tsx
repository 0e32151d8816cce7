/*
 * Draws a still placeholder for the personal tab: a coloured band, the header picture and grey
 * shapes. The band and the picture are placed absolutely and come first, so the grey shapes lie on
 * top of them. Sizes shared with PersonalHeader and panelStyles tie the outline to the tab, so a
 * change there moves the placeholder too.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Skeleton, SKELETON_GREY, SkeletonLine } from '@/common/widgets/lists/Skeleton';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { panelStyles } from './panelStyles';
import { HEADER_HEIGHT, SCROLL_TOP, SKY } from './PersonalHeader';

/**
 * Each cell is 25% wide, so four of them fill one panel row exactly.
 */
const FOUR = [0, 1, 2, 3];

/** The tab's outline. */
export function PersonalSkeleton() {
  return (
    <View style={styles.page}>
      <View style={styles.sky} />
      <Image source={Images.pic_personal_header} resizeMode="stretch" style={styles.ground} />
      <Skeleton style={styles.content}>
        <View style={styles.person}>
          <View style={styles.avatar} />
          <View>
            <SkeletonLine width={120} height={18} />
            <SkeletonLine width={72} top={10} />
          </View>
        </View>
        <View style={styles.card} />
        {[0, 1, 2].map((place) => (
          <View key={place} style={[panelStyles.panel, styles.panel]}>
            {FOUR.map((cell) => (
              <View key={cell} style={styles.cell}>
                <View style={styles.icon} />
                <SkeletonLine width={48} top={10} />
              </View>
            ))}
          </View>
        ))}
      </Skeleton>
    </View>
  );
}

/**
 * Serves both as the padding above the avatar row and as a term in the card's margin, so the two
 * must go on using the same value.
 */
const PERSON_TOP = SCROLL_TOP + 32;

/**
 * The card's top margin takes off PERSON_TOP, the 60 of the avatar row and the card's own 60.
 * Padding, row, margin and card then add up to HEADER_HEIGHT, so the card ends where the picture
 * does.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Variable.background_new },
  sky: { position: 'absolute', left: 0, right: 0, height: SCROLL_TOP, backgroundColor: SKY },
  ground: {
    position: 'absolute',
    top: SCROLL_TOP,
    width: Variable.wWdith,
    height: HEADER_HEIGHT - SCROLL_TOP,
  },
  content: { alignItems: 'center', paddingTop: PERSON_TOP },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginHorizontal: 20,
  },
  avatar: {
    width: 60,
    height: 60,
    marginRight: 12,
    borderRadius: 30,
    backgroundColor: SKELETON_GREY,
  },
  card: {
    width: Variable.wWdith - 24,
    height: 60,
    marginTop: HEADER_HEIGHT - 60 - 60 - PERSON_TOP,
    borderRadius: 10,
    backgroundColor: SKELETON_GREY,
  },
  panel: { flexDirection: 'row', paddingVertical: 18 },
  cell: { width: '25%', alignItems: 'center' },
  icon: { width: 28, height: 28, borderRadius: 8, backgroundColor: SKELETON_GREY },
});
