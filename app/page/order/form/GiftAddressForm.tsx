/*
 * Lays out the address form for a new member: a heading and a white box with the address rows and
 * the submit button. It keeps no state and checks nothing. Edits go up through onChange, and the
 * button is wired to onSubmit, so the owner must gather the edits before it can send them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

import type { GiftAddress } from '../records';
import { GiftAddressRows } from './GiftAddressRows';

type Props = {
  gift: GiftAddress;
  /**
   * Carries just the fields that changed, so the owner has to merge it into its gift.
   */
  onChange: (change: Partial<GiftAddress>) => void;
  onSubmit: () => Promise<void>;
};

/** Asks a new member where the gift pack is to be sent. */
export const GiftAddressForm = ({ gift, onChange, onSubmit }: Props) => (
  <>
    <Text style={styles.heading}>请填写您的收件地址确保可以收到会员礼包</Text>
    <View style={styles.box}>
      <Text style={styles.title}>收货地址</Text>
      <GiftAddressRows gift={gift} addressHint="如：街道、小区、门牌号" onChange={onChange} />
      <Button text="立即提交收货地址" style={styles.button} onPress={onSubmit} />
    </View>
  </>
);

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
  button: { marginTop: 20 },
});
