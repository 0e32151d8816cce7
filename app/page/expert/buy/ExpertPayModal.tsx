/*
 * Offers the payment channels in a sheet and, on paying, hides the sheet and hands the page a
 * payment made of the chosen channel, the amount due and the steps to order and buy.
 */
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
    const { checked } = this;
    parent.hide();
    // The order uses the channel read before the sheet was hidden, not whatever is checked later.
    void page.pay({
      terms: [checked, page.due].join(),
      order: () => this.orderExpert(checked),
      buy: (order) => this.buy(order),
      endsUnpaid: true,
    });
  };
}
