/*
 * Shows the pack that a course belongs to, with its picture, name, number of lessons and number of
 * learners, and a button that opens it. The data comes straight from the page's record, and the
 * button hands the pack's id to the screen that replaces the page.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { SectionProps } from './SectionProps';

/** The course pack that holds the course. It takes the place of the course page. */
export const SeeSpecial = ({ parent }: SectionProps) => {
  const { course_packs: pack } = parent.data;
  // A course outside a pack has no such block, nor the grey band below it.
  if (!pack) return null;
  return (
    <View style={styles.block}>
      <CacheImage source={{ uri: pack.banner }} style={styles.banner} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {pack.name}
        </Text>
        <Text style={styles.counts} numberOfLines={1}>
          共{pack.chapter_num}讲{'    '}
          {pack.buy_num}人已学习
        </Text>
      </View>
      <Button
        text="查看专栏"
        color="#FDE9DB"
        style={styles.button}
        textStyle={styles.buttonText}
        onPress={() => parent.replaceScreen('CourseBagDetail', { courseBagId: pack.id, tab: 1 })}
      />
    </View>
  );
};

/** Wider windows have a larger picture, as far as the block is high enough. */
const SCALE = Math.min(Variable.scaleW, 1.2);

/**
 * The border counts within the height, so 112 - 8 = 104 points remain for the picture. At the
 * greatest scale, 1.2, it is 72 by 86.4 and fits; a `scaleW` of 1.5 without the limit would make
 * it 108 high. There is no lower limit: 0.9 gives 54 by 64.8.
 */
const styles = StyleSheet.create({
  block: {
    height: 112,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 8,
    borderBottomColor: Colour.page,
  },
  banner: { width: 60 * SCALE, height: 72 * SCALE, borderRadius: 4 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: 'bold',
    color: Variable.black_five,
  },
  counts: { marginTop: 8, fontSize: Variable.font12, color: Variable.basalt_grey },
  button: { height: 30, paddingHorizontal: 12, borderRadius: 15 },
  buttonText: { fontSize: Variable.font12, color: Variable.light_oragge },
});
