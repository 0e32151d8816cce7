import { randomUUID } from 'node:crypto';

import type { GiftCourseCard, ResponseEnvelope } from '@/core/types';
import type { LoginResult } from '@/page/account/records';

import { accountOf, inDays, signIn } from '../accounts';
import { Code, type Call, Refusal, type Replies, WithExt } from '../frame';
import { SMS_CODE } from '../settings';
import { courseEntry, courseOf } from './course';

/** The phone number of a form, which people may type with blanks. */
function phoneIn(call: Call): string {
  const phone = call.secret('phone').replace(/\s/g, '');
  call.optional('phone_nation');
  if (!/^1\d{10}$/.test(phone)) throw new Refusal('手机号格式不正确');
  return phone;
}

function checkCode(call: Call) {
  if (call.text('sms_code') !== SMS_CODE) throw new Refusal('验证码错误');
}

function welcome(call: Call, phone: string): WithExt {
  if (accountOf(phone).kind.banned)
    throw new Refusal('账号被举报发布不良信息，已被限制登录', Code.banned);
  const isFirst = accountOf(phone).signedInAt === 0;
  const { account, token, webToken } = signIn(phone);
  const fresh = account.kind.fresh && isFirst;
  const data: LoginResult = {
    user_id: account.id,
    login_token: token,
    wap_us: webToken,
    welcome: !!fresh,
  };
  return new WithExt(data, fresh ? firstGifts(call) : {});
}

function firstGifts(call: Call): NonNullable<ResponseEnvelope['ext']> {
  const { id, name, thumb, desc, time_desc, age_group_new } = courseEntry(call, courseOf(5));
  const course = { course_id: id, name, thumb, desc, time_desc, age_group_new } as GiftCourseCard;
  const coupon = {
    id: 9001,
    name: '新人优惠券',
    price: 50_000,
    deduction_price: 50_000,
    deduction_condition: 199_000,
    expire_at: inDays(30),
  };
  return { coupon, course };
}

/** WeChat accounts and the phone numbers that were bound to them. */
const bound = new Map<string, string>();

export const replies: Replies = {
  '/account/sendsmscode': (call) => {
    phoneIn(call);
    const use = call.number('use_type');
    if (![1, 2, 3, 4, 5, 6].includes(use)) throw new Refusal('验证码用途不正确');
  },

  '/account/login': (call) => {
    const type = call.number('login_type');
    if (type === 1) {
      const phone = phoneIn(call);
      checkCode(call);
      return welcome(call, phone);
    }
    if (type === 3) {
      const unionId = `union-${call.text('wx_code')}`;
      const phone = bound.get(unionId);
      if (phone) return welcome(call, phone);
      return { need_phone: true, union_id: unionId, m_open_id: `open-${randomUUID()}` };
    }
    throw new Refusal('暂不支持这种登录方式');
  },

  '/account/bind': (call) => {
    const phone = phoneIn(call);
    checkCode(call);
    call.text('m_open_id');
    bound.set(call.text('union_id'), phone);
    return welcome(call, phone);
  },

  '/account/logout': ({ account }) => {
    account.signedOutAt = account.signedInAt;
  },
};
