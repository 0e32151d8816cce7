/*
 * Draws a centred white card with a green icon, a line of text and, below both, whatever children
 * the caller passes. It holds no state and sets neither width nor outer margin, so its place is up
 * to the screen around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** Heads the screen that follows a payment. */
export const SuccessCard = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={styles.card}>
    <IconFont name="PrivacyChecked" size={52} color={Variable.boring_green} />
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: 24,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  text: {
    marginTop: 12,
    fontSize: Variable.font20,
    fontWeight: '600',
    color: Variable.black_three,
  },
});
