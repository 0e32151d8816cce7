import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = {
  label: string;
  /** Can be changed now, and must be filled in. */
  isActive?: boolean;
  children: ReactNode;
};

/** A row of a gift pack's address: the label, and beside it the field. */
export const AddressFormRow = ({ label, isActive = true, children }: Props) => (
  <View style={[styles.row, isActive && styles.line]}>
    <Text style={[styles.label, !isActive && styles.inactive]}>
      {isActive && <Text style={styles.star}>*</Text>}
      {label}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 50,
    paddingVertical: 14,
  },
  line: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  label: { width: 104, fontSize: Variable.font15, lineHeight: 22, color: Variable.black_five },
  inactive: { color: Variable.basalt_grey },
  star: { color: Variable.google_red },
});
