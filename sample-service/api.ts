/*
 * Answers the paths under `/api/` with the replies that the files in features/ export. `read`
 * collects fields and uploads and records the request, `carryOut` checks it, finds the account and
 * runs the reply, and `answer` lets a trouble replace or change the outcome. What is thrown in
 * `carryOut` becomes an answer with an error code and null data. `replies` is shared by all
 * requests: filled at the start, emptied when a file changes during development, and filled again
 * by the next request.
 */
import { readdirSync, watch } from 'node:fs';
import { join } from 'node:path';

import multipart from '@fastify/multipart';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { LOGIN_PATH } from '@/core/visitorPaths';

import { type Account, byToken, visitor } from './accounts';
import { browserOf } from './browsers';
import { checkCommon, checkOwn, ownFields } from './checks';
import {
  Call,
  Code,
  Fault,
  Refusal,
  type Replies,
  type Reply,
  Stream,
  type Upload,
  WithExt,
} from './frame';
import { complain, type Entry, record } from './journal';
import { spoil, troubleOf } from './troubles';

const FEATURES = join(__dirname, 'features');
const CONTENT = join(__dirname, 'content');

/** Undefined while files have changed that nobody has asked for since. */
let replies: Replies | undefined;

/** Every file in features/ adds the paths that it exports. */
function loadFeatures(): Replies {
  const features = readdirSync(FEATURES).map(
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- the names are not known before
    (file) => require(join(FEATURES, file)) as { replies: Replies },
  );
  // If two files export the same path, the one read later wins.
  return Object.assign({}, ...features.map((feature) => feature.replies));
}

/** A reply that is written or changed counts from the next request on; what it had remembered is lost. */
function followChanges(server: FastifyInstance) {
  // With its cache entry gone, a file runs anew when it is next required. Modules outside both
  // folders stay loaded, so accounts.ts keeps its accounts.
  const forget = () => {
    for (const file of Object.keys(require.cache))
      if (file.startsWith(FEATURES) || file.startsWith(CONTENT)) delete require.cache[file];
    replies = undefined;
  };
  const watchers = [FEATURES, CONTENT].map((folder) => watch(folder, forget));
  server.addHook('onClose', async () => watchers.forEach((watcher) => watcher.close()));
}

export async function serveApi(server: FastifyInstance, isDev = false) {
  // Loading here makes a feature file that throws stop the start, not the first request.
  replies = loadFeatures();
  if (isDev) followChanges(server);
  // A scope of its own: the changed body parsers don't reach the server's other routes.
  await server.register(async (api) => {
    await api.register(multipart, { limits: { fileSize: 20_000_000, fieldSize: 1_000_000 } });
    // Another kind of body is the client's fault, which is answered like the others.
    api.removeContentTypeParser(['application/json', 'text/plain']);
    // Accepts the body as plain text, so that the request gets as far as `carryOut`, which refuses
    // a POST that isn't a form.
    api.addContentTypeParser('*', { parseAs: 'string' }, (_, body, done) => done(null, body));
    api.all('/api/*', answer);
  });
}

/**
 * Marks a path that is read by GET, in the keys of `replies` as well as in `LOGIN_PATH`.
 */
const GET_MARK = '?methodGet=get';

type Asked = {
  entry: Entry;
  origin: string;
  isForm: boolean;
  fields: Map<string, string>;
  uploads: Map<string, Upload[]>;
};

type Answer = {
  result: { error: number; msg: string };
  data?: unknown;
  ext?: Record<string, unknown>;
};

async function answer(request: FastifyRequest, reply: FastifyReply) {
  const asked = await read(request);
  const { entry } = asked;
  const trouble = troubleOf(entry);
  // A trouble with a code answers in place of the reply, which then doesn't run: nothing is bought
  // or stored. Any other trouble comes after the work is done.
  const body = trouble?.code
    ? refuse(entry, new Refusal(trouble.msg ?? '', trouble.code))
    : await carryOut(asked);
  if (!(body instanceof Stream)) entry.error = body.result.error;
  const isDoneSubmission = asked.fields.has('req_id') && entry.error === 0;
  // When `spoil` has dealt with the reply, returning `reply` keeps Fastify from sending a body of
  // ours.
  if (trouble && (await spoil(reply, trouble, isDoneSubmission))) return reply;
  if (body instanceof Stream) return reply.type(body.type).send(body.body);
  // Replaces single fields at the top level: `{a: 1, b: 2}` with `{b: 3}` gives `{a: 1, b: 3}`.
  // `allData` replaces everything, and may be null, hence the comparison with undefined.
  if (trouble?.data) body.data = { ...(body.data as object), ...trouble.data };
  if (trouble?.allData !== undefined) body.data = trouble.allData;
  return body;
}

async function carryOut({
  entry,
  origin,
  isForm,
  fields,
  uploads,
}: Asked): Promise<Answer | Stream> {
  try {
    const reply = findReply(entry);
    if (entry.method === 'POST' && !isForm) throw new Fault('must be a multipart form');
    checkCommon(fields);
    const own = ownFields(fields);
    checkOwn(entry.path, own);
    const account = whoAsks(entry, fields.get('us')!);
    const submission = own.get('req_id');
    // Belongs to the frame of the request, so the reply doesn't get to see it among its own
    // fields.
    own.delete('req_id');
    if (submission !== undefined) checkSubmission(account, submission);
    const call = new Call(account, origin, own, uploads);
    const data = await reply(call);
    // Noted only after the reply has succeeded, so a refused submission can be sent again under
    // the same id.
    if (submission) account.submitted.add(submission);
    // Has to wait for the reply, which reads the fields as it runs. The complaint doesn't change
    // the answer.
    if (call.unread().length) complain(entry, `no use for ${call.unread().join(', ')}`);
    if (data instanceof Stream) return data;
    const result = { error: 0, msg: '' };
    // A reply that returns nothing still gives `{}`; null data is left to refusals.
    return data instanceof WithExt ? { result, ...data } : { result, data: data ?? {} };
  } catch (error) {
    // A refusal's message is meant for the user. Other errors are logged here and reach the client
    // only as a general message.
    if (error instanceof Refusal) return refuse(entry, error);
    console.error(`The sample service failed at ${entry.path}:`, error);
    return refuse(entry, new Refusal('服务器开小差了'));
  }
}

function refuse(entry: Entry, refusal: Refusal): Answer {
  if (refusal instanceof Fault) complain(entry, refusal.complaint);
  return { result: { error: refusal.code, msg: refusal.message }, data: null };
}

function findReply({ method, path }: Entry): Reply {
  // Runs inside the `try` of `carryOut`: a changed file that fails to load gives an error answer,
  // and the next request tries again.
  replies ??= loadFeatures();
  // For GET `/a`, `asked` is `/a?methodGet=get` and `other` is `/a`; for POST it is the reverse.
  // `other` never answers, it only tells a wrong method from an unknown path.
  const [asked, other] = method === 'GET' ? [path + GET_MARK, path] : [path, path + GET_MARK];
  const reply = replies[asked];
  if (reply) return reply;
  if (other in replies)
    throw new Fault(method === 'GET' ? 'must be posted' : 'must be read by GET');
  throw new Fault(
    'no reply yet: add one to a file in sample-service/features/',
    Code.unknownPath,
    `示例服务还没有准备 ${path}`,
  );
}

/** Paths that need no token, besides those that the client opens to visitors by name. */
const alwaysOpen = new Set([
  // A player fetches these by their address alone.
  '/newres/downloadm3u8',
  '/res/livem3u8',
  '/res/columnm3u8',
  // A WeChat account that still needs its phone number has no token yet.
  '/account/bind',
]);

function whoAsks({ method, path }: Entry, token: string): Account {
  // A token is checked even where none is needed, so an expired one is refused on open paths too.
  if (token) return byToken(token);
  const name = method === 'GET' ? path + GET_MARK : path;
  if (!LOGIN_PATH.includes(name) && !alwaysOpen.has(path))
    throw new Fault('visitors may not ask for this', Code.badToken, '无效Token，请重新登录');
  return visitor();
}

/** A submission is carried out once, however often it arrives. */
function checkSubmission(account: Account, id: string) {
  if (!/^[0-9a-f]{32}$/.test(id)) throw new Fault(`req_id is "${id}"`);
  if (account.submitted.has(id)) throw new Refusal('请求重复', Code.repeated);
}

async function read(request: FastifyRequest): Promise<Asked> {
  const isForm = request.isMultipart();
  const fields = new Map<string, string>();
  const uploads = new Map<string, Upload[]>();
  if (isForm) {
    for await (const part of request.parts()) {
      if (part.type === 'file') {
        const upload = { name: part.filename, type: part.mimetype, bytes: await part.toBuffer() };
        // Files under one name are all kept, in order; of a text field sent twice, the last value
        // counts.
        uploads.set(part.fieldname, [...(uploads.get(part.fieldname) ?? []), upload]);
      }
      // A browser's form turns every line break into CR LF, after the client has signed the text.
      else fields.set(part.fieldname, String(part.value).replaceAll('\r\n', '\n'));
    }
  } else {
    for (const [name, value] of Object.entries(request.query as Record<string, string>))
      fields.set(name, String(value));
  }
  // Recorded before any check, so refused requests are in the journal too. The phone number is the
  // first 11 digits of the token, whether or not the token is valid.
  const entry = record({
    method: request.method,
    path: `/${(request.params as { '*': string })['*']}`,
    params: Object.fromEntries(fields),
    phone: /^\d{11}/.exec(fields.get('us') ?? '')?.[0] ?? '',
    cuid: fields.get('cuid') ?? '',
    browser: browserOf(request),
  });
  return { entry, origin: `${request.protocol}://${request.host}`, isForm, fields, uploads };
}
