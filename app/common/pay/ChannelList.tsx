import { Button } from '@/common/widgets/parts/Button';
import { Sheet } from '@/common/widgets/popups/Sheet';

import { Pay } from './Pay';
import { PAY_TYPES, PayMethod } from './PayMethod';
import type { PayType } from './records';

/** The sheet around the ways to pay. Only its own buttons close it. */
export class ChannelSheet<Props extends object = object> extends Sheet<Props> {
  override selfProps() {
    return { ...super.selfProps(), backdropPressToClose: false, backButtonClose: false };
  }

  override title() {
    return '选择支付方式';
  }
}

/** The ways to pay a purchase. Subclasses pay with the one that is ticked. */
export abstract class ChannelList<Props extends object = object> extends Pay<Props> {
  protected checked: PayType = 'weixin';

  abstract onPay: () => void;

  onSelect = (method: PayType): void => {
    this.checked = method;
    this._refresh();
  };

  override renderArea() {
    return (
      <>
        <PayMethod offered={PAY_TYPES} chosen={this.checked} onChoose={this.onSelect} />
        <Button text="确定" style={{ marginTop: 24 }} onPress={() => this.onPay()} />
      </>
    );
  }
}
