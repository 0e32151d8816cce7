/*
 * Shows the purchase notes, the link to the agreement and, for users who have signed in, a field
 * for the account that recommended the membership. A complete, valid number goes up to the parent,
 * which owns the referrer; this class stores nothing of it.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { Check } from '@/common/util/Check';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { AgreementWeb } from '@/page/account/AgreementWeb';

import type { VipNewHome } from '../VipNewHome';

const PHONE_LENGTH = 11;

/** What to know before the purchase, and who recommended it. */
export class Vip extends Area<{ parent: VipNewHome }> {
  /**
   * The agreement is mounted along with the notes and stays hidden behind this ref until the link
   * calls `show`.
   */
  private agreement = createRef<AgreementWeb>();

  checkCode = (phone: string): void => {
    // This runs at every keystroke. The length is tested first, so ten digits do not reach
    // `Check`, and the eleventh submits the number without a button.
    if (phone.length === PHONE_LENGTH && Check.checkPhone(phone, this))
      this.props.parent.onReferrer(phone);
  };

  override renderArea() {
    return (
      <View style={styles.area}>
        <Text style={styles.title}>温馨提示</Text>
        <Text style={styles.note}>1. 以上会员专属权益，购买之日起一年内有效</Text>
        <Text style={styles.note}>2. 本商品为虚拟物品，一经售出，无法退还、转让，敬请理解。</Text>
        <Text style={styles.note}>
          3. 开通会员即表示您同意
          <Text
            style={styles.terms}
            accessibilityRole="link"
            onPress={() => this.agreement.current?.show()}
          >
            《 Venlora会员协议 》
          </Text>
        </Text>
        {!LoginState.getVisitorState() && this.renderInput()}
        <AgreementWeb ref={this.agreement} parent={this} />
      </View>
    );
  }

  /**
   * The field has no `value`, so the typed text stays in the input itself and a redraw does not
   * reset it.
   */
  renderInput() {
    return (
      <TextInput
        style={styles.input}
        accessibilityLabel="推荐账号"
        placeholder="输入Quillet推荐账号可享受优惠"
        placeholderTextColor={Variable.pinkish_grey}
        onChangeText={this.checkCode}
      />
    );
  }
}

const styles = StyleSheet.create({
  area: { marginTop: 24, marginHorizontal: 16 },
  title: { fontSize: Variable.font15, fontWeight: '600', color: Variable.black_five },
  note: { marginTop: 8, fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  terms: { textDecorationLine: 'underline' },
  input: {
    height: 44,
    marginTop: 16,
    paddingHorizontal: 14,
    borderRadius: 22,
    fontSize: Variable.font14,
    color: Variable.black_five,
    backgroundColor: Variable.background_new,
  },
});
