import { View } from 'react-native';

import { Pay } from '@/common/pay/Pay';
import { PayMethod } from '@/common/pay/PayMethod';
import type { PayType } from '@/common/pay/records';
import { Button } from '@/common/widgets/Button';

import type { CourseBagDetail } from '../CourseBagDetail';
import type { CoursePackPayModal } from './CoursePackPayModal';

type Props = { parent: CoursePackPayModal; page: CourseBagDetail };

const METHODS: PayType[] = ['weixin', 'alipay'];

/** The ways to pay the pack, and the payment itself. */
export class CoursePackPayList extends Pay<Props> {
  private checked: PayType = 'weixin';

  onSelect(method: PayType): void {
    this.checked = method;
    this._refresh();
  }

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

  override renderArea() {
    return (
      <>
        {this.renderItems()}
        <Button text="确定" style={{ marginTop: 24 }} onPress={this.onPay} />
      </>
    );
  }

  renderItems() {
    return (
      <View accessibilityRole="radiogroup">
        {METHODS.map((method) => (
          <PayMethod
            key={method}
            method={method}
            isChosen={method === this.checked}
            onPress={() => this.onSelect(method)}
          />
        ))}
      </View>
    );
  }
}
