import { createHash } from 'node:crypto';

import { MembershipLevel } from '@/core/types';

import { Code, Refusal } from './frame';

const { none, camp, course } = MembershipLevel;
const DAY = 86_400;
const now = () => Math.floor(Date.now() / 1000);

/** Who an account belonged to when it was created; what its user does later is in the bank and the history. */
type Kind = {
  who: string;
  /** The membership that was bought before today. */
  vip: MembershipLevel;
  /** Days since the account was registered. */
  days: number;
  /** Days until the membership ends, when the service reminds of it. */
  endsIn?: number;
  /** Days until the coupon that Home announces expires. */
  couponEndsIn?: number;
  campaign?: true;
  referral?: true;
  /** The first sign-in: the guide follows, and a coupon and a course are granted. */
  fresh?: true;
  banned?: true;
  /** In a professional training: 1 instructor, 2 counsellor, 3 trainer. */
  training?: 1 | 2 | 3;
};

/**
 * Who a phone number belongs to, by its first three digits. Any other number is a parent who joined
 * a month ago, so every journey can take a number of its own.
 */
export const KINDS: Record<string, Kind> = {
  '100': { who: 'joined three days ago', vip: none, days: 3 },
  '101': { who: 'camp member', vip: camp, days: 400 },
  '102': { who: 'course member', vip: course, days: 120 },
  '103': { who: 'has a coupon that expires in three days', vip: none, days: 60, couponEndsIn: 3 },
  '104': { who: 'has just got a coupon', vip: none, days: 60, couponEndsIn: 20 },
  '105': { who: 'camp member for two more days', vip: camp, days: 364, endsIn: 2 },
  '106': { who: 'sees a campaign on Home', vip: none, days: 60, campaign: true },
  '107': { who: 'camp member who recommends the service', vip: camp, days: 200, referral: true },
  '108': {
    who: 'signs in for the first time: guide, coupon and course',
    vip: none,
    days: 0,
    fresh: true,
  },
  '109': { who: 'is locked out', vip: none, days: 60, banned: true },
  '111': { who: 'is trained as an instructor', vip: camp, days: 300, training: 1 },
  '112': { who: 'is trained as a counsellor', vip: camp, days: 300, training: 2 },
  '113': { who: 'is trained as a trainer', vip: camp, days: 300, training: 3 },
};
const ordinary: Kind = { who: 'joined a month ago', vip: none, days: 30 };

export type Account = {
  /** Empty for a visitor. */
  phone: string;
  id: number;
  nick: string;
  /** The path of the picture that the user has chosen; empty for none. */
  avatar: string;
  readonly kind: Kind;
  /** When the current sign-in was made; older tokens belong to another device. */
  signedInAt: number;
  /** Tokens made up to this time were signed out. */
  signedOutAt: number;
  /** Submissions that were carried out, by their `req_id`. */
  submitted: Set<string>;
};

const accounts = new Map<string, Account>();

function create(phone: string): Account {
  return {
    phone,
    id: phone ? 100_000 + (Number(phone.slice(1)) % 900_000) : 0,
    nick: phone && `家长${phone.slice(-4)}`,
    avatar: '',
    kind: KINDS[phone.slice(0, 3)] ?? ordinary,
    signedInAt: 0,
    signedOutAt: 0,
    submitted: new Set(),
  };
}

export const visitor = () => create('');

export function accountOf(phone: string): Account {
  const account = accounts.get(phone) ?? create(phone);
  accounts.set(phone, account);
  return account;
}

/** Forgets everything a phone number did; its tokens stay good. */
export const forget = (phone: string) => accounts.delete(phone);

/** Ends an account and its tokens. Whoever signs in with its number next is new. */
export function cancel({ phone }: Account) {
  accounts.set(phone, { ...create(phone), kind: KINDS['108']!, signedOutAt: Date.now() });
}

/**
 * Something a feature remembers for each account, made when first asked for:
 * `const notes = perAccount(() => [] as Note[])`, then `notes(call.account)`.
 */
export function perAccount<T>(start: (account: Account) => T): (account: Account) => T {
  const kept = new WeakMap<Account, { value: T }>();
  return (account) => {
    const found = kept.get(account) ?? { value: start(account) };
    kept.set(account, found);
    return found.value;
  };
}

// Tokens name their phone number and time, so that a signed-in client stays signed in when the
// service starts anew.
const seal = (text: string) =>
  createHash('sha256').update(`sample-service ${text}`).digest('hex').slice(0, 16);

export function signIn(phone: string): { account: Account; token: string; webToken: string } {
  const account = accountOf(phone);
  account.signedInAt = Math.max(Date.now(), account.signedInAt + 1);
  const text = `${phone}-${account.signedInAt}`;
  return { account, token: `${text}-${seal(text)}`, webToken: webTokenOf(account) };
}

/** The account that a sign-in token belongs to. */
export function byToken(token: string): Account {
  const [, text, phone, time, mark] = /^((\d{11})-(\d{13}))-(\w{16})$/.exec(token) ?? [];
  if (!text || mark !== seal(text)) throw new Refusal('无效Token，请重新登录', Code.badToken);
  const account = accountOf(phone!);
  const madeAt = Number(time);
  if (account.kind.banned) throw new Refusal('账号被举报发布不良信息，已被限制登录', Code.banned);
  if (madeAt <= account.signedOutAt) throw new Refusal('无效Token，请重新登录', Code.badToken);
  if (madeAt < account.signedInAt)
    throw new Refusal('检测到在另一台设备登录过，请重新登录', Code.signedInElsewhere);
  account.signedInAt = madeAt;
  return account;
}

/** The token that the service's web pages know an account by. */
export const webTokenOf = ({ phone }: Account) => (phone ? `w${phone}-${seal(`w${phone}`)}` : '');

export function byWebToken(token: string): Account | undefined {
  const phone = /^w(\d{11})-/.exec(token)?.[1];
  const account = phone ? accountOf(phone) : undefined;
  return account && webTokenOf(account) === token ? account : undefined;
}

export const inDays = (days: number) => now() + Math.floor(days * DAY);

/** The days that an account has seen, the first one included. */
export const dayOf = ({ kind }: Account) => kind.days + 1;
