/*
 * Prints the terms of purchase: first the plain notes from a list, then two that are written out
 * because a phrase in each can be tapped. One phrase goes to another screen; the other shows the
 * agreement, which is rendered here and opened through a ref.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { AgreementWeb } from '@/page/account/AgreementWeb';

/**
 * The text of a note is also its React key, so no two may be alike.
 */
const NOTES = [
  '1. 以上专属权益，购买之日起一年内有效；',
  '2. 本商品为虚拟物品，一经售出，无法退还、转让，敬请理解；',
  '3. 如果已经是课程会员，升级陪跑营时，将退还课程会员剩余天数对应的费用，用于直接抵扣陪跑营费用；',
];

export class VipPurchaseNotes extends Area {
  /**
   * Empty until `AgreementWeb` has mounted, hence the `?.` at the tap.
   */
  private agreement = createRef<AgreementWeb>();

  /**
   * The links are `Text` inside `Text`, so they flow and wrap with their sentence; a touchable
   * would be laid out as a box of its own.
   */
  override renderArea() {
    return (
      <View style={styles.area}>
        <Text style={styles.title}>购买须知：</Text>
        {NOTES.map((note) => (
          <Text key={note} style={styles.note}>
            {note}
          </Text>
        ))}
        <Text style={styles.note}>
          5. 如购买遇到问题，请
          <Text
            style={styles.link}
            accessibilityRole="link"
            onPress={() => this.naviTo('PersonalFeedbackIndex')}
          >
            点此添加客服微信
          </Text>
          ；
        </Text>
        <Text style={styles.note}>
          5. 开通即表示您同意
          <Text
            style={styles.terms}
            accessibilityRole="link"
            onPress={() => this.agreement.current?.show()}
          >
            《 Venlora会员协议 》
          </Text>
        </Text>
        <AgreementWeb ref={this.agreement} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  area: { marginTop: 24, marginHorizontal: 16 },
  title: { fontSize: Variable.font15, fontWeight: '600', color: Variable.black_five },
  note: { marginTop: 8, fontSize: Variable.font13, lineHeight: 20, color: Variable.dark_grey },
  link: { color: Variable.clear_blue },
  terms: { textDecorationLine: 'underline' },
});
