import { send, TimeoutError, type FormPart, type HttpRequest } from '@/platform/http';
import { addQuery } from '@/platform/webAddress';

import { isOwnAddress, SERVER_HOST, SERVER_REQUEST_TIMEOUT_MILLS } from './AppConfig';
import { firstAnswer, TOO_OFTEN } from './firstAnswer';
import { failure, takeReply } from './replies';
import { addPhoneInfo, currentToken, toSent, type SentParams } from './RequestParams';
import { isRecord } from './stores/StoredValue';
import type { ResponseEnvelope } from './types';

/** A request that keeps the parameters and the token with which it was made, however often it is tried. */
type ApiCall = {
  /** Fails when there is no connection or no reply in time, unless the request uploads files. */
  send<T = unknown>(tries?: number): Promise<ResponseEnvelope<T>>;
};

/** The one place where the client speaks to the API server. Screens ask through Base. */
export class Http {
  static request<T>(path: string, params?: object, timeout?: number, isUpload?: boolean) {
    return this.prepare(path, params, timeout, isUpload).send<T>();
  }

  static prepare(path: string, params: object = {}, timeout = 0, isUpload = false): ApiCall {
    const url = path.startsWith('http') ? path : SERVER_HOST + path;
    const own = toSent(params);
    // Outsiders are told neither who is signed in nor on what phone.
    const token = isOwnAddress(url) ? currentToken() : undefined;
    const message = () => messageOf(url, token === undefined ? own : addPhoneInfo(own, token));
    return {
      async send<T>(tries = 1) {
        const answer = await exchange(message, tries, Math.trunc(timeout));
        const reply = 'req_id' in own ? ofSubmission(answer) : answer;
        return takeReply(reply, token, isUpload) as ResponseEnvelope<T>;
      },
    };
  }

  /** An address with parameters as its query: for streams, which the players load by themselves. */
  static buildGetUrl(address: string, params: object = {}, withPhoneInfo = true): string {
    const sent = withPhoneInfo && isOwnAddress(address) ? addPhoneInfo(params) : toSent(params);
    const query = queryOf(sent).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    return addQuery(address, query.join('&'));
  }
}

/** The service knows a submission by its id: what it won't do again is done, though its answer was lost. */
const ofSubmission = (answer: ResponseEnvelope): ResponseEnvelope =>
  answer.result?.error === TOO_OFTEN ? { result: { error: 0, msg: '' } } : answer;

type Message = Omit<HttpRequest, 'timeout' | 'signal'>;

async function exchange(
  message: () => Message,
  tries: number,
  timeout: number,
): Promise<ResponseEnvelope> {
  const patience = timeout || SERVER_REQUEST_TIMEOUT_MILLS;
  const ask = async (signal: AbortSignal) => {
    const { status, body } = await send({ ...message(), signal, timeout: patience * tries });
    if (status < 200 || status > 299) throw new Error(`Status ${status}`);
    return readReply(body);
  };
  try {
    return await firstAnswer(ask, tries, patience);
  } catch (error) {
    return error instanceof TimeoutError
      ? failure(-1001, '服务请求超时')
      : failure(-1000, '无法连接到服务器，请稍后再试');
  }
}

const readReply = (body: string) => (withoutNulls(JSON.parse(body)) ?? {}) as ResponseEnvelope;

/** The service writes null for what is missing: lists come without it, and fields are undefined. */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  if (isRecord(value))
    for (const [name, entry] of Object.entries(value))
      Reflect.set(value, name, withoutNulls(entry));
  return value ?? undefined;
}

/** Paths that end in "?methodGet=get" are asked with GET and without that ending, all others with a form. */
function messageOf(url: string, sent: SentParams): Message {
  const marker = url.lastIndexOf('?methodGet=');
  return marker < 0
    ? { method: 'POST', url, parts: Object.entries(sent).flatMap(partsOf) }
    : { method: 'GET', url: url.slice(0, marker), query: queryOf(sent) };
}

const queryOf = (sent: SentParams) =>
  Object.entries(sent).map(([name, value]): [string, string] => [name, String(value)]);

/** A list of files becomes as many parts of the same name. */
function partsOf([name, value]: [string, SentParams[string]]): FormPart[] {
  if (typeof value === 'string') return [{ name, value }];
  return [value].flat().map((file) => ({ name, value: file }));
}
