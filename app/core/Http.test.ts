/*
 * Drives Http with a mocked `send`: `answer` queues one reply, and `lastRequest` reads back the
 * message that Http handed over. What follows a reply runs through the real stores and events, and
 * the tests find its outcome in `toasts`, `coupons`, LoginToken, RedDot and NewCoupon. The state
 * is shared by the whole file: the first beforeEach resets the clock, the recorded calls, the
 * toasts and the tokens, while tests about red dots or coupons set those stores themselves.
 */
import { send, TimeoutError, type HttpRequest } from '@/platform/http';

import { SERVER_HOST } from './AppConfig';
import { Event } from './Event';
import { Http } from './Http';
import { resetTo } from './navigation';
import { RedDot } from './RedDot';
import { announceGranted } from './replies';
import { LoginToken } from './stores/LoginToken';
import { NewCoupon } from './stores/NewCoupon';
import { UploadFile } from './UploadFile';

// Jest lifts this call above the imports, so Http gets the mock too. TimeoutError has to stay the
// real class, because Http tells -1001 from -1000 with instanceof.
jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  send: jest.fn(),
}));
jest.mock('./navigation', () => ({ resetTo: jest.fn() }));

const server = jest.mocked(send);
const toasts: string[] = [];
const coupons = jest.fn();

/**
 * Good for one request, so a test that sends twice answers twice. clearAllMocks forgets calls but
 * not queued replies: one left over would reach the next test.
 */
const answer = (body: unknown, status = 200) =>
  server.mockResolvedValueOnce({ status, body: JSON.stringify(body) });
const lastRequest = () => server.mock.lastCall![0] as HttpRequest;

Event.addListener('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(String(msg)));
Event.addListener('test', Event.NEWCOUPON, coupons);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  toasts.length = 0;
  LoginToken.updateToken('A');
  LoginToken.updateWebUS('web');
});

describe('the message', () => {
  beforeEach(() => answer({ result: { error: 0 } }));

  // The two files become two parts named 'pics', and the number 5 becomes '5'. The caller's fields
  // come first, then the phone's, starting with 'lon'. With no timeout given, the default of 3000
  // is multiplied by one try.
  it('is a form', async () => {
    const files = ['1', '2'].map((name) => new UploadFile(`blob:${name}`, name));
    await Http.request('/course/v1/list', { text: '中', pics: files, id: 5 });
    const { method, url, parts, timeout } = lastRequest();
    expect([method, url, timeout]).toEqual(['POST', `${SERVER_HOST}/course/v1/list`, 3000]);
    expect(parts!.slice(0, 5)).toEqual([
      { name: 'text', value: '中' },
      { name: 'pics', value: files[0] },
      { name: 'pics', value: files[1] },
      { name: 'id', value: '5' },
      { name: 'lon', value: '' },
    ]);
  });

  // The marker is cut off the address and turns the form into a query; the page number 0 is sent
  // as '0', not dropped.
  it('is a query where the path says so', async () => {
    await Http.request('/home/v2/home?methodGet=get', { age_group: '0-6', page: 0 }, 500);
    const { method, url, query, timeout } = lastRequest();
    expect([method, url, timeout]).toEqual(['GET', `${SERVER_HOST}/home/v2/home`, 500]);
    expect(query!.slice(0, 2)).toEqual([
      ['age_group', '0-6'],
      ['page', '0'],
    ]);
    expect(query!.at(-1)).toEqual(['mmid', '0']);
  });

  it('tells outsiders nothing but what the caller says', async () => {
    await Http.request('https://map.example/geo', { location: '1,2' });
    expect(lastRequest().parts).toEqual([{ name: 'location', value: '1,2' }]);
  });
});

// The parameters and the token are read in `prepare`, so neither the later id 2 nor the emptied
// token shows in the two messages, although the phone's fields are added anew for both.
it('keeps the parameters and the token of its first try', async () => {
  const params = { id: 1 };
  const call = Http.prepare('/account/logout', params);
  params.id = 2;
  LoginToken.updateToken('');
  for (const _ of [1, 2]) {
    answer({ result: { error: 0 } });
    await call.send();
    const sent = Object.fromEntries(lastRequest().parts!.map(({ name, value }) => [name, value]));
    expect(sent).toMatchObject({ id: '1', us: 'A' });
  }
});

// A 502 and a body that isn't JSON both throw inside the exchange, so they get the same -1000 as a
// missing connection, even where the body says error 0.
test.each([
  ['no connection', () => server.mockRejectedValueOnce(new Error()), -1000],
  ['a late reply', () => server.mockRejectedValueOnce(new TimeoutError()), -1001],
  ['a refusal', () => answer({ result: { error: 0 } }, 502), -1000],
  ['no JSON', () => server.mockResolvedValueOnce({ status: 200, body: '<html>' }), -1000],
])('%s fails a read silently and an upload with a toast', async (_, arrange, error) => {
  arrange();
  await expect(Http.request('/a')).rejects.toMatchObject({ result: { error } });
  expect(toasts).toEqual([]);
  // The read has used up the queued failure, so the upload needs another.
  arrange();
  const { result } = await Http.request('/a', {}, undefined, true);
  expect(result.error).toBe(error);
  expect(toasts).toEqual([result.msg]);
});

// The columns are the reply, the toasts and the message that the caller gets. For 1003 these
// differ: the user reads the service's text, the caller gets a fixed one. A body of null becomes
// an empty envelope, hence `result?.`.
test.each([
  [{ result: { error: 0, msg: 'ok' } }, [], 'ok'],
  [{ result: { error: 7, msg: '余额不足' } }, ['余额不足'], '余额不足'],
  [{ result: { error: 7 } }, [], undefined],
  [{ result: { error: -999, msg: '静' } }, [], '静'],
  [{ result: { error: 1003, msg: '慢点' } }, ['慢点'], '请求过于频繁，请稍后重试'],
  [{ status: '1' }, [], undefined],
  [null, [], undefined],
])('%j toasts %j', async (reply, told, msg) => {
  answer(reply);
  const { result } = await Http.request('/a');
  expect(result?.msg).toBe(msg);
  expect(toasts).toEqual(told);
});

describe('a sign-out code', () => {
  it.each([
    [1050, '检测到在另一台设备登录过，请重新登录'],
    [1042, '账号被举报发布不良信息，已被限制登录'],
    [1023, '无效Token，请重新登录'],
  ])('%i signs out', async (error, text) => {
    // Set beforehand so that the emptied record below proves something.
    RedDot.redDot = { msg: true };
    answer({ result: { error, msg: 'no' } });
    await Http.request('/a');
    expect(toasts).toEqual([text]);
    expect([LoginToken.getToken(), LoginToken.getWebUS(), RedDot.redDot]).toEqual(['', '', {}]);
    // Fake timers don't run by themselves: what the sign-out has put off by up to 1 ms runs here.
    jest.advanceTimersByTime(1);
    expect(resetTo).toHaveBeenCalledWith('AccountLogin');
  });

  it.each(['/a', 'https://elsewhere.example/'])(
    'for an earlier sign-in or from an outsider does nothing: %s',
    async (path) => {
      const call = Http.prepare(path);
      // The call was prepared with token A, so its 1050 speaks of a sign-in that is over and must
      // leave B signed in. The outside address was given no token at all.
      if (path === '/a') LoginToken.updateToken('B');
      const before = LoginToken.getToken();
      answer({ result: { error: 1050 } });
      expect((await call.send()).result.error).toBe(1050);
      jest.runAllTimers();
      expect(LoginToken.getToken()).toBe(before);
      expect(toasts).toEqual([]);
      expect(resetTo).not.toHaveBeenCalled();
    },
  );
});

// Null entries leave a list, but a null field keeps its key with undefined, which toStrictEqual
// tells from a missing key. The text '[null]' is no list and stays as it is.
it('takes null for missing, in lists and in records', async () => {
  answer({
    result: { error: 0 },
    data: { list: [null, { tags: ['a', null], vip: null }], text: '[null]' },
  });
  const { data } = await Http.request('/a');
  expect(data).toStrictEqual({ list: [{ tags: ['a'], vip: undefined }], text: '[null]' });
});

// Marks named in the reply win, so 'home' turns false; 'learn' isn't named and survives.
it('merges the marks of a reply', async () => {
  RedDot.redDot = { home: true, learn: true };
  answer({ result: { error: 0 }, ext: { red_spot: { home: false, eval: true } } });
  await Http.request('/a');
  expect(RedDot.redDot).toEqual({ home: false, learn: true, eval: true });
});

// With an empty token 1023 passes in silence, but 1042 is still told.
it('tells nobody who has just been signed out that the token is gone', async () => {
  LoginToken.updateToken('');
  answer({ result: { error: 1023 } });
  await Http.request('/video/v1/report');
  expect(toasts).toEqual([]);
  answer({ result: { error: 1042 } });
  await Http.request('/account/login');
  expect(toasts).toEqual(['账号被举报发布不良信息，已被限制登录']);
});

describe('a coupon', () => {
  const ext = (id: number, deduction_price = 5000) => ({ coupon: { id, deduction_price } });
  beforeEach(() => NewCoupon.record('id', '112,'));

  // Ids are kept as a list with a comma after each. 12 must count as new although '112,' contains
  // '12,'; 13 is worth nothing, so it is recorded without being announced.
  it.each([
    [112, 5000, 0, '112,'],
    [12, 5000, 1, '112,12,'],
    [13, 0, 0, '112,13,'],
  ])('%i worth %i is announced %i times', async (id, price, times, ids) => {
    answer({ result: { error: 0 }, ext: ext(id, price) });
    await Http.request('/a');
    expect(coupons).toHaveBeenCalledTimes(times);
    expect(NewCoupon.get('id')).toBe(ids);
  });

  // The reply brings token B along with the coupon, so the announcement is held back until
  // `announceGranted` is called.
  it('that comes with a sign-in waits until the stores are the new user’s', async () => {
    answer({ result: { error: 0 }, data: { login_token: 'B' }, ext: ext(14) });
    await Http.request('/account/login');
    expect(coupons).not.toHaveBeenCalled();
    announceGranted();
    expect(coupons).toHaveBeenCalledTimes(1);
    expect(NewCoupon.get('coupon')).toMatchObject({ id: 14 });
  });
});

// The own address gets the phone's fields and the token, with '&' in a value encoded as %26. The
// foreign one gets just `tid`, joined with '&' because it has a query already.
it('builds stream addresses', () => {
  const url = Http.buildGetUrl(`${SERVER_HOST}/newres/downloadm3u8`, { course_id: 5, defi: 'SD&' });
  expect(url).toMatch(
    /\/api\/newres\/downloadm3u8\?course_id=5&defi=SD%26&lon=&.*&us=A&.*&mmid=0$/,
  );
  expect(Http.buildGetUrl('https://cdn.example/v?x=1', { tid: 7 })).toBe(
    'https://cdn.example/v?x=1&tid=7',
  );
});
