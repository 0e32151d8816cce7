/*
 * Lets the user pick how to pay for the chosen coins and starts the payment at once. The press
 * closes the sheet and hands the work to the page's cashier, with callbacks that stay bound to the
 * list of methods.
 */
import { ChannelSheet } from '@/common/pay/ChannelList';
import { knownPayTypes, PAY_COLOURS, PAY_TYPES } from '@/common/pay/PayMethod';
import { PayRow } from '@/common/pay/PayRow';
import { RechargePay } from '@/common/pay/RechargePay';
import type { PayType } from '@/common/pay/records';
import { PAY_METHODS } from '@/core/AppConfig';

import type { PersonalAccount } from '../PersonalAccount';

/** The ways to pay a recharge. */
export class RechargePayModal extends ChannelSheet<{ parent: PersonalAccount; data?: string[] }> {
  override renderHeader() {
    return null;
  }

  override buttons() {
    return [{ text: '取消', outlined: true, onPress: () => this.hide() }];
  }

  override renderBody() {
    const offered = knownPayTypes(this.props.data);
    // If the service names no method known here, `PAY_TYPES` is offered instead of an empty sheet.
    const data = offered.length ? offered : PAY_TYPES;
    return <RechargePayList parent={this} page={this.props.parent} data={data} />;
  }
}

type Props = { parent: RechargePayModal; page: PersonalAccount; data: PayType[] };

class RechargePayList extends RechargePay<Props> {
  /** Goes on when the pop-up has closed and this list is gone. */
  onPay = (method: PayType): void => {
    const { parent, page } = this.props;
    // The price and id are taken now, so a tile tapped later doesn't change this order. Without a
    // choice both are undefined, and the sheet is told to close before the message appears.
    const { price, id } = page.selectedGoods ?? {};
    parent.hide();
    if (!price || !id) return this.showMsg('请选择充值的额度');
    void page.cashier.current?.pay('growth coins', {
      goods: id,
      terms: [method, price].join(),
      order: () => this.order(method, id),
      buy: (order) => this.buy(order),
      endsUnpaid: true,
      // The success message is for a user who is still on the page.
      onPaid: (isHere) => void (isHere && page.onPaySuccess()),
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
