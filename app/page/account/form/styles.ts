import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

const ROW_HEIGHT = 54;

/** What the rows of all account forms have in common. */
export const CommonStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: ROW_HEIGHT,
    padding: 0,
    fontSize: Variable.font16,
    color: Variable.black_five,
  },
});

/** The frame of the account screens. */
export const LoginStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Variable.white },
  form: { paddingHorizontal: 30 },
  button: { marginTop: 40 },
});
