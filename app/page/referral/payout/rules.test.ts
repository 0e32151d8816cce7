/*
 * Pins down the wording of payout records and the limits on the amount that can be withdrawn.
 */
import type { BluePayRecord } from './records';
import { amountFault, recordTexts } from './rules';

/**
 * Lacks type and status, hence the cast; each row supplies its own.
 */
const record = { id: 1, amount: 100_000, time_check: 0, remark: '账号不存在' } as BluePayRecord;

test.each([
  [1, 0, ['提现成功', undefined, '100.00元']],
  [1, 2, ['申请提现', '（处理中）', '100.00元']],
  [1, -1, ['申请提现', '（处理中）', '100.00元']],
  [1, 1, ['提现失败', '（账号不存在）', '100.00元']],
  [2, 0, ['兑换会员', undefined, '成功']],
  [2, -1, ['兑换会员', '（处理中）', '']],
  [2, 3, ['兑换会员', '（账号不存在）', '失败']],
])('a record of type %d with status %d', (type, status, texts) => {
  const { title, note, value } = recordTexts({ ...record, type, status });
  expect([title, note, value]).toEqual(texts);
});

const MANY_DECIMALS = '提现金额最多两位小数';
const NO_AMOUNT = '请输入正确的提现金额';

// The balance of 250905 ends in half a hundredth of a yuan, which can't be withdrawn: the message
// cuts the remainder of 5 and offers 250.9.
test.each([
  ['', undefined],
  ['99', '最低提现100元'],
  ['99.99', '最低提现100元'],
  ['100', undefined],
  ['100.50', undefined],
  ['120.', undefined],
  ['250.9', undefined],
  ['250.91', '最多可提现250.9元'],
  ['251', '最多可提现250.9元'],
  ['120.505', MANY_DECIMALS],
  ['-120', NO_AMOUNT],
  ['0120', NO_AMOUNT],
  ['1e2', NO_AMOUNT],
  ['NaN', NO_AMOUNT],
])('of 250.905 yuan, %s can be taken out: %s', (yuan, fault) => {
  expect(amountFault(yuan, { balance: 250_905, cash_limit: 100_000 })).toBe(fault);
});

// With a limit of 0 the smallest amount, 10 thousandths, takes its place, so 0 is still refused.
test('a limit below one yuan counts in full, and nothing is never taken out', () => {
  expect(amountFault('0.4', { balance: 9000, cash_limit: 500 })).toBe('最低提现0.5元');
  expect(amountFault('0.7', { balance: 9000, cash_limit: 500 })).toBeUndefined();
  expect(amountFault('0', { balance: 9000, cash_limit: 0 })).toBe('最低提现0.01元');
});
