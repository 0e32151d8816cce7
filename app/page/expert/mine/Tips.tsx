/*
 * Shows the service's tip in a coloured bar, or nothing at all when the tip is missing or empty.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** What the service says about asking. */
export const Tips = ({ srv_tip }: { srv_tip?: string }) =>
  srv_tip ? (
    <View style={styles.bar}>
      <IconFont name="ExpertMsg" size={16} color={Variable.light_oragge} />
      <Text style={styles.text}>{srv_tip}</Text>
    </View>
  ) : null;

/**
 * The text takes the width beside the icon, so a long tip wraps there and the bar grows with it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 8,
    marginTop: 12,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: '#FFF7E0',
  },
  text: { flex: 1, fontSize: Variable.font13, lineHeight: 19, color: Colour.ink },
});
