/*
 * Lets an account spend what it earned by referral, either on a year of membership or as a
 * withdrawal. Both ways compare the price or amount with the balance first and then call `takeOut`
 * on the same earnings. Amounts are in thousandths of a yuan, apart from the `cash` a client
 * sends. The target of a withdrawal is kept per account and filled in again by `/blue/payinfo`.
 */
import { SmsUseType } from '@/page/account/records';
import {
  ExchangeType,
  type BluePayInfo,
  type BluePayRecord,
  type BlueRights,
  type ExchangeOffer,
} from '@/page/referral/payout/records';

import { inDays, perAccount } from '../accounts';
import { Goods, grant } from '../bank';
import { MEMBERSHIPS } from '../content/memberships';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { earningsOf, takeOut } from '../referral';
import { spendCode } from './account';

/**
 * Equals 100 yuan. The same limit decides `tx_cash`, is shown as `cash_limit` and is enforced in
 * `/blue/pay`, so the three agree.
 */
const LEAST = 100_000;

/** The memberships that can be had for it. */
const OFFERS = { [ExchangeType.senior]: 1000, [ExchangeType.course]: 1001 } as const;

/** Where the last withdrawal went. */
const accountOf = perAccount(({ phone }) => ({ alipay_no: phone, alipay_name: '' }));

/** A year of membership and its price, which the user must be able to pay. */
function exchangeIn(call: Call) {
  const type = call.number('type') as ExchangeType;
  const id = OFFERS[type];
  // The cast above checks nothing at run time, so a type outside `OFFERS` shows up here as a
  // missing id.
  if (!id) throw new Fault(`there is no exchange of type ${type}`);
  const { name, price } = MEMBERSHIPS[id];
  // `/blue/exconfirm` and `/blue/exchange` both pass through here, so the balance is checked again
  // at the exchange itself and not just when the offer is shown.
  if (earningsOf(call.account).balance < price) throw new Refusal('权益值不足');
  return { id, name, price };
}

/** What becomes of what was earned by inviting friends. */
export const replies: Replies = {
  '/blue/rights': ({ account }): BlueRights => {
    const { balance, total } = earningsOf(account);
    // Both prices are compared with the current balance, not the total ever earned; a balance
    // equal to the price is enough.
    const [senior, course] = [MEMBERSHIPS[1000].price, MEMBERSHIPS[1001].price];
    return {
      income: total,
      value: balance,
      tx_cash: balance >= LEAST,
      vip_price: senior,
      ex_vip_year: balance >= senior,
      course_vip_price: course,
      ex_course_vip_year: balance >= course,
    };
  },

  '/blue/exconfirm': (call): ExchangeOffer => ({
    value: exchangeIn(call).price,
    a_time: inDays(0),
  }),

  '/blue/exchange': (call) => {
    // Throws if the balance is too low, before anything is taken or granted.
    const { id, name, price } = exchangeIn(call);
    takeOut(earningsOf(call.account), price, { type: 2 });
    grant(call.account, {
      ...{ goods_type: Goods.membership, goods_id: id, goods_name: name, goods_price: price },
    });
  },

  '/blue/payinfo': ({ account }): BluePayInfo => ({
    balance: earningsOf(account).balance,
    cash_limit: LEAST,
    phone: account.phone,
    ...accountOf(account),
  }),

  // The one place where the client names an amount in yuan, and a phone number in the clear.
  '/blue/pay': (call) => {
    const { account } = call;
    const earnings = earningsOf(account);
    const cash = call.text('cash');
    // Accepts "100" or "100.25" but not "", "-5" or "1e3", so `Number` below gives neither NaN nor
    // a negative amount.
    if (!/^\d+(\.\d{1,2})?$/.test(cash)) throw new Fault(`"${cash}" is no amount in yuan`);
    // "100.25" becomes 100250. Rounding removes the tiny errors of floating-point multiplication,
    // so whole units are compared and taken out.
    const amount = Math.round(Number(cash) * 1000);
    // Both ends are allowed: exactly `LEAST` and exactly the whole balance.
    if (amount < LEAST || amount > earnings.balance) throw new Refusal('提现金额不正确');
    const target = { alipay_no: call.text('alipay_no'), alipay_name: call.text('alipay_name') };
    if (call.text('phone') !== account.phone) throw new Refusal('手机号不正确');
    // Comes after the checks of amount and phone, so a request refused for those doesn't get as
    // far as the code. If this throws, the saved target and the earnings are still untouched.
    spendCode(call, account.phone, SmsUseType.withdraw);
    Object.assign(accountOf(account), target);
    takeOut(earnings, amount, { status: 2 });
  },

  '/blue/paylist': ({ account }): { list: BluePayRecord[] } => ({
    list: earningsOf(account).payouts,
  }),
};
