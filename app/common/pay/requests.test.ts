import { PENDING } from './records';
import { askForPayment } from './requests';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const reply = (process: string) => ({ result: { error: 0 }, data: { process } });
const failure = (error: number, msg: string) => ({ result: { error, msg } });

test.each([
  ['paid at once', [reply('success')], 1, { process: 'success' }],
  ['paid at last', [reply('waiting'), failure(2, '处理中'), reply('success')], 3, {}],
  ['never settled', [reply('waiting')], 4, { msg: PENDING, pending: 'waiting' }],
  ['cancelled', [reply('waiting'), reply('canceled')], 2, { msg: '交易取消' }],
  ['unknown', [reply('odd')], 1, { msg: '交易结果同步失败' }],
  ['refused', [failure(2000, '系统繁忙')], 1, { msg: '系统繁忙', pending: 'unanswered' }],
  ['unanswered', [failure(-1001, '服务请求超时')], 1, { msg: PENDING, pending: 'unanswered' }],
])('%s', async (_case, replies, asks, end) => {
  const ask = jest.fn(async () => (replies.length > 1 ? replies.shift()! : replies[0]!));
  const status = askForPayment(ask, 3);
  await jest.advanceTimersByTimeAsync(6000);
  expect(await status).toMatchObject(end);
  expect(ask).toHaveBeenCalledTimes(asks);
});
