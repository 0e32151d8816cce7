/*
 * Draws a counsellor's level as a small coloured label. The level decides the colours and whether
 * there is a label; the name only replaces the wording.
 */
import { StyleSheet, Text } from 'react-native';

import { Variable } from '@/design/Variable';

const LOOKS: Record<number, { ground: string; color: string; short: string } | undefined> = {
  1: { ground: '#DCFDE5', color: '#15CB1D', short: '实习' },
  2: { ground: '#DAF6FF', color: '#24A5EE', short: '初级' },
  3: { ground: '#FDE3C1', color: '#FF8B02', short: '中级' },
  4: { ground: '#D9DAFC', color: '#6F4DF6', short: '高级' },
};

/** How experienced a counsellor is. */
export function LevelBadge({ level, name, big }: { level: number; name?: string; big?: boolean }) {
  // Level 2 without a name gives '初级' in blue; a level without an entry, such as 0 or 5, draws
  // nothing. An empty name isn't replaced by the short word.
  const look = LOOKS[level];
  if (!look) return null;
  return (
    <Text
      numberOfLines={1}
      style={[styles.badge, big && styles.big, { color: look.color, backgroundColor: look.ground }]}
    >
      {name ?? look.short}
    </Text>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    paddingHorizontal: 4,
    lineHeight: 15,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: Variable.font10,
  },
  big: { paddingHorizontal: 8, lineHeight: 20, borderRadius: 4, fontSize: Variable.font12 },
});
