/*
 * Renders a delivery address form that keeps no state of its own: the starting values come in as
 * `gift`, and an edit leaves at once through `onChange`. The three typed values share one props
 * builder, while the place is picked in a separate row. The button hands straight over to
 * `onSubmit`, so what counts as a complete address is for the caller to decide.
 */
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';

import { Button } from '@/common/widgets/Button';
import { MultilineTextInput } from '@/common/widgets/MultilineTextInput';
import { Variable } from '@/design/Variable';

import type { GiftAddress } from '../giftRecords';
import { AddressFormRow } from './AddressFormRow';
import { PostAddressRow } from './PostAddressRow';

type Props = {
  gift: GiftAddress;
  /**
   * Gets only the properties that changed, so the owner has to merge them into its `GiftAddress`.
   */
  onChange: (change: Partial<GiftAddress>) => void;
  onSubmit: () => Promise<void>;
};

/** Asks a new member where the gift pack is to be sent. */
export function GiftAddressForm({ gift, onChange, onSubmit }: Props) {
  // `name` serves twice: it picks the starting text out of `gift` and becomes the key of the
  // change, so typing in the phone row sends `{ phone: text }`.
  const field = (label: string, name: 'name' | 'phone' | 'address', placeholder: string) => ({
    accessibilityLabel: label,
    defaultValue: gift[name],
    placeholder,
    placeholderTextColor: '#C9CBCF',
    style: styles.field,
    onChangeText: (text: string) => onChange({ [name]: text }),
  });
  const line = (more: TextInputProps & ReturnType<typeof field>) => (
    <AddressFormRow label={more.accessibilityLabel}>
      <TextInput {...more} />
    </AddressFormRow>
  );
  // The detailed address needs the multiline widget and so bypasses `line`. Its `style` stands
  // after the spread, which would otherwise put the plain field style back. Place and code travel
  // in one change, so they can't get out of step.
  return (
    <>
      <Text style={styles.heading}>请填写您的收件地址确保可以收到会员礼包</Text>
      <View style={styles.box}>
        <Text style={styles.title}>收货地址</Text>
        {line(field('收货人姓名', 'name', '请输入收货人姓名'))}
        {line({
          ...field('收货人手机号', 'phone', '请输入收货人手机号'),
          keyboardType: 'number-pad',
        })}
        <PostAddressRow
          location={gift.location}
          onChoose={(location, code) => onChange({ location, code })}
        />
        <AddressFormRow label="详细地址">
          <MultilineTextInput
            {...field('详细地址', 'address', '如：街道、小区、门牌号')}
            style={[styles.field, styles.address]}
          />
        </AddressFormRow>
        <Button text="立即提交收货地址" style={styles.button} onPress={onSubmit} />
      </View>
    </>
  );
}

/**
 * `address` follows `field` in the style array, so its height of 66, three lines of 22, replaces
 * the single line's 22.
 */
const styles = StyleSheet.create({
  heading: {
    marginVertical: 16,
    textAlign: 'center',
    fontSize: Variable.font14,
    color: Variable.dark_grey,
  },
  box: { padding: 16, borderRadius: 12, backgroundColor: Variable.white },
  title: {
    marginBottom: 6,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_three,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: 22,
    padding: 0,
    fontSize: Variable.font15,
    color: Variable.black_five,
  },
  address: { height: 66, lineHeight: 22 },
  button: { marginTop: 20 },
});
