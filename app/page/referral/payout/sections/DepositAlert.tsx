import { Dialog } from '@/common/widgets/popups/Dialog';

import { LabelRows } from './LabelRows';

type Deposit = {
  /** In yuan, as typed. */
  money: string;
  account: string;
  name: string;
};

/** Lets the user look once more at where the money goes. */
export class DepositAlert extends Dialog<{ rightPress: () => void }> {
  private deposit?: Deposit;

  override show(deposit: Deposit): void {
    this.deposit = deposit;
    this._refresh();
    super.show();
  }

  private confirm = () => {
    this.props.rightPress();
    this.hide();
  };

  override title() {
    return '您申请的提现信息为';
  }

  override buttons() {
    return [
      { text: '取消', outlined: true, onPress: () => this.hide() },
      { text: '确认提现', onPress: this.confirm },
    ];
  }

  override renderBody() {
    if (!this.deposit) return null;
    const { money, account, name } = this.deposit;
    return <LabelRows rows={{ 提现金额: `${money}元`, 支付宝账号: account, 姓名: name }} />;
  }
}
