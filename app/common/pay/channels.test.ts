/*
 * Runs the payment channels against stubbed vendors. The first tests check how a vendor's answer
 * becomes a result and how the WeChat pay string is taken apart. The later ones go through
 * `buyThrough`, where emitted app states decide whether a result comes at once or only after the
 * user's return.
 */
import { AlipayModule } from '@/platform/alipay';
import { emit } from '@/platform/events';
import { WeChatSdk } from '@/platform/wechat';

import { AliPay, buyThrough, OrderWeChatPay, WeChatPay } from './channels';
import { PENDING } from './records';

// 8000, 6004 and 6001 have entries of their own in `ALIPAY_ENDS`; 4000 has none and falls back to
// the general failure.
test.each([
  [{ status: '9000' }, false, '支付成功'],
  [{ status: '8000' }, true, PENDING],
  [{ status: '6004' }, true, PENDING],
  [{ status: '6001' }, true, '交易取消'],
  [{ status: '4000', error: true }, true, '支付失败'],
])('Alipay answers %j', async (answer, error, msg) => {
  jest.spyOn(AlipayModule, 'pay').mockResolvedValue(answer);
  const result = await AliPay.buy({ pay_type: 'alipay', pay_str: 'order', recharge_id: 7 });
  expect(result).toMatchObject({ error, msg });
});

test('WeChat is paid with the fields of the pay string', async () => {
  const pay = jest.spyOn(WeChatSdk, 'pay').mockResolvedValue({ errCode: 0 });
  // The "=" inside the package value has to be encoded: `readPairs` drops a pair with a second
  // bare "=", and decodes `Sign%3DWXPay` only after splitting.
  const pay_str =
    'appid=wx1&partnerid=p&prepayid=r&noncestr=n&timestamp=1&package=Sign%3DWXPay&sign=s';
  const order = { pay_type: 'weixin', pay_str, recharge_id: 7 } as const;
  expect(await WeChatPay.buy(order)).toEqual({ error: false, msg: '支付成功', recharge_id: 7 });
  expect(pay).toHaveBeenCalledWith({
    partnerId: 'p',
    prepayId: 'r',
    nonceStr: 'n',
    timeStamp: '1',
    package: 'Sign=WXPay',
    sign: 's',
  });
});

test('an order without a pay string reaches no vendor', async () => {
  const channels = { alipay: AliPay, weixin: WeChatPay };
  for (const pay_type of ['alipay', 'weixin'] as const)
    expect(await buyThrough(channels, { pay_type })).toMatchObject({ msg: '缺少必须参数' });
});

// The number is how many milliseconds after the return the payment ends. A "yes" ends it at once,
// while a "no" waits for the trip to be over.
test.each([
  ['never answers', undefined, 1500, { msg: PENDING, pending: 'unanswered' }],
  ['says no', { errCode: -2 }, 1500, { msg: '支付失败' }],
  ['says yes', { errCode: 0 }, 0, { error: false }],
])('a vendor’s app %s', async (_case, answer, wait, end) => {
  jest.useFakeTimers();
  jest.spyOn(WeChatSdk, 'pay').mockImplementation(() => {
    // Emitted while `pay` is being called, which works because `buyThrough` starts following the
    // trip before it calls the channel.
    emit('phone:appState', 'background');
    setTimeout(() => emit('phone:appState', 'active'));
    return answer ? Promise.resolve(answer) : new Promise(() => {});
  });
  const ended = jest.fn();
  const channels = { alipay: AliPay, weixin: OrderWeChatPay };
  void buyThrough(channels, { pay_type: 'weixin', pay_str: 'appid=wx1' }).then(ended);
  // For 1500 this stops at 1499, when nothing may have ended; for 0 it stays 0, and the result
  // must already be there.
  await jest.advanceTimersByTimeAsync(wait && wait - 1);
  expect(ended).toHaveBeenCalledTimes(wait ? 0 : 1);
  await jest.advanceTimersByTimeAsync(2);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining(end));
  jest.useRealTimers();
});

test('what WeChat refuses without having opened is refused', async () => {
  // No app state is emitted, so the trip never began and the refusal is returned without waiting.
  jest.spyOn(WeChatSdk, 'pay').mockResolvedValue({ errCode: -5 });
  const channels = { alipay: AliPay, weixin: OrderWeChatPay };
  const result = await buyThrough(channels, { pay_type: 'weixin', pay_str: 'appid=wx1' });
  expect(result).toMatchObject({ msg: '支付失败' });
});
