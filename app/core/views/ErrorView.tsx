import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** The network error view; a tap anywhere tries again. */
export function ErrorView({ useStyle, refresh }: { useStyle?: boolean; refresh: () => void }) {
  return (
    <TouchableOpacity
      style={[styles.area, useStyle ? styles.narrow : styles.full]}
      activeOpacity={0.7}
      accessibilityRole="button"
      onPress={refresh}
    >
      <Image source={Images.net_error} style={styles.picture} resizeMode="cover" />
      <Text style={styles.title}>咦，网络好像坏掉了</Text>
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
  title: { marginTop: 38, fontSize: Variable.font17, color: Variable.greyish_brown },
  retry: { marginTop: 5, fontSize: Variable.font17, color: Variable.azure, textAlign: 'center' },
});
