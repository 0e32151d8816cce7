import { Event } from './Event';
import { TOO_OFTEN } from './firstAnswer';
import { resetTo } from './navigation';
import { RedDot } from './RedDot';
import { currentToken } from './RequestParams';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';
import { NewCoupon } from './stores/NewCoupon';
import type { CouponRecord, ResponseEnvelope } from './types';

/** What the user is told when the server no longer accepts the sign-in. */
const SIGNED_OUT: Record<number, string | undefined> = {
  1050: '检测到在另一台设备登录过，请重新登录',
  1042: '账号被举报发布不良信息，已被限制登录',
  1023: '无效Token，请重新登录',
};
/** No connection, or no reply in time: nobody knows whether the service did what it was asked. */
export const isUnanswered = (error = 0) => error === -1000 || error === -1001;
/** The service has said no; that a change has failed is true of nothing else. */
export const isRefused = ({ result }: ResponseEnvelope) =>
  result?.error !== 0 && !isUnanswered(result?.error);
const SILENT = -999;
const INVALID_TOKEN = 1023;

export const failure = (error: number, msg: string): ResponseEnvelope => ({
  result: { error, msg },
});

/**
 * What every reply gets, whichever screen asked. `token` is the one that the request carried;
 * undefined when it went to an outsider.
 */
export function takeReply(
  reply: ResponseEnvelope,
  token: string | undefined,
  isUpload: boolean,
): ResponseEnvelope {
  const { result } = reply;
  if (!result) return reply;
  const signedOut = SIGNED_OUT[result.error];
  if (signedOut) {
    if (endsSignIn(result.error, token)) signOut(signedOut);
  } else if (isUnanswered(result.error) && !isUpload) {
    throw reply; // the caller tells of it
  } else if (result.error !== 0 && result.error !== SILENT) {
    toast(result.msg);
  }
  if (result.error === TOO_OFTEN) result.msg = '请求过于频繁，请稍后重试';
  try {
    if (reply.ext?.red_spot) RedDot.changeTabsState(reply.ext.red_spot);
    takeCoupon(reply);
  } catch {
    // Marks and coupons never cost the screen its reply.
  }
  return reply;
}

function endsSignIn(error: number, token: string | undefined): boolean {
  if (token !== currentToken()) return false; // a late reply to an earlier sign-in
  // Screens that close after a sign-out still report what was watched, without a token.
  const isSignedOut = !token && !LoginState.getVisitorState();
  return !(isSignedOut && error === INVALID_TOKEN);
}

function toast(msg: string | undefined) {
  if (msg) Event.trigger(Event.SHOW_APP_TOAST, { msg, time: 2 });
}

function signOut(reason: string) {
  toast(reason);
  LoginToken.updateToken('');
  LoginToken.updateWebUS('');
  RedDot.redDot = {};
  // The screen that asked gets its reply first.
  setTimeout(() => resetTo('AccountLogin'), 1);
}

/** Came with the last sign-in, when the stores were still another user's. */
let grantedAtSignIn: CouponRecord | undefined;

function takeCoupon({ data, ext }: ResponseEnvelope) {
  const isSignIn = !!(data as { login_token?: string } | undefined)?.login_token;
  if (isSignIn) grantedAtSignIn = ext?.coupon;
  else if (ext?.coupon) announce(ext.coupon);
}

/** The stores are those of the user who has signed in. */
export function announceGranted() {
  if (grantedAtSignIn) announce(grantedAtSignIn);
  grantedAtSignIn = undefined;
}

/** Tells the user of a new coupon, once. */
function announce(coupon: CouponRecord) {
  const ids = NewCoupon.get('id');
  if (ids.split(',').includes(String(coupon.id))) return;
  NewCoupon.record('coupon', coupon);
  NewCoupon.record('id', `${ids}${coupon.id},`);
  if (coupon.deduction_price) Event.trigger(Event.NEWCOUPON);
}
