import type { BluePayRecord } from '@/page/referral/payout/records';

import { inDays, perAccount } from './accounts';

type Earnings = {
  /** In thousandths of a yuan, as all amounts. */
  balance: number;
  total: number;
  /** What was taken out of it, latest first. */
  payouts: BluePayRecord[];
};

const payout = (
  id: number,
  days: number,
  amount: number,
  more: Partial<BluePayRecord> = {},
): BluePayRecord => ({ id, type: 1, status: 0, amount, time_check: inDays(-days), ...more });

/** What a user earned by inviting friends: shown, taken out and exchanged. */
export const earningsOf = perAccount((): Earnings => ({
  balance: 686_900,
  total: 1_286_900,
  payouts: [
    payout(4, 3, 120_000, { status: 1, remark: '支付宝账号与姓名不一致' }),
    payout(3, 21, 135_000),
    payout(2, 68, 365_000, { type: 2 }),
    payout(1, 97, 100_000),
  ],
}));

/** Takes an amount out of the earnings and notes it. */
export function takeOut(earnings: Earnings, amount: number, more: Partial<BluePayRecord>) {
  earnings.balance -= amount;
  earnings.payouts.unshift(payout(earnings.payouts.length + 1, 0, amount, more));
}
