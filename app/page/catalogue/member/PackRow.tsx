/*
 * Draws one row of the course list: picture with age label, name and numbers, and below them up to
 * two reasons. Being wrapped in memo, it redraws only when pack or onPress is another reference,
 * which spares the long list work while scrolling.
 */
import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

import type { MemberPack } from './records';
import { PACK_HEIGHT, packAge, PICTURE_HEIGHT } from './rules';

/**
 * Pass a stable onPress, as the list does with its class field; a function created in each render
 * would defeat the memo. Likewise, a pack changed in place would not be redrawn.
 */
type Props = { pack: MemberPack; onPress: (id: number) => void };

/** A course pack, and two reasons to take it. */
export const PackRow = memo(function PackRow({ pack, onPress }: Props) {
  const { id, name, banner, age_groups, chapter_num, buy_num, recommend_reason } = pack;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.pack}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => onPress(id)}
      >
        <View>
          <CacheImage source={{ uri: banner }} style={styles.picture} />
          <Text style={styles.age}>{packAge(age_groups)}</Text>
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <Text style={styles.fact}>{`共${chapter_num}讲`}</Text>
          <Text style={styles.learners}>{`${buy_num}人在学`}</Text>
        </View>
      </TouchableOpacity>
      {recommend_reason?.length ? (
        <View style={styles.reasons}>
          <Reason text={recommend_reason[0]} />
          <Reason text={recommend_reason[1]} />
        </View>
      ) : null}
    </View>
  );
});

/**
 * The default turns a missing second entry into empty text. Entries after the second aren't shown,
 * so the box keeps two lines: 2 times 22 plus 2 times 6 of padding makes 56 points at the normal
 * text size.
 */
const Reason = ({ text = '' }: { text?: string }) => (
  <Text style={styles.reason} numberOfLines={1}>
    <Text style={styles.dot}>● </Text>
    {text}
  </Text>
);

/**
 * The row's height is fixed because the list reports row heights and offsets beforehand through
 * getItemLayout. A height here that differs from the one the list counts with would make jumps and
 * section tracking land in the wrong place.
 */
const styles = StyleSheet.create({
  row: { height: PACK_HEIGHT, paddingTop: 8, paddingHorizontal: 12 },
  pack: { flexDirection: 'row', gap: 10 },
  picture: {
    width: 80 * Variable.scaleW,
    height: PICTURE_HEIGHT,
    borderRadius: 8,
    backgroundColor: Variable.light_grey,
  },
  age: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: 6,
    borderBottomLeftRadius: 8,
    borderTopRightRadius: 8,
    fontSize: Variable.font10,
    lineHeight: 17,
    color: Variable.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 6 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: '500',
    color: Variable.black_five,
  },
  fact: { fontSize: Variable.font12, lineHeight: 16, color: Variable.basalt_grey },
  learners: {
    marginTop: 'auto',
    fontSize: Variable.font12,
    lineHeight: 16,
    color: Variable.light_oragge,
  },
  reasons: {
    marginTop: 12,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: Variable.white_two,
  },
  reason: { fontSize: Variable.font12, lineHeight: 22, color: Variable.dark_grey },
  dot: { fontSize: Variable.font8, color: Variable.light_oragge },
});
