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
  timeout: number;
};

export type HttpReply = { status: number; body: string };

/** The reply did not come in time; every other failure is an ordinary Error. */
export class TimeoutError extends Error {}

/** Sends one request. Resolves with any status; fails only when there is no reply. */
export declare function send(request: HttpRequest): Promise<HttpReply>;
