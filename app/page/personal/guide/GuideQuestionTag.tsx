/*
 * Lays out the tags as checkable tiles, three to a row. The choice belongs to the caller: `chosen`
 * comes in as ids, and a press sends the tile's id out through `onToggle`, whether it is to be
 * marked or unmarked. A tile looks different only once the caller passes a new `chosen`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ChildTag } from '../records';

type Props = { tags: ChildTag[]; chosen: number[]; onToggle: (id: number) => void };

/** Tiles of which the parent marks those that matter. */
export function GuideQuestionTag({ tags, chosen, onToggle }: Props) {
  return (
    <View style={styles.tiles}>
      {tags.map(({ id, name, img }) => {
        const isChosen = chosen.includes(id);
        return (
          <TouchableOpacity
            key={id}
            style={[styles.tile, isChosen && styles.chosen]}
            activeOpacity={0.8}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            onPress={() => onToggle(id)}
          >
            <CacheImage source={{ uri: img }} style={styles.picture} hideBackground />
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <IconFont
              name={isChosen ? 'NewChecked' : 'Select'}
              size={16}
              color={isChosen ? Variable.light_oragge : Variable.white}
              style={styles.mark}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const GAP = 10;
/**
 * Takes off the two side margins of 24 and the two gaps, then rounds down so that three tiles
 * still fit. At a width of 375 that is (375 - 48 - 20) / 3, or 102; with 103 the row would need
 * 329 of the 327 available, and the third tile would wrap.
 */
const width = Math.floor((Variable.wWdith - 48 - 2 * GAP) / 3);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: 24, marginHorizontal: 24 },
  tile: {
    width,
    height: 94,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: '#FAFAFA',
  },
  chosen: { backgroundColor: '#FFF6F0' },
  picture: { width: 28, height: 28 },
  name: { marginTop: 10, fontSize: Variable.font14, fontWeight: '600', color: Variable.black_five },
  mark: { position: 'absolute', top: 6, right: 6 },
});
