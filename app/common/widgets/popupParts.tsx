import { StyleSheet, TouchableOpacity } from 'react-native';

import { IconFont } from '@/design/IconFont';

/** Closes a pop-up from the top right corner of its card. */
export function CardClose({ color, onPress }: { color: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      style={styles.close}
      accessibilityRole="button"
      accessibilityLabel="关闭"
      onPress={onPress}
    >
      <IconFont name="PopupClose" size={24} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, padding: 12 },
});
