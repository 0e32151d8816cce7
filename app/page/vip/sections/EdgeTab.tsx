import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** Says at the screen's right edge, so far above its end, what makes the price lower. */
export const EdgeTab = ({ text, bottom }: { text: string; bottom: number }) => (
  <View style={[styles.tab, { bottom }]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    right: 0,
    paddingVertical: 7,
    paddingLeft: 14,
    paddingRight: 10,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: Variable.light_oragge,
    pointerEvents: 'none',
  },
  text: { fontSize: Variable.font12, color: Variable.white },
});
