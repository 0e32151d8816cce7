import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

/** The rows of the sign-up form. */
export const formStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  star: { color: Variable.brownish_orange },
  label: { width: 110, fontSize: Variable.font15 },
  value: { flex: 1, minWidth: 0, fontSize: Variable.font15, color: Variable.black_five },
});
