/*
 * Takes the checked channel and the page's coupon and due amount at the tap, closes the sheet,
 * then buys through the page: without a payment when nothing is due, otherwise by an order in that
 * channel.
 */
import { ChannelList } from '@/common/pay/ChannelList';

import type { CourseBagDetail } from '../CourseBagDetail';
import type { CoursePackPayModal } from './CoursePackPayModal';

type Props = { parent: CoursePackPayModal; page: CourseBagDetail };

/** The ways to pay the pack, and the payment itself. */
export class CoursePackPayList extends ChannelList<Props> {
  onPay = (): void => {
    const { parent, page } = this.props;
    const { checked } = this;
    const { couponId, due } = page;
    const { courseBagId } = page.param;
    parent.hide();
    if (Number(due) === 0) return void page.buyCovered(); // coins have come meanwhile
    void page.pay({
      terms: [checked, couponId, due].join(),
      // The order takes the values read at the tap, not later ones.
      order: () => this.orderCourseBag(checked, courseBagId, couponId),
      buy: (order) => this.buy(order),
      endsUnpaid: true,
    });
  };
}
