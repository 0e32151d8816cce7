import type { BluePayRecord } from '@/page/referral/payout/records';
import type { BlueIncomeRecord } from '@/page/referral/records';

import { type Account, inDays, perAccount } from './accounts';

/** What a friend bought; avatars belong to whoever asks. */
type Income = Omit<BlueIncomeRecord, 'avatar'>;

type Earnings = {
  /** In thousandths of a yuan, as all amounts. */
  balance: number;
  total: number;
  /** What it came from, latest first. */
  incomes: Income[];
  /** What was taken out of it, latest first. */
  payouts: BluePayRecord[];
};

const payout = (
  id: number,
  days: number,
  amount: number,
  more: Partial<BluePayRecord> = {},
): BluePayRecord => ({ id, type: 1, status: 0, amount, time_check: inDays(-days), ...more });

const income = (
  id: number,
  days: number,
  type: number,
  buy_amount: number,
  share: number,
): Income => ({
  id,
  type,
  buy_amount,
  income: buy_amount * share,
  create_time: inDays(-days),
  buy_phone: `13${id}0013${1000 + id * 823}`,
});

/** What a user earned by inviting friends: shown, taken out and exchanged. Nothing is older than the account. */
export const earningsOf = perAccount(({ kind }): Earnings => {
  const joined = inDays(-kind.days);
  const incomes = [
    income(5, 28, 2, 999_600, 0.25),
    income(4, 40, 1, 1_980_000, 0.25),
    income(3, 75, 3, 365_000, 0.2),
    income(2, 104, 1, 1_980_000, 0.2),
    income(1, 131, 3, 365_000, 0.2),
  ].filter(({ create_time }) => create_time > joined);
  const payouts = [
    payout(4, 3, 120_000, { status: 1, remark: '支付宝账号与姓名不一致' }),
    payout(3, 21, 135_000),
    payout(2, 68, 365_000),
    payout(1, 97, 100_000),
  ].filter(({ time_check }) => incomes.length && time_check > joined);
  const total = incomes.reduce((sum, one) => sum + one.income, 0);
  const paid = payouts.filter(({ status }) => status === 0);
  const balance = total - paid.reduce((sum, { amount }) => sum + amount, 0);
  return { balance, total, incomes, payouts };
});

/** What must have been earned for each level, in thousandths of a yuan, and the share that it gets. */
export const LEVELS = [
  { condition: 0, value: 0.2 },
  { condition: 500_000, value: 0.25 },
  { condition: 2_000_000, value: 0.3 },
];

export const levelOf = (account: Account) =>
  LEVELS.filter(({ condition }) => condition <= earningsOf(account).total).length;

/** Takes an amount out of the earnings and notes it. */
export function takeOut(earnings: Earnings, amount: number, more: Partial<BluePayRecord>) {
  earnings.balance -= amount;
  earnings.payouts.unshift(payout(earnings.payouts.length + 1, 0, amount, more));
}
