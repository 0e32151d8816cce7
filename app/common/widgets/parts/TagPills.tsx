/*
 * Draws each tag as a one-line pill, in rows that wrap when they are full. The place in the list
 * is the key, so equal tags don't clash.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Variable } from '@/design/Variable';

/** What a question is about, in small pills. */
export const TagPills = ({ tags, style }: { tags: string[]; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    {tags.map((name, place) => (
      <Text key={place} style={styles.tag} numberOfLines={1}>
        {name}
      </Text>
    ))}
  </View>
);

/**
 * The line height of 22 gives the pill its height, half of it the round ends, and `overflow` clips
 * the background to them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 8,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: Variable.font12,
    color: Variable.warm_grey,
    backgroundColor: Variable.background_new,
  },
});
