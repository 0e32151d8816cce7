/*
 * Draws the four address rows that the new member's form and the membership order share. The three
 * text fields are uncontrolled: they start from gift and then keep their own text, reporting each
 * keystroke through onChange. The region row draws its text from gift, so the owner must redraw
 * after a region was chosen.
 */
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { GiftAddress } from '../records';
import { AddressFormRow } from './AddressFormRow';
import { PostAddressRow } from './PostAddressRow';

type Props = {
  gift: GiftAddress;
  /** Can be changed; unless told otherwise it can. */
  isActive?: boolean;
  addressHint: string;
  onChange: (change: Partial<GiftAddress>) => void;
};

/** What the post needs to know of a gift pack's receiver. */
export function GiftAddressRows({ gift, isActive = true, addressHint, onChange }: Props) {
  // Builds the props that the three text fields have in common; name is both the key read from
  // gift and the key of the change, so typing 林 into the first row reports { name: '林' }.
  const field = (label: string, name: 'name' | 'phone' | 'address', placeholder: string) => ({
    accessibilityLabel: label,
    defaultValue: gift[name],
    editable: isActive,
    placeholder,
    placeholderTextColor: Colour.hint,
    style: [styles.field, !isActive && styles.inactive],
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  const line = (more: TextInputProps & ReturnType<typeof field>) => (
    <AddressFormRow label={more.accessibilityLabel} isActive={isActive}>
      <TextInput {...more} />
    </AddressFormRow>
  );
  // Built apart from line, because this field needs the multiline input and its own height added
  // after the shared style.
  const address = field('详细地址', 'address', addressHint);
  return (
    <>
      {line(field('收货人姓名', 'name', '请输入收货人姓名'))}
      {line({
        ...field('收货人手机号', 'phone', '请输入收货人手机号'),
        keyboardType: 'number-pad',
      })}
      <PostAddressRow
        location={gift.location}
        isActive={isActive}
        onChoose={(location, code) => onChange({ location, code })}
      />
      <AddressFormRow label="详细地址" isActive={isActive}>
        <MultilineTextInput {...address} style={[address.style, styles.address]} />
      </AddressFormRow>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    height: 22,
    padding: 0,
    fontSize: Variable.font15,
    color: Variable.black_five,
  },
  inactive: { color: Variable.dark_grey },
  address: { height: 66, lineHeight: 22 },
});
