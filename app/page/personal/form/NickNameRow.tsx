/*
 * Puts a label and a text field with an edit icon into one list row. What is typed goes straight
 * to `onChange`, and keeping it is the caller's job.
 */
import { StyleSheet, TextInput } from 'react-native';

import { ListItem } from '@/common/widgets/forms/ListItem';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = { label: string; name: string; onChange: (name: string) => void };

/** The row of a form in which a nickname is typed. */
export function NickNameRow({ label, name, onChange }: Props) {
  // The name goes in as `defaultValue`, so the field holds the typed text itself and the caller
  // needn't pass each edit back. Clearing the field reports an empty string. Typing stops at 12
  // characters.
  return (
    <ListItem
      labelText={label}
      leftTextStyle={styles.label}
      headerContent={
        <>
          <TextInput
            style={styles.input}
            defaultValue={name}
            maxLength={12}
            placeholder="未填写"
            placeholderTextColor={Colour.hint}
            returnKeyType="done"
            accessibilityLabel={label}
            onChangeText={onChange}
          />
          <IconFont name="Edit" size={16} color={Colour.hint} />
        </>
      }
      showSeparator
    />
  );
}

const styles = StyleSheet.create({
  label: { color: Variable.dark_grey },
  input: {
    flexGrow: 1,
    flexShrink: 1,
    height: 36,
    padding: 0,
    textAlign: 'right',
    fontSize: Variable.font15,
    color: Variable.black_five,
  },
});
