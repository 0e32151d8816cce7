/*
 * Offers the ways to pay a recharge in a sheet and runs the payment for the one tapped. The sheet
 * settles which methods to show; the list inside it closes the sheet and then works through the
 * page that opened it, which holds the chosen goods, the loading sign and the checkout.
 */
import { knownPayTypes, PAY_COLOURS, PAY_TYPES } from '@/common/pay/PayMethod';
import { PayRow } from '@/common/pay/PayRow';
import type { PayType } from '@/common/pay/records';
import { RechargePay } from '@/common/pay/RechargePay';
import { Sheet } from '@/common/widgets/Sheet';
import { PAY_METHODS } from '@/core/AppConfig';

import type { PersonalAccount } from '../PersonalAccount';

/** The ways to pay a recharge. */
export class RechargePayModal extends Sheet<{ data?: string[] }> {
  override selfProps() {
    // Neither a tap outside nor the back button closes the sheet.
    return { ...super.selfProps(), backdropPressToClose: false, backButtonClose: false };
  }

  override title() {
    return '选择支付方式';
  }

  override renderHeader() {
    return null;
  }

  override buttons() {
    return [{ text: '取消', outlined: true, onPress: () => this.hide() }];
  }

  override renderBody() {
    // If no known method is left, the whole of `PAY_TYPES` is shown instead of an empty sheet.
    const offered = knownPayTypes(this.props.data);
    return <RechargePayList parent={this} data={offered.length ? offered : PAY_TYPES} />;
  }
}

class RechargePayList extends RechargePay<{ data: PayType[] }> {
  private modal = this.parent as RechargePayModal;
  /**
   * Kept in a field because `onPay` still needs the page after the sheet has closed. The cast
   * switches off type checking, so this sheet must be opened by a `PersonalAccount`.
   */
  private owner = this.modal.parent as unknown as PersonalAccount;

  /** Goes on when the pop-up has closed and this list is gone. */
  onPay = async (method: PayType) => {
    const { owner } = this;
    const { price, id } = owner.selectedGoods ?? {};
    this.modal.hide();
    if (method !== 'alipay') owner.showLoading();
    // A missing or zero price or id ends here, and `_error` also removes the loading sign that may
    // just have been shown.
    if (!price || !id) return this._error('请选择充值的额度');
    // Syncing and cancelling take the `recharge_id` from the order they are handed, so they act on
    // that very order.
    const msg = await owner.checkout.pay({
      order: () => this.order(method, id),
      buy: (order) => this.buy(order),
      sync: (order, more) => this.sync(order.recharge_id, more),
      cancel: (order, errMsg) => void this.cancelPay(order.recharge_id, errMsg),
      onPaid: () => owner.onPaySuccess(),
    });
    this._error(msg);
  };

  /**
   * The message may be undefined; the loading sign goes either way.
   */
  private _error(msg?: string) {
    this.owner.hideLoading();
    this.showMsg(msg);
  }

  override renderArea() {
    return this.props.data.map((method) => this.renderItems(method));
  }

  private renderItems(method: PayType) {
    const { name, icon } = PAY_METHODS[method];
    return (
      <PayRow
        key={method}
        icon={icon}
        iconSize={26}
        color={PAY_COLOURS[method]}
        name={name}
        onPress={() => void this.onPay(method)}
      />
    );
  }
}
