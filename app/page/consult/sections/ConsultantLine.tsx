/*
 * Shows the counsellor's avatar, name and level with the time of the consultation beneath. It
 * formats nothing but the label before the time, so the caller passes a finished text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Variable } from '@/design/Variable';

import { LevelBadge } from './LevelBadge';

/**
 * The level is required because LevelBadge picks its colours by it; without level_name the badge
 * falls back on its own short word.
 */
type Props = { avatar?: string; name?: string; level: number; level_name?: string; time: string };

/** With whom the consultation is, and when. */
export const ConsultantLine = ({ avatar, name, level, level_name, time }: Props) => (
  <View style={styles.row}>
    <Avatar uri={avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <View style={styles.who}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <LevelBadge level={level} name={level_name} />
      </View>
      <Text style={styles.time}>{`咨询时间： ${time}`}</Text>
    </View>
  </View>
);

/**
 * The name shrinks and the badge doesn't, so a long name is cut while the level stays readable.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  avatar: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 12, gap: 6 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: Variable.font14, fontWeight: '600', color: Variable.black_five },
  time: { fontSize: Variable.font12, color: Variable.dark_grey },
});
