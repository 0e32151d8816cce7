import { Image, StyleSheet, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Images } from '@/res/images';

type Props = {
  /** May be empty. */
  avatar?: string;
  /** In the referral programme. */
  level?: number;
  side: number;
  /** The size of the medal. */
  badge?: number;
};

/** Who recommends something on a poster, with the medal that the first three levels have. */
export function SharerAvatar({ avatar, level = 0, side, badge = 20 }: Props) {
  const medal = MEDALS[level - 1];
  const place = { right: -0.25 * badge, bottom: -0.2 * badge, width: badge, height: badge };
  return (
    <View>
      <Avatar
        uri={avatar}
        style={{ width: side, height: side, borderRadius: side / 2, overflow: 'hidden' }}
      />
      {medal && <Image source={medal} style={[styles.medal, place]} />}
    </View>
  );
}

const MEDALS = [Images.pic_blue_level1, Images.pic_blue_level2, Images.pic_blue_level3];

const styles = StyleSheet.create({ medal: { position: 'absolute' } });
