import { ChannelSheet } from '@/common/pay/ChannelList';
import { knownPayTypes, PAY_COLOURS, PAY_TYPES } from '@/common/pay/PayMethod';
import { PayRow } from '@/common/pay/PayRow';
import { RechargePay } from '@/common/pay/RechargePay';
import type { PayType } from '@/common/pay/records';
import { PAY_METHODS } from '@/core/AppConfig';

import type { PersonalAccount } from '../PersonalAccount';

/** The ways to pay a recharge. */
export class RechargePayModal extends ChannelSheet<{ data?: string[] }> {
  override renderHeader() {
    return null;
  }

  override buttons() {
    return [{ text: '取消', outlined: true, onPress: () => this.hide() }];
  }

  override renderBody() {
    const offered = knownPayTypes(this.props.data);
    return <RechargePayList parent={this} data={offered.length ? offered : PAY_TYPES} />;
  }
}

class RechargePayList extends RechargePay<{ data: PayType[] }> {
  private modal = this.parent as RechargePayModal;
  private owner = this.modal.parent as unknown as PersonalAccount;

  /** Goes on when the pop-up has closed and this list is gone. */
  onPay = (method: PayType): void => {
    const { owner } = this;
    const { price, id } = owner.selectedGoods ?? {};
    this.modal.hide();
    if (!price || !id) return this.showMsg('请选择充值的额度');
    void owner.cashier.current?.pay('growth coins', {
      goods: id,
      terms: [method, price].join(),
      order: () => this.order(method, id),
      buy: (order) => this.buy(order),
      endsUnpaid: true,
      onPaid: (isHere) => void (isHere && owner.onPaySuccess()),
    });
  };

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
        onPress={() => this.onPay(method)}
      />
    );
  }
}
