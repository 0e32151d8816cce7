/*
 * Frames one step of the weekly page as a white card, with a title above whatever children it is
 * given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

export const StepCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * Children are centred and keep their own width unless they stretch themselves; the title opts out
 * to stay on the left.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    paddingBottom: 20,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  title: {
    alignSelf: 'flex-start',
    marginBottom: 16,
    fontSize: Variable.font17,
    fontWeight: '500',
    color: '#151515',
  },
});
