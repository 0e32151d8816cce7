import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

/** The cards of the personal page, each about one person. */
export const cardStyles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#ECEEF3',
  },
  avatar: { width: 44, height: 44, marginRight: 12, borderRadius: 22 },
  name: { fontSize: Variable.font16, fontWeight: '500', color: Variable.black_five },
});
