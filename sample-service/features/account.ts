/*
 * Answers the calls for signing in and out, registering, passwords, text message codes and WeChat
 * bindings. Most handlers take the phone number from the form, check or spend a code, and then
 * change the account or sign it in through enter. Codes and bindings are kept in maps of this
 * module and passwords in perAccount, so the handlers depend on what earlier calls left there. A
 * code is spent before the change it permits, so a refusal after that point still uses it up.
 */
import { randomUUID } from 'node:crypto';

import type { GiftCourseCard, ResponseEnvelope } from '@/core/types';
import { SmsUseType, type AccountHomeInfo, type LoginResult } from '@/page/account/records';

import { type Account, accountOf, cancel, perAccount, signIn } from '../accounts';
import { giveCoupon, Goods, grant } from '../bank';
import { WELCOME_COURSE } from '../content/courses';
import { Code, type Call, Refusal, type Replies, WithExt } from '../frame';
import { PASSWORD, SMS_CODE } from '../settings';
import { courseEntry } from './course';

/** The phone number of a form, which people may type with blanks. */
function phoneIn(call: Call, typed = call.secret('phone')): string {
  // Blanks go before the check, which wants a 1 and ten more digits, 11 in all. A number with +86
  // in front is refused.
  const phone = typed.replace(/\s/g, '');
  // The value isn't used: the pattern below is the same for every nation.
  call.optional('phone_nation');
  if (!/^1\d{10}$/.test(phone)) throw new Refusal('手机号格式不正确');
  return phone;
}

/** What the latest code of a phone number was asked for; undefined once it is spent. */
const codes = new Map<string, SmsUseType | undefined>();

/**
 * Only the use is remembered, as the code itself is the constant SMS_CODE. A number has one entry,
 * so asking again replaces it: after a request for signing in and one for registering, only
 * registering works.
 */
function sendCode(call: Call) {
  const phone = phoneIn(call);
  const use = call.number('use_type') as SmsUseType;
  if (!Object.values(SmsUseType).includes(use)) throw new Refusal('验证码用途不正确');
  codes.set(phone, use);
}

/** Who never asks for a code may use it as often as they like: journeys needn't wait for it. */
function checkCode(call: Call, phone: string, use: SmsUseType) {
  if (call.text('sms_code') !== SMS_CODE) throw new Refusal('验证码错误');
  // A number can be in three states: no entry passes, an entry with a use passes for that use
  // only, and an entry of undefined is spent and fails for every use. This is why has is asked and
  // not just get.
  if (codes.has(phone) && codes.get(phone) !== use) throw new Refusal('验证码已失效，请重新获取');
}

/**
 * Marks the code as spent only where one was asked for. Setting undefined without an entry would
 * shut out the numbers that never ask.
 */
export function spendCode(call: Call, phone: string, use: SmsUseType) {
  checkCode(call, phone, use);
  if (codes.has(phone)) codes.set(phone, undefined);
}

/** Empty until the user has set one. */
const secrets = perAccount(({ kind }) => ({ password: kind.fresh ? '' : PASSWORD }));

/**
 * A kind that isn't fresh counts as registered from the start, a fresh one once signedInAt is
 * above 0.
 */
const isRegistered = ({ kind, signedInAt }: Account) => !kind.fresh || signedInAt > 0;

/**
 * All ways of signing in end here, so a banned account is stopped in one place, before signIn
 * makes its tokens.
 */
function enter(phone: string): LoginResult {
  if (accountOf(phone).kind.banned)
    throw new Refusal('账号被举报发布不良信息，已被限制登录', Code.banned);
  const { account, token, webToken } = signIn(phone);
  return { user_id: account.id, login_token: token, wap_us: webToken };
}

/** Signs in, and makes the account where there is none. */
function welcome(call: Call, phone: string): WithExt {
  const account = accountOf(phone);
  const isNew = !isRegistered(account);
  // isNew was taken before enter runs, so it tells how the account stood before this sign-in. The
  // arguments are worked out from left to right: if enter refuses a banned account, firstGifts
  // isn't reached and nothing is granted.
  return new WithExt({ ...enter(phone), welcome: isNew }, isNew ? firstGifts(call, account) : {});
}

/** What a new account gets; the client announces it. */
function firstGifts(call: Call, account: Account): NonNullable<ResponseEnvelope['ext']> {
  const { id, name, thumb, desc, time_desc, age_group_new } = courseEntry(call, WELCOME_COURSE);
  grant(account, { goods_type: Goods.course, goods_id: id, goods_name: name });
  return {
    coupon: giveCoupon(account, '新人优惠券', 50_000, 199_000, 30),
    course: { course_id: id, name, thumb, desc, time_desc, age_group_new } as GiftCourseCard,
  };
}

/** WeChat accounts and the phone numbers that were bound to them. */
const bound = new Map<string, string>();
/**
 * Depends on wx_code alone, so the same code finds the same binding again: abc becomes union-abc.
 */
const unionOf = (call: Call) => `union-${call.text('wx_code')}`;
/**
 * The map leads from WeChat to phone; this searches it the other way and gives undefined where
 * nothing is bound.
 */
const weChatOf = (phone: string) => [...bound].find(([, owner]) => owner === phone)?.[0];

/**
 * Keeps the bindings one to one. A missing entry falls back to the value it is compared with, so a
 * free side passes, and so does binding the same pair again. Both sides are checked before
 * anything is written.
 */
function bind(union: string, phone: string) {
  if ((bound.get(union) ?? phone) !== phone) throw new Refusal('该微信已绑定其他账号');
  if ((weChatOf(phone) ?? union) !== union) throw new Refusal('该手机号已绑定其他微信');
  bound.set(union, phone);
}

/**
 * The void drops the boolean of delete, so the handlers that return this answer with no data.
 */
const untie = ({ phone }: Account) => void bound.delete(weChatOf(phone) ?? '');

export const replies: Replies = {
  '/account/sendsmscode': sendCode,
  '/account/sendSmsCode': sendCode,

  '/account/checksmscode': (call) => {
    // Checks without spending, so the same code still works for the step that follows.
    checkCode(call, phoneIn(call), call.number('use_type') as SmsUseType);
  },

  '/account/login': (call) => {
    const type = call.number('login_type');
    if (type === 1) {
      const phone = phoneIn(call);
      spendCode(call, phone, SmsUseType.signIn);
      return welcome(call, phone);
    }
    if (type === 2) {
      const phone = phoneIn(call);
      const { password } = secrets(accountOf(phone));
      if (call.secret('pwd') !== password) throw new Refusal('手机号或密码错误');
      // Ends in enter and not in welcome, so this way gives neither the welcome flag nor gifts.
      return enter(phone);
    }
    if (type === 3) {
      const union = unionOf(call);
      const phone = bound.get(union);
      if (phone) return welcome(call, phone);
      // Nothing is stored yet. The client sends union_id back to /account/bind together with a
      // phone number, and only there the binding is made.
      return { need_phone: true, union_id: union, m_open_id: `open-${randomUUID()}` };
    }
    throw new Refusal('暂不支持这种登录方式');
  },

  '/account/bind': (call) => {
    const phone = phoneIn(call);
    call.text('m_open_id');
    spendCode(call, phone, SmsUseType.bindPhone);
    bind(call.text('union_id'), phone);
    return welcome(call, phone);
  },

  '/account/register': (call) => {
    // Passing the number keeps the default of phoneIn, which reads it with secret, from being
    // evaluated.
    const phone = phoneIn(call, call.text('phone'));
    const password = call.text('pwd');
    spendCode(call, phone, SmsUseType.register);
    if (isRegistered(accountOf(phone))) throw new Refusal('该手机号已注册，请直接登录');
    secrets(accountOf(phone)).password = password;
    return enter(phone);
  },

  '/account/resetpwd': (call) => {
    const phone = phoneIn(call);
    const password = call.secret('pwd');
    call.text('keep');
    spendCode(call, phone, SmsUseType.resetPassword);
    if (!isRegistered(accountOf(phone))) throw new Refusal('该手机号还没有注册');
    secrets(accountOf(phone)).password = password;
  },

  '/account/home': ({ account: { phone } }): AccountHomeInfo => ({
    phone,
    wx_bind: weChatOf(phone) !== undefined,
  }),

  '/account/retie': (call) => bind(unionOf(call), call.account.phone),

  '/account/untie': ({ account }) => untie(account),

  '/user/v1/user_cancel': (call) => {
    spendCode(call, call.account.phone, SmsUseType.cancelAccount);
    // Without this the binding would outlive the account, and signing in by WeChat would still
    // lead to its phone number.
    untie(call.account);
    cancel(call.account);
  },

  '/account/logout': ({ account }) => {
    // Ties the sign-out to the sign-in it ends, not to the clock.
    account.signedOutAt = account.signedInAt;
  },
};
