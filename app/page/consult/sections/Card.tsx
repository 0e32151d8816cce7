/*
 * Puts its children on a white rounded block, under a ruled title if one is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** A block of a consultation's order. */
export const Card = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.card}>
    {title && <Text style={styles.title}>{title}</Text>}
    {children}
  </View>
);

/**
 * The title's margins of -14 cancel the card's padding so that the hairline runs from edge to
 * edge; its own padding of 14 moves the text back in line with the children.
 */
const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 8, backgroundColor: Variable.white },
  title: {
    marginHorizontal: -14,
    marginBottom: 12,
    paddingHorizontal: 14,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
});
