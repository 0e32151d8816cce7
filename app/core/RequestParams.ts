import { isAndroid, isIOS } from '@/platform/system';

import { md5 } from './cipher';
import { Device } from './Device';
import { Loc } from './stores/Loc';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';
import { Msg } from './stores/Msg';
import { PushToken } from './stores/PushToken';
import type { Params } from './types';
import { UploadFile } from './UploadFile';

/** A parameter as it travels: a text, 0 or false, or files. */
export type SentValue = string | number | boolean | UploadFile | UploadFile[];
export type SentParams = Record<string, SentValue>;

/** The sign-in token that a request made now carries; visitors send none. */
export const currentUserToken = (): string =>
  LoginState.getVisitorState() ? '' : String(LoginToken.getToken());

/** Values as they travel; those that are missing are left out. */
export function asSent(params: object): SentParams {
  const sent: SentParams = {};
  for (const [name, value] of Object.entries(params) as [string, unknown][]) {
    if (value === undefined || value === null) continue;
    const staysAsItIs = !value || typeof value === 'string' || UploadFile.isUploadFile(value);
    sent[name] = staysAsItIs ? (value as SentValue) : JSON.stringify(value);
  }
  return sent;
}

/** The last 5 digits of the MD5 over all names and values; files are not signed. */
export function signatureOf(params: SentParams): string {
  const names = Object.keys(params).filter((name) => !UploadFile.isUploadFile(params[name]));
  if (!names.length) return '';
  return md5(
    names
      .sort()
      .map((name) => name + String(params[name]))
      .join(''),
  ).slice(-5);
}

/** The parameters with what every request carries, signed. */
export function addPhoneInfo(params: object, us = currentUserToken()): SentParams {
  const { s: _s, mmid: _mmid, ...own } = asSent(params);
  const signed: SentParams = {
    ...own,
    lon: Loc.getLon().slice(0, 10),
    lat: Loc.getLat().slice(0, 9),
    pt: PushToken.getToken(),
    us,
    m: 1,
    brand: Device.getBrand(),
    mn: Device.getModelName(),
    os: isAndroid ? 2 : isIOS ? 1 : 0,
    osv: Device.getOSVersion(),
    cuid: PushToken.getCuid(),
    sr: `${Device.getScreenWidth()}*${Device.getScreenHeight()}`,
    ts: String(Date.now()),
    av: Device.getReadableVersion(),
  };
  return { ...signed, s: signatureOf(signed), mmid: String(Msg.maxId) };
}

/** The parameters with the user's token alone, signed: for the addresses of answer recordings. */
export function addPhone(params: Params): SentParams {
  const { s: _s, mmid: _mmid, ...own } = asSent(params);
  const signed = { ...own, us: currentUserToken() };
  return { ...signed, s: signatureOf(signed) };
}
