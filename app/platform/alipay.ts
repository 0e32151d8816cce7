import { moduleOrStandIn, record } from './standIns';
import { askPayment } from './standInBank';

/** The app's own native module: answers with the JSON text of an `AlipayResult`. */
type Alipay = { pay(orderText: string): Promise<string> };

/** status "9000": paid, "8000": still processing, "6001": cancelled, others failed. */
type AlipayResult = { status: string; error?: boolean };

const standIn: Alipay = {
  pay(orderText) {
    record('Alipay.pay', { orderText });
    const order = /out_trade_no=(\d+)/.exec(orderText)?.[1] ?? '';
    return askPayment('支付宝付款', orderText, order, [
      { label: '已支付', fate: 'paid', answer: '{"status":"9000"}' },
      { label: '处理中', fate: 'processing', answer: '{"status":"8000"}' },
      { label: '支付失败', fate: 'unpaid', answer: '{"status":"4000","error":true}' },
      { label: '已支付，无回应', fate: 'paid' },
      { label: '未支付，无回应', fate: 'unpaid' },
      { label: '取消', fate: 'unpaid', answer: '{"status":"6001"}' },
    ]);
  },
};

const native = moduleOrStandIn('AlipayModule', standIn);

export const AlipayModule = {
  /** Pays an order text of the server. Fails when Alipay is not available or answers nonsense. */
  async pay(orderText: string): Promise<AlipayResult> {
    if (!native) throw new Error('This build has no Alipay');
    return JSON.parse(await native.pay(orderText));
  },
};
