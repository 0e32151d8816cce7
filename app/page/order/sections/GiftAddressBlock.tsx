/*
 * Shows where a gift pack goes and, while canChange holds, lets the member edit it. The rows are
 * locked until the button switches to editing; the same button then submits. Edits collect in a
 * private copy, which is checked for gaps and handed to onSave, so the address in the props isn't
 * touched by typing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { isRefused } from '@/core/replies';
import type { ResponseEnvelope } from '@/core/types';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { GiftAddressRows } from '../form/GiftAddressRows';
import { missingInAddress } from '../giftRules';
import type { GiftAddress } from '../records';

type Props = {
  /** None before the member has given one. */
  address?: GiftAddress;
  /** The gift pack hasn't been sent yet. */
  canChange: boolean;
  onSave: (address: GiftAddress) => Promise<ResponseEnvelope>;
};

/** Where the gift pack of a membership goes. */
export class GiftAddressBlock extends Area<Props> {
  isEditing = false;
  /**
   * Copied once, when the block is created; an address that arrives in later props doesn't replace
   * it. An empty location becomes -1, which the rules and the region row take as not chosen.
   */
  private gift: GiftAddress = copyOf(this.props.address);

  private change = (change: Partial<GiftAddress>) => {
    Object.assign(this.gift, change);
    // The text fields keep their own text, so { name: '林' } needs no redraw. The region is drawn
    // from gift and would go on showing the old one.
    if (change.location) this._refresh();
  };

  private edit = () => {
    this.isEditing = true;
    this._refresh();
  };

  private save = async () => {
    dismissKeyboard();
    // The first gap stops the save, so onSave gets an address that passed these checks.
    const missing = missingInAddress(this.gift);
    if (missing) this.showMsg(missing);
    else if (isRefused(await this.props.onSave(this.gift))) this.showMsg('保存失败，请重新提交');
  };

  override renderArea() {
    const { isEditing, gift } = this;
    return (
      <View style={styles.block}>
        <View style={styles.top}>
          <Text style={styles.title}>收货地址</Text>
          {this.props.canChange && (
            <Button
              key={String(isEditing)}
              text={isEditing ? '确认提交' : '修改地址'}
              small
              outlined={!isEditing}
              onPress={isEditing ? this.save : this.edit}
            />
          )}
        </View>
        <GiftAddressRows
          gift={gift}
          isActive={isEditing}
          addressHint="请输入收货人地址"
          onChange={this.change}
        />
      </View>
    );
  }
}

/** The service may send the phone as a number. */
const copyOf = ({ name, phone, location, code, address }: Partial<GiftAddress> = {}) => ({
  name: name ?? '',
  phone: String(phone ?? ''),
  location: location || -1,
  code: code ?? '',
  address: address ?? '',
});

const styles = StyleSheet.create({
  block: { marginTop: 10, padding: 15, backgroundColor: Variable.white },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
});
