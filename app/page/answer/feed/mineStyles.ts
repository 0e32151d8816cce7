import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

/** The rows of what a user has written. */
export const mineStyles = StyleSheet.create({
  list: { backgroundColor: Variable.white },
  row: {
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  title: {
    marginBottom: 6,
    fontSize: Variable.font16,
    lineHeight: 23,
    fontWeight: '600',
    color: Variable.black_five,
  },
  content: { flex: 1, fontSize: Variable.font14, lineHeight: 21, color: Variable.dark_grey },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  fact: { fontSize: Variable.font12, color: Variable.warm_grey },
});
