/*
 * Shows a writer's picture, name and time in one row, with a badge for certain roles and a stamp
 * when the answer was adopted. It keeps no state and everything it is given is optional, so
 * questions and answers can both use it; a question simply passes no isAdopted.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { Writer } from '../records';

/**
 * Keyed by role. The width is kept with each picture because they differ, while the height of 20
 * is common to all and stands in the styles. The undefined in the type makes callers allow for a
 * role without a badge.
 */
const BADGES: Record<number, { source: number | object; width: number } | undefined> = {
  2: { source: Images.icon_vip_seniorlist, width: 20 },
  3: { source: Images.icon_tag_referlist, width: 30 },
  4: { source: Images.icon_vip_classlist, width: 20 },
};

type Props = { auth?: Writer; time?: string; isAdopted?: boolean };

/** Who wrote something, and when. */
export function UserAvatar({ auth, time, isAdopted }: Props) {
  // A missing writer or role counts as 0, which has no entry, so no badge is drawn.
  const badge = BADGES[auth?.role ?? 0];
  return (
    <View style={styles.row}>
      <Avatar uri={auth?.avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.who}>
          <Text style={styles.name} numberOfLines={1} ellipsizeMode="middle">
            {auth?.name}
          </Text>
          {badge && <Image source={badge.source} style={[styles.badge, { width: badge.width }]} />}
        </View>
        <Text style={styles.time}>{time}</Text>
      </View>
      {isAdopted && <Image source={Images.tag_question_selected} style={styles.stamp} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 10 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: Variable.font14, lineHeight: 20, color: Variable.black_five },
  badge: { height: 20 },
  time: { fontSize: Variable.font11, lineHeight: 16, color: Variable.warm_grey },
  stamp: { width: 36, height: 36 },
});
