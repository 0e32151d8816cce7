import type { ReactNode } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = TextInputProps & {
  labelText: string;
  /** What is wrong with the entry. */
  fault?: string;
  /** Right of the entry. */
  children?: ReactNode;
};

/** A row of the withdrawal form. */
export const InputItem = ({ labelText, fault, children, ...input }: Props) => (
  <View style={styles.item}>
    <View style={styles.row}>
      <Text style={styles.label}>{labelText}</Text>
      <TextInput
        style={styles.input}
        maxLength={50}
        placeholderTextColor={Variable.pinkish_grey}
        returnKeyType="done"
        autoCapitalize="none"
        accessibilityLabel={labelText}
        {...input}
      />
      {children}
    </View>
    {fault && <Text style={styles.fault}>{fault}</Text>}
  </View>
);

const styles = StyleSheet.create({
  item: {
    marginLeft: 15,
    paddingRight: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  label: { fontSize: Variable.font15, color: Variable.black_five },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    padding: 0,
    textAlign: 'right',
    fontSize: Variable.font15,
    color: Variable.black_five,
  },
  fault: {
    marginTop: -6,
    paddingBottom: 10,
    textAlign: 'right',
    fontSize: Variable.font12,
    color: Variable.brownish_orange,
  },
});
