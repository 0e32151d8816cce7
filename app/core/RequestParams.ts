import { isIOS } from '@/platform/system';

import { md5 } from './cipher';
import { Device } from './Device';
import { Loc } from './stores/Loc';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';
import { Msg } from './stores/Msg';
import { PushToken } from './stores/PushToken';
import { UploadFile } from './UploadFile';

/** Parameters as they travel: texts and files, in the order in which they are sent. */
export type SentParams = Record<string, string | UploadFile | UploadFile[]>;

/** The token that a request made now carries; empty for visitors. */
export const currentToken = (): string =>
  LoginState.getVisitorState() ? '' : LoginToken.getToken();

/** A copy in which everything but texts and files has become its JSON text. Missing values are left out. */
export function toSent(params: object): SentParams {
  const sent: SentParams = {};
  for (const [name, value] of Object.entries(params)) {
    const isReady = typeof value === 'string' || UploadFile.isUploadFile(value);
    const travelling = isReady ? value : JSON.stringify(value ?? undefined);
    if (travelling !== undefined) sent[name] = travelling;
  }
  return sent;
}

/** The last 5 digits of the MD5 over all names and values, in the order of the names; files don't count. */
export function signatureOf(params: SentParams): string {
  const signed = Object.keys(params).filter((name) => !UploadFile.isUploadFile(params[name]));
  const text = signed.sort().map((name) => name + params[name]);
  return text.length ? md5(text.join('')).slice(-5) : '';
}

function sign(params: SentParams): SentParams {
  const { s: _s, mmid: _mmid, ...signed } = params;
  return { ...signed, s: signatureOf(signed) };
}

/** The parameters with what every request tells the service, signed. The given record stays as it is. */
export function addPhoneInfo(params: object, us = currentToken()): SentParams {
  const signed = sign({
    ...toSent(params),
    lon: Loc.getLon().slice(0, 10),
    lat: Loc.getLat().slice(0, 9),
    pt: PushToken.getToken(),
    us,
    m: '1',
    brand: Device.getBrand(),
    mn: Device.getModelName(),
    os: isIOS ? '1' : '2',
    osv: Device.getOSVersion(),
    cuid: PushToken.getCuid(),
    sr: `${Device.getScreenWidth()}*${Device.getScreenHeight()}`,
    ts: String(Date.now()),
    av: Device.getReadableVersion(),
  });
  return { ...signed, mmid: String(Msg.maxId) };
}

/** The parameters with the user's token alone, signed: for addresses of recorded answers. */
export const addPhone = (params: object): SentParams =>
  sign({ ...toSent(params), us: currentToken() });
