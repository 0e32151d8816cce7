import { formValue } from './formValue';
import { addQuery } from './webAddress';

/** A file part of a form. */
export type FilePart = { uri: string; name: string; type: string };
/** One part of a multipart form; several parts may share a name. */
export type FormPart = { name: string; value: string | FilePart };

export type HttpRequest = {
  method: 'GET' | 'POST';
  url: string;
  headers?: Record<string, string>;
  /** GET: name and value pairs in the order in which they are sent. */
  query?: [name: string, value: string][];
  /** POST: the parts of a multipart form in the order in which they are sent. */
  parts?: FormPart[];
  /** Milliseconds. */
  timeout: number;
  /** Ends the request early, when nobody waits for its reply any more. */
  signal?: AbortSignal;
};

export type HttpReply = { status: number; body: string };

/** The reply did not come in time; every other failure is an ordinary Error. */
export class TimeoutError extends Error {}

/** Fails with a TimeoutError when the answer takes longer than so many milliseconds. */
export async function inTime<T>(answer: Promise<T>, timeout: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new TimeoutError(`No reply within ${timeout} ms`)), timeout);
  });
  try {
    return await Promise.race([answer, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

/** Sends one request. Resolves with any status; fails only when there is no reply. */
export async function send(request: HttpRequest): Promise<HttpReply> {
  const abort = new AbortController();
  request.signal?.addEventListener('abort', () => abort.abort());
  try {
    return await inTime(exchange(request, abort.signal), request.timeout);
  } catch (failure) {
    abort.abort();
    throw failure;
  }
}

async function exchange(request: HttpRequest, signal: AbortSignal): Promise<HttpReply> {
  const { method, url, query = [], parts, headers } = request;
  const body = parts && (await formOf(parts));
  const response = await fetch(withQuery(url, query), {
    method,
    headers: body ? withoutContentType(headers) : headers,
    body,
    signal,
  });
  return { status: response.status, body: await response.text() };
}

function withQuery(url: string, query: [string, string][]): string {
  const pairs = query.map((pair) => pair.map(encodeURIComponent).join('='));
  return pairs.length ? addQuery(url, pairs.join('&')) : url;
}

async function formOf(parts: FormPart[]): Promise<FormData> {
  const form = new FormData();
  for (const { name, value } of parts) {
    if (typeof value === 'string') form.append(name, value);
    else form.append(name, await formValue(value));
  }
  return form;
}

/** A form's content type names its boundary, which only the system knows when it sends the form. */
const withoutContentType = (headers: Record<string, string> = {}) =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'content-type'),
  );
