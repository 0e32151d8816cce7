import { StyleSheet } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

/** The blocks below the lessons, each under a grey band. */
export const blockStyles = StyleSheet.create({
  block: { paddingTop: 16, paddingBottom: 12, borderTopWidth: 8, borderTopColor: Colour.page },
  title: {
    paddingHorizontal: 16,
    marginBottom: 6,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
});
