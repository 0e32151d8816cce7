import { Money } from '@/common/util/Money';

import type { BluePayInfo, BluePayRecord } from './records';

type RecordTexts = {
  title: string;
  /** How it stands with what isn't done. */
  note?: string;
  isProcessing: boolean;
  /** At the right end. */
  value: string;
};

/** No answer came, so it may be done or not. */
export const UNANSWERED = '结果确认中，请以兑换记录为准';

/** The screens that show a payout, or what is left after it. */
export const BALANCE_SCREENS = [
  'BlueSpiritHome',
  'PersonalHome',
  'ExchangeBenefits',
  'DepositRecord',
] as const;

const EXCHANGE = 2;
const PROCESSING = [-1, 2];

/** What a record says of itself. */
export function recordTexts({ type, status, amount, remark = '' }: BluePayRecord): RecordTexts {
  const isDone = status === 0;
  const isProcessing = PROCESSING.includes(status);
  const pick = <T>(done: T, processing: T, failed: T) =>
    isDone ? done : isProcessing ? processing : failed;
  const isExchange = type === EXCHANGE;
  return {
    title: isExchange ? '兑换会员' : pick('提现成功', '申请提现', '提现失败'),
    note: pick(undefined, '（处理中）', remark && `（${remark}）`),
    isProcessing,
    value: isExchange ? pick('成功', '', '失败') : `${Money.exact(amount)}元`,
  };
}

/** An amount in yuan as people write it; a point at its end may still be followed by something. */
const AMOUNT = /^(0|[1-9]\d*)(?:\.(\d*))?$/;
/** A hundredth of a yuan. */
const SMALLEST = 10;

/** Why an amount can't be taken out; undefined for one that can, and while there is none. */
export function amountFault(
  yuan: string,
  { balance, cash_limit }: Pick<BluePayInfo, 'balance' | 'cash_limit'>,
): string | undefined {
  if (!yuan) return undefined;
  const [isAmount, , decimals = ''] = AMOUNT.exec(yuan) ?? [];
  if (!isAmount) return '请输入正确的提现金额';
  if (decimals.length > 2) return '提现金额最多两位小数';
  const amount = Math.round(Number(yuan) * 1000);
  const least = Math.max(cash_limit || 0, SMALLEST);
  if (amount < least) return `最低提现${Money.plain(least)}元`;
  if (amount > balance) return `最多可提现${Money.plain(balance - (balance % SMALLEST))}元`;
  return undefined;
}
