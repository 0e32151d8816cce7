import { ChannelList, ChannelSheet } from '@/common/pay/ChannelList';

import type { ExpertBuyHome } from '../ExpertBuyHome';

type Props = { parent: ExpertBuyHome };

/** How the month with the experts is to be paid. */
export class ExpertPayModal extends ChannelSheet<Props> {
  override renderBody() {
    return <ExpertPayList parent={this} page={this.props.parent} />;
  }
}

class ExpertPayList extends ChannelList<{ parent: ExpertPayModal; page: ExpertBuyHome }> {
  onPay = (): void => {
    const { parent, page } = this.props;
    parent.hide();
    void page.pay({
      order: () => page.waitFor(this.orderExpert(this.checked)),
      buy: (order) => this.buy(order),
      sync: (order, more) => page.waitFor(this.sync(order.recharge_id, more)),
      cancel: (order, errMsg) => void this.cancelPay(order.recharge_id, '', errMsg),
      onPaid: () => page.onPaid(),
    });
  };
}
