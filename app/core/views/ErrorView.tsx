/*
 * Fills the place of failed content with a picture, a message and an invitation to tap, and calls
 * `refresh` on a tap. Whether a `reason` is given decides picture and message together.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = {
  /**
   * Chooses the narrow layout, 76 % of the window's width, instead of filling the parent.
   */
  useStyle?: boolean;
  /** What the service says: the network is well then. */
  reason?: string;
  refresh: () => void;
};

/** Stands in place of what couldn't be loaded; a tap anywhere tries again. */
export function ErrorView({ useStyle, reason, refresh }: Props) {
  // An empty `reason` counts as none: the network picture and the default message appear. With a
  // text, the picture also widens from 132 to 160 and becomes square.
  return (
    <TouchableOpacity
      style={[styles.area, useStyle ? styles.narrow : styles.full]}
      activeOpacity={0.7}
      accessibilityRole="button"
      onPress={refresh}
    >
      <Image
        source={reason ? Images.pic_studyrecord_noresults : Images.net_error}
        style={[styles.picture, !!reason && styles.square]}
        resizeMode="cover"
      />
      <Text style={styles.title}>{reason || '咦，网络好像坏掉了'}</Text>
      <Text style={styles.retry}>点击重新加载</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: Variable.white, justifyContent: 'center', alignItems: 'center' },
  full: { flex: 1 },
  narrow: {
    flexGrow: 1,
    width: 0.76 * Variable.wWdith,
    paddingBottom: 100,
    alignSelf: 'center',
  },
  picture: { width: 132, height: 160 },
  square: { width: 160 },
  title: {
    marginTop: 38,
    marginHorizontal: 30,
    fontSize: Variable.font17,
    textAlign: 'center',
    color: Variable.greyish_brown,
  },
  retry: { marginTop: 5, fontSize: Variable.font17, color: Variable.azure, textAlign: 'center' },
});
