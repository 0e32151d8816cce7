/*
 * Lists the payment methods and deductions for the chosen membership and starts its payment.
 * Selection, coupon, referrer and discounts live on the selling screen in `root`, and the amounts
 * are worked out from them at each render and again at the tap; only the payment method is kept
 * here. A tap on the button goes through the screen's cashier, which receives callbacks for
 * creating the order, paying it and finishing. If nothing is due, `buyCovered` takes over and no
 * payment method is involved.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Pay } from '@/common/pay/Pay';
import { payInPage } from '@/common/pay/payInPage';
import { PayMethod } from '@/common/pay/PayMethod';
import { PayRow } from '@/common/pay/PayRow';
import type { PayOrder, PayType } from '@/common/pay/records';
import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/system';

import { coinsTaken, membershipDue, upgradeDeduction } from '../rules';
import { buyCovered, MEMBERSHIP, onPaid, type VipSeller } from '../seller';

type Props = {
  data: PayType[];
  /** The screen that sells; the list may sit in a pop-up of it. */
  root: VipSeller;
};

/** The ways to pay a membership, what is taken off, and the payment itself. */
export class VipPayList extends Pay<Props> {
  /**
   * A plain field, not React state, so a change shows only after `_refresh`.
   */
  private checked: PayType = 'weixin';
  /**
   * Taken once at construction: its fields are read afresh later, but another `root` prop would go
   * unnoticed.
   */
  private root = this.props.root;

  onSelect = (method: PayType): void => {
    this.checked = method;
    this._refresh();
  };

  onSelectCoupon = () => {
    // The pop-up with this list goes before the coupon choice opens; without a `payModal` there is
    // nothing to hide.
    this.root.payModal?.current?.hide();
    this.root.onShowCouponModal();
  };

  onPay = async () => {
    const { root, checked } = this;
    const { selectedGoods, selectedCoupon, bluePhone } = root;
    if (!selectedGoods) return;
    // The formatted text is what gets compared, logged and put into the terms, so these agree on
    // the amount.
    const due = Money.exact(membershipDue(root));
    if (Number(due) === 0) {
      await buyCovered(root);
      return;
    }
    const { id } = selectedGoods;
    const coupon = selectedCoupon?.id ?? '';
    // A `bluePhone` of 0 means none and becomes an empty string, not "0".
    const phone = String(bluePhone || '');
    const deduction = upgradeDeduction(root);
    // `terms` joins whatever shapes the payment: WeChat, coupon 7, no phone and 199 due give
    // "weixin,7,,199", so a change in one of them gives another string.
    await root.cashier.current?.pay(MEMBERSHIP, {
      goods: id,
      terms: [checked, coupon, phone, due].join(),
      order: () => {
        // Tracked inside the callback, so a submission is logged when an order is requested and
        // not for a purchase that is fully covered.
        this.trackOrder(due);
        return this.order(checked, id, coupon, phone, deduction);
      },
      buy: (order) => this.buy(order),
      endsUnpaid: !isIOS, // the page can be opened again
      onPaid: onPaid(root),
    });
  };

  override buy(order: PayOrder) {
    // iOS pays inside a page with its own return actions; other platforms keep the inherited way.
    return isIOS ? payInPage(this, order, 'action=vipRecharge&action1=vipError') : super.buy(order);
  }

  private trackOrder(due: string) {
    const { selectedGoods, selectedCoupon, data } = this.root;
    // Prices are held in thousandths, so 199000 is reported as 199; `due` is already formatted and
    // is passed on undivided.
    Analytics.track('vip_submit_order', {
      vip_name: selectedGoods?.name,
      vip_original_cost: (selectedGoods?.price ?? 0) / 1000,
      vip_coupon_name: selectedCoupon?.name ?? '',
      vip_coupon_amount: (selectedCoupon?.deduction_price ?? 0) / 1000,
      blue_demon_sale_amount: (data.blue?.blue_cash ?? 0) / 1000,
      vip_pay_amount: due,
      vip_pay_channel: this.checked === 'alipay' ? '支付宝' : '微信',
    });
  }

  override renderArea() {
    // The coupon row stays even without a discount because it leads to the choice, whereas the
    // other deductions appear only above zero. The full price is struck through only if it exceeds
    // what is due.
    const { dedPrice, selectedGoods } = this.root;
    const deduction = upgradeDeduction(this.root);
    const coins = coinsTaken(this.root);
    const due = membershipDue(this.root);
    const price = selectedGoods?.price ?? 0;
    return (
      <>
        <PayMethod offered={this.props.data} chosen={this.checked} onChoose={this.onSelect} />
        <PayRow icon="NewCoupon" name="优惠券" onPress={this.onSelectCoupon}>
          <Text style={dedPrice ? styles.off : styles.none}>
            {dedPrice ? `-¥${Money.plain(dedPrice)}` : '暂无可用优惠券'}
          </Text>
        </PayRow>
        {deduction > 0 && (
          <PayRow icon="CourseDeduction" name="课程会员费抵扣">
            <Text style={styles.off}>{`-¥${Money.plain(deduction)}`}</Text>
          </PayRow>
        )}
        {coins > 0 && (
          <PayRow icon="Credits" name="成长币抵扣">
            <Text style={styles.off}>{`-¥${Money.plain(coins)}`}</Text>
          </PayRow>
        )}
        <View style={styles.sum}>
          <Text style={styles.label}>实付价格：</Text>
          {price > due && <Text style={styles.full}>{`￥${Money.plain(price)}`}</Text>}
          <Text style={styles.due}>{`￥${Money.exact(due)}`}</Text>
        </View>
        <Button text="立即支付" onPress={this.onPay} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  off: { fontSize: Variable.font15, color: Variable.light_oragge },
  none: { fontSize: Variable.font14, color: Variable.warm_grey },
  sum: { flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 28, marginBottom: 16 },
  label: { flex: 1, fontSize: Variable.font15, color: Variable.black_five },
  full: {
    fontSize: Variable.font14,
    color: Variable.warm_grey,
    textDecorationLine: 'line-through',
  },
  due: { fontSize: 24, fontWeight: '600', color: Variable.light_oragge },
});
