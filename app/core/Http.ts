import { send, TimeoutError, type FormPart } from '@/platform/http';

import { isOwnAddress, SERVER_HOST, SERVER_REQUEST_TIMEOUT_MILLS } from './AppConfig';
import { Event } from './Event';
import { resetTo } from './navigation';
import { RedDot } from './RedDot';
import { addPhoneInfo, asSent, currentUserToken, type SentParams } from './RequestParams';
import { LoginToken } from './stores/LoginToken';
import { NewCoupon } from './stores/NewCoupon';
import type { CouponRecord, Params, ResponseEnvelope } from './types';
import { UploadFile } from './UploadFile';

/** A request that can be sent again: every attempt carries the token of the moment it was made. */
export type ApiCall = {
  path: string;
  /** Marks a submission; see Base. */
  reqID?: string;
  send<T = unknown>(): Promise<ResponseEnvelope<T>>;
};

const failure = (error: number, msg: string): ResponseEnvelope => ({ result: { error, msg } });
const NO_CONNECTION = () => failure(-1000, '无法连接到服务器，请稍后再试');
const TOO_LATE = () => failure(-1001, '服务请求超时');
const SILENT = -999;
const TOO_OFTEN = 1003;

const signOutTexts: Record<number, string> = {
  1050: '检测到在另一台设备登录过，请重新登录',
  1042: '账号被举报发布不良信息，已被限制登录',
  1023: '无效Token，请重新登录',
};

const toast = (msg: string | undefined) =>
  msg && Event.trigger(Event.SHOW_APP_TOAST, { msg, time: 2 });

/** The one place where the client speaks to the API server. */
export class Http {
  /** A failed connection fails the promise, so that it can be tried again; an upload's doesn't. */
  static request<T>(path: string, params: Params = {}, timeout?: number, isUpload = false) {
    return this.prepare(path, params, timeout, isUpload).send<T>();
  }

  static prepare(
    path: string,
    params: object = {},
    timeout: number | string = SERVER_REQUEST_TIMEOUT_MILLS,
    isUpload = false,
  ): ApiCall {
    const url = path.startsWith('http') ? path : SERVER_HOST + path;
    const us = currentUserToken();
    const isOwn = isOwnAddress(url);
    const { req_id: reqID } = params as { req_id?: string };
    return {
      path,
      reqID,
      async send<T>() {
        const sent = isOwn ? addPhoneInfo(params, us) : asSent(params);
        const reply = await exchange(url, sent, parseInt(String(timeout), 10));
        return takeReply(reply, us, isUpload) as ResponseEnvelope<T>;
      },
    };
  }

  /** An address with parameters as its query: for streams, which players load by themselves. */
  static buildGetUrl(url: string, params: Params = {}, withPhoneInfo = true): string {
    const sent = withPhoneInfo && isOwnAddress(url) ? addPhoneInfo(params) : asSent(params);
    const query = textsOf(sent).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    return query.length ? url + (url.includes('?') ? '&' : '?') + query.join('&') : url;
  }
}

async function exchange(url: string, sent: SentParams, timeout: number): Promise<ResponseEnvelope> {
  const isGet = url.includes('methodGet=');
  try {
    const { status, body } = await send({
      timeout: timeout || SERVER_REQUEST_TIMEOUT_MILLS,
      ...(isGet
        ? { method: 'GET', url: url.slice(0, url.lastIndexOf('?methodGet')), query: textsOf(sent) }
        : {
            method: 'POST',
            url,
            headers: { 'content-type': 'multipart/form-data' },
            parts: Object.entries(sent).flatMap(partsOf),
          }),
    });
    return status >= 200 && status < 300 ? JSON.parse(body) : NO_CONNECTION();
  } catch (error) {
    return error instanceof TimeoutError ? TOO_LATE() : NO_CONNECTION();
  }
}

const textsOf = (sent: SentParams): [string, string][] =>
  Object.entries(sent).map(([name, value]) => [name, String(value)]);

const partsOf = ([name, value]: [string, SentParams[string]]): FormPart[] =>
  UploadFile.isUploadFile(value)
    ? [value].flat().map(({ uri, name: fileName, type }) => ({
        name,
        value: { uri, name: fileName, type },
      }))
    : [{ name, value: String(value) }];

/** What every reply gets, whichever screen asked. */
function takeReply(reply: ResponseEnvelope, us: string, isUpload: boolean): ResponseEnvelope {
  const { result, ext } = reply ?? {};
  if (!result) return reply;
  const { error } = result;
  const signOutText = signOutTexts[error];
  if (signOutText) {
    // A late reply to a request of an earlier sign-in must not end the present one.
    if (us === currentUserToken()) signOut(signOutText);
  } else if ((error === -1000 || error === -1001) && !isUpload) {
    throw reply;
  } else if (error !== 0 && error !== SILENT) {
    toast(result.msg);
  }
  if (error === TOO_OFTEN) result.msg = '请求过于频繁，请稍后重试';
  if (ext?.red_spot) RedDot.changeTabsState(ext.red_spot);
  if (ext?.coupon) announceCoupon(ext.coupon);
  return reply;
}

function signOut(text: string) {
  toast(text);
  LoginToken.updateToken('');
  LoginToken.updateWebUS('');
  RedDot.redDot = {};
  setTimeout(() => resetTo('AccountLogin'), 1);
}

/** Records a coupon that the user was just given, and tells of it once. */
function announceCoupon(coupon: CouponRecord) {
  const announced = NewCoupon.get('id');
  if (announced.split(',').includes(String(coupon.id))) return;
  NewCoupon.record('coupon', coupon);
  NewCoupon.record('id', `${announced}${coupon.id},`);
  if (coupon.deduction_price) Event.trigger(Event.NEWCOUPON);
}
