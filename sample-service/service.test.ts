/** @jest-environment node */
import type { FastifyInstance } from 'fastify';

import { nestedFields } from '@/core/nestedFields';
import { MembershipLevel } from '@/core/types';

import { accountOf, inDays, KINDS, signIn, visitor } from './accounts';
import { Goods, grant, vipOf } from './bank';
import { checkOwn, signatureOf } from './checks';
import { Call, Code } from './frame';
import { createServer } from './server';
import { encipher, SMS_CODE } from './settings';

/**
 * One server lives through the whole file, and so does what accounts have done. Tests that change
 * an account therefore use phone numbers of their own.
 */
let server: FastifyInstance;
/**
 * Texts given to console.warn during the current test, one entry a call.
 */
let complaints: string[];

beforeAll(async () => {
  server = await createServer();
});
// Emptied before each test so that a count of complaints belongs to that test alone.
beforeEach(() => {
  complaints = [];
  jest.spyOn(console, 'warn').mockImplementation((text: string) => void complaints.push(text));
});
afterAll(() => server.close());

type Fields = Record<string, string | undefined>;

/**
 * The parameters that go with each request; an empty `us` makes the sender a visitor.
 */
const common = (us: string): Fields => ({
  lon: '',
  lat: '',
  pt: '',
  us,
  m: '1',
  brand: '',
  mn: '',
  os: '2',
  osv: '',
  cuid: '',
  sr: '390*844',
  ts: String(Date.now()),
  av: '2.0.2.187',
});

/**
 * Drops undefined values, which lets `spoilt` remove a field, as `{ cuid: undefined }` does.
 */
const present = (fields: Fields) =>
  new Map(Object.entries(fields).filter((pair): pair is [string, string] => pair[1] !== undefined));

/** A request as the client makes it; `spoilt` changes it after it was signed. */
async function ask(
  path: string,
  own: Fields = {},
  { us = '', spoilt = {} as Fields, cookie = '' } = {},
) {
  // Signing comes before `s`, `mmid` and `spoilt` are added. A field changed by `spoilt` therefore
  // no longer fits the signature, while wrong fields in `own` are signed properly and fail for
  // their own reason.
  const signed = present({ ...own, ...common(us) });
  const fields = present({
    ...Object.fromEntries(signed),
    s: signatureOf(signed),
    mmid: '0',
    ...spoilt,
  });
  // The marker in the path chooses the method: '/newcourse/detail?methodGet=get' splits into the
  // address and 'get', so it is read by GET. Without the marker `isGet` is undefined and the
  // fields are posted as a form.
  const [address, isGet] = path.split('?methodGet=');
  const reply = isGet
    ? await server.inject({
        url: `/api${address}`,
        query: Object.fromEntries(fields),
        headers: { cookie },
      })
    : await server.inject({ method: 'POST', url: `/api${path}`, ...formOf(fields, cookie) });
  return reply.json();
}

/**
 * Writes a multipart body by hand. An empty line must part each header from its value, and `--x--`
 * closes the form; the boundary in the header has to match.
 */
function formOf(fields: Map<string, string>, cookie: string) {
  const parts = [...fields].map(
    ([name, value]) => `--x\r\ncontent-disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
  );
  return {
    payload: `${parts.join('')}--x--\r\n`,
    headers: { cookie, 'content-type': 'multipart/form-data; boundary=x' },
  };
}

test('the signature is made as the client makes it', () => {
  expect(signatureOf(new Map([['a', 'bc']]))).toBe('17f72'); // of "abc"
  // Shows the rule by an equal text: names and values are joined in order of the names, capitals
  // first, as C3a1b2. A single field C with the value 3a1b2 joins to the same text, and `s` and
  // `mmid` do not count.
  const fields = new Map([['b', '2'], ['a', '1'], ['C', '3'], ['s', 'x'], ['mmid', '7']]); // prettier-ignore
  expect(signatureOf(fields)).toBe(signatureOf(new Map([['C', '3a1b2']])));
});

// `own` is signed, `spoilt` is applied afterwards. An empty complaint means that nothing may be
// warned about; an unknown parameter shows that a request can succeed and still be complained
// about.
test.each<
  [what: string, path: string, own: Fields, spoilt: Fields, code: number, complaint: string]
>([
  ['a good request', '/newcourse/detail', { course_id: '1' }, {}, 0, ''],
  [
    'a read that is posted',
    '/home/v2/home',
    { age_group: '0-6' },
    {},
    Code.badParameter,
    'must be read by GET',
  ],
  [
    'a submission by GET',
    '/newcourse/detail?methodGet=get',
    { course_id: '1' },
    {},
    Code.badParameter,
    'must be posted',
  ],
  [
    'a missing common parameter',
    '/user/v1/config',
    {},
    { cuid: undefined },
    Code.badParameter,
    'cuid is missing',
  ],
  [
    'a common parameter of another form',
    '/user/v1/config',
    {},
    { sr: '390x844' },
    Code.badParameter,
    'sr is "390x844"',
  ],
  [
    'a value changed after signing',
    '/newcourse/detail',
    { course_id: '1' },
    { course_id: '2' },
    Code.badSignature,
    'expected',
  ],
  [
    'a record sent as such',
    '/newcourse/detail',
    { course_id: '[object Object]' },
    {},
    Code.badParameter,
    '[object Object]',
  ],
  ['a missing parameter', '/newcourse/detail', {}, {}, Code.badParameter, 'course_id is missing'],
  [
    'a parameter that nobody knows',
    '/newcourse/detail',
    { course_id: '1', courseId: '1' },
    {},
    0,
    'no use for courseId',
  ],
  [
    'a phone number in the clear',
    '/account/sendsmscode',
    { phone: '15000000001', use_type: '2' },
    {},
    Code.badParameter,
    'not enciphered',
  ],
  [
    'a visitor beyond the open paths',
    '/collect/done',
    { target_id: '1', type: '1', status: '-1' },
    {},
    Code.badToken,
    'visitors may not',
  ],
])('%s', async (_, path, own, spoilt, code, complaint) => {
  const { result } = await ask(path, own, { spoilt });
  expect(result.error).toBe(code);
  expect(complaints.join()).toContain(complaint);
  // Exactly one complaint, so a request with one fault is not reported twice.
  expect(complaints).toHaveLength(complaint ? 1 : 0);
});

test('a form is read field by field where it is sent so, and nowhere else', () => {
  const entries = [
    { key: 'receiver_name', value: '林晓' },
    { key: 'receiver_phone', value: '15000000001' },
  ];
  const form_json = { add_note: '请填写收件信息', list: entries, up_note: '' };
  // Flattens the form into separate fields, as the client sends it.
  const fields = present(nestedFields({ form_json }) as Fields);
  const path = '/course_pack/v2/specialOrderPostSub';
  checkOwn(path, fields);
  const call = new Call(visitor(), '', fields);
  // The list is not among the form's own members; its entries are found under their index, '0' and
  // '1'.
  expect(call.members('form_json')).toEqual({ add_note: '请填写收件信息', up_note: '' });
  expect([call.members('0'), call.members('1')]).toEqual(entries);
  // Must follow the reads above, since it tells which fields nobody has asked for.
  expect(call.unread()).toEqual([]);

  // The same form as one JSON string is refused here, and the split fields are refused on a path
  // that takes no form.
  expect(() => checkOwn(path, new Map([['form_json', JSON.stringify(form_json)]]))).toThrow();
  expect(() => checkOwn('/newcourse/detail', fields)).toThrow();
});

/**
 * The number goes enciphered, as one in the clear is refused; another `code` tries a wrong one.
 */
const signInBySms = (phone: string, code = SMS_CODE) =>
  ask('/account/login', {
    phone: encipher(phone),
    phone_nation: '86',
    login_type: '1',
    sms_code: code,
  });

test('a newer sign-in ends the older one, and signing out ends the newest', async () => {
  // The awaits run one after the other, so the second token is surely the newer. The spaces in the
  // second number must not make it another account, or the first token would stay valid.
  const [older, newer] = [await signInBySms('15000000002'), await signInBySms('150 0000 0002')];
  const courseAs = async (us: string) =>
    (await ask('/newcourse/detail', { course_id: '1' }, { us })).result.error;
  expect(await courseAs(older.data.login_token)).toBe(Code.signedInElsewhere);
  expect(await courseAs(newer.data.login_token)).toBe(0);
  await ask('/account/logout', {}, { us: newer.data.login_token });
  // After signing out the token is simply unknown, like 'somebody', and not reported as replaced
  // by another sign-in.
  expect(await courseAs(newer.data.login_token)).toBe(Code.badToken);
  expect(await courseAs('somebody')).toBe(Code.badToken);
  expect((await signInBySms('15000000002', '0000')).result).toEqual({
    error: Code.refused,
    msg: '验证码错误',
  });
});

test('what one phone number does stays with it, and a submission counts once', async () => {
  // Signs in directly, without the SMS route.
  const [mine, others] = ['15000000003', '15000000004'].map((phone) => signIn(phone).token);
  const favourite = async (us: string) =>
    (await ask('/newcourse/detail', { course_id: '1' }, { us })).data.collect_status;
  // Both taps carry the same `req_id`, which is what marks the second as a repeat.
  const tap = { target_id: '1', type: '1', status: '-1', req_id: 'a'.repeat(32) };
  expect((await ask('/collect/done', tap, { us: mine })).result.error).toBe(0);
  expect((await ask('/collect/done', tap, { us: mine })).result.error).toBe(Code.repeated);
  // The status is 1 after two taps, so the repeat was refused without changing it back, and the
  // other account still has -1.
  expect([await favourite(mine!), await favourite(others!)]).toEqual([1, -1]);
  expect(accountOf('15000000004').submitted.size).toBe(0);
});

test('an ordered trouble meets only the browser that ordered it', async () => {
  const [mine, others] = ['sample_browser=mine', 'sample_browser=others'];
  const order = { path: '/user/v1/config', code: 1042, msg: '限制登录', times: 1 };
  await server.inject({
    method: 'POST',
    url: '/control/trouble',
    headers: { cookie: mine },
    payload: order,
  });
  const codeFor = async (cookie: string) =>
    (await ask('/user/v1/config', {}, { cookie })).result.error;
  // The other browser asks first, to prove that it neither meets the trouble nor uses it up. With
  // `times` at 1 only the first request of the right browser fails.
  expect([await codeFor(others), await codeFor(mine), await codeFor(mine)]).toEqual([0, 1042, 0]);
  const received = await server.inject({ url: '/control/requests', headers: { cookie: mine } });
  // Arrays must match in length here, so the other browser's request may not appear in this list.
  expect(received.json()).toMatchObject([{ error: 1042 }, { error: 0 }]);
});

/** All that a parent's own lists say, each with its times in Unix seconds. */
const OWN_LISTS: [path: string, more?: Fields][] = [
  ['/pay/v1/purchased_orders'],
  ['/newlearn/record', { sort: '0', page: '0', per: '100' }],
  ['/collect/list', { page: '0', per: '100' }],
  ['/column/v1/notes_list', { page: '0', per: '100' }],
  ['/promote/v1/rList', { page: '0', per: '100' }],
  ['/consult/v1/order', { page: '0', per: '100' }],
  ['/blue/home'],
  ['/blue/paylist'],
];

/** The values of all fields that name a time in the past. */
function timesIn(value: unknown, name = ''): number[] {
  // Only numbers above 1e9 under a name with time or date count, which leaves out durations and
  // zeros.
  if (typeof value === 'number') return /time|date/.test(name) && value > 1e9 ? [value] : [];
  if (typeof value !== 'object') return [];
  // null is an object too, hence the fallback. Array items are visited under their index, so a
  // bare number in an array is not taken for a time.
  return Object.entries(value ?? {}).flatMap(([key, part]) => timesIn(part, key));
}

// Kinds are keyed by the first three digits of a number, and '150' is tried besides them. Banned
// kinds are left out; a prefix without an entry passes as not banned.
test.each([...Object.keys(KINDS), '150'].filter((kind) => !KINDS[kind]?.banned))(
  'nothing of %s… is older than the account',
  async (kind) => {
    const us = signIn(`${kind}00000005`).token;
    const joined = inDays(-accountOf(`${kind}00000005`).kind.days);
    for (const [path, more] of OWN_LISTS) {
      const { data } = await ask(path, more, { us });
      // Infinity lets a list without times pass, and the path in the pair names the list that
      // failed.
      expect([path, Math.min(...timesIn(data), Infinity) >= joined]).toEqual([path, true]);
    }
  },
);

test('what is learned counts on every screen, and a whole course brings credits', async () => {
  const us = signIn('10800000006').token;
  // Gathers the same learning from three screens, so a screen that counts differently breaks the
  // comparison.
  const counts = async () => {
    const { data: own } = await ask('/newpersonal/home', {}, { us });
    const { data: record } = await ask('/newlearn/record', { sort: '0' }, { us });
    const { data: college } = await ask('/course/v2/college', { age_group: '1' }, { us });
    return [own.learn_info, record.minutes, college.stat.video_time, own.grade, own.medal_num];
  };
  const none = { today: 0, week: 0, week_count: 0 };
  expect(await counts()).toEqual([none, none, 0, 0, 0]);
  // Four lessons of 60 seconds make the 4 minutes expected below.
  for (const v_id of ['0', '1', '2', '3']) {
    const lesson = { t_id: '10', v_id, type: '1' };
    await ask('/video/v1/report', { ...lesson, rate: '1.00', second: '60' }, { us });
    await ask('/video/v1/seen', { ...lesson, total: '60', duration: '60' }, { us });
  }
  const some = { today: 4, week: 4, week_count: 4 };
  // Finishing the course also brings a grade of 10 and one medal.
  expect(await counts()).toEqual([some, some, 4, 10, 1]);
});

test('a membership runs from its own order, and the camp outlasts a purchase of the courses', async () => {
  const member = accountOf('10200000007');
  // Signs in anew for each look, so it does not depend on an earlier token still being valid.
  const price = async () => {
    const { data } = await ask(
      '/pay/v1/pay_info',
      { blue_phone: '0' },
      { us: signIn(member.phone).token },
    );
    return data.vips[0].course_deduct_price;
  };
  const buy = (goods_id: number) =>
    grant(member, {
      ...{ goods_type: Goods.membership, goods_id, goods_name: '会员', goods_price: 365_000 },
    });
  // The deduction price falls by 1,000 a day: 365,000 less 120 × 1,000 is 245,000.
  expect(await price()).toBe(245_000); // bought 120 days ago
  buy(1001);
  await ask('/activity_share/vip', {}, { us: signIn(member.phone).token }); // earns a day
  // A fresh order brings back the full price, and the day earned in between does not alter it.
  expect(await price()).toBe(365_000);
  buy(1000);
  buy(1001);
  // The order for 1001 comes after the one for 1000, yet the level stays at camp: the latest order
  // does not simply win.
  expect(vipOf(member)).toBe(MembershipLevel.camp);
});
