import { ChannelList } from '@/common/pay/ChannelList';

import type { CourseBagDetail } from '../CourseBagDetail';
import type { CoursePackPayModal } from './CoursePackPayModal';

type Props = { parent: CoursePackPayModal; page: CourseBagDetail };

/** The ways to pay the pack, and the payment itself. */
export class CoursePackPayList extends ChannelList<Props> {
  onPay = (): void => {
    const { parent, page } = this.props;
    const { couponId } = page;
    const { courseBagId } = page.param;
    parent.hide();
    void page.pay({
      order: () => page.waitFor(this.orderCourseBag(this.checked, courseBagId, couponId)),
      buy: (order) => this.buy(order),
      sync: (order, more) => page.waitFor(this.sync(order.recharge_id, more)),
      cancel: (order, errMsg) => void this.cancelPay(order.recharge_id, couponId, errMsg),
      onPaid: () => page.onPaid(courseBagId),
    });
  };
}
