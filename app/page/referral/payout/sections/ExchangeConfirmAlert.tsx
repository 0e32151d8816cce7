import dayjs from 'dayjs';

import { Money } from '@/common/util/Money';
import { Dialog } from '@/common/widgets/popups/Dialog';

import { ExchangeType, type ExchangeOffer } from '../records';
import { LabelRows } from './LabelRows';

type Offer = ExchangeOffer & { type: ExchangeType };

/** Tells what an exchange costs and gives before it is made. */
export class ExchangeConfirmAlert extends Dialog<{ rightPress: (type: ExchangeType) => void }> {
  private offer?: Offer;

  override show(offer: Offer): void {
    this.offer = offer;
    this._refresh();
    super.show();
  }

  private confirm = () => {
    if (this.offer) this.props.rightPress(this.offer.type);
    this.hide();
  };

  override title() {
    const isSenior = this.offer?.type === ExchangeType.senior;
    return `您正在申请兑换${isSenior ? '高级' : '课程'}会员`;
  }

  override buttons() {
    return [
      { text: '取消', outlined: true, onPress: () => this.hide() },
      { text: '确认兑换', onPress: this.confirm },
    ];
  }

  override renderBody() {
    if (!this.offer) return null;
    const { value, a_time } = this.offer;
    const rows = {
      所需权益值: Money.exact(value),
      兑换时间: dayjs.unix(a_time).format('YYYY年M月D日'),
      会员有效期: '1年',
    };
    return <LabelRows rows={rows} />;
  }
}
