import type { Base } from '@/core/Base';

import type { PayChannelResult, PayOrder } from './records';

/**
 * Pays in the web page that iPhones get in place of a vendor's app. WeChat's is told which of `actions` to post
 * when it was paid and when it wasn't; Alipay's address comes with them.
 */
export const payInPage = (screen: Base<object>, order: PayOrder, actions: string) =>
  new Promise<PayChannelResult>((onEnd) => {
    const { pay_type: payType, pay_str = '', wx_web_pay_url } = order;
    const id = order.recharge_id ?? order.order_id;
    const query = `?order_id=${id}&pay_str=${encodeURIComponent(pay_str)}&${actions}`;
    const url = payType === 'alipay' ? pay_str : wx_web_pay_url && wx_web_pay_url + query;
    if (url) screen.naviTo('IosH5Pay', { url, payType, onEnd });
    else onEnd({ error: true });
  });
