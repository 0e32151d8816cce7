/*
 * Drives real Base objects against a scripted `send`, so retries, patience, submission ids and the
 * visitor gate run through Base and the request code beneath it, with only the network replaced. A
 * test sets what `send` answers, calls a request method and then checks the reply's error code,
 * the number of sends and the toasts or sign-in signals heard on the event bus. The mock, both
 * recorders and the static login state are shared by the tests, so they are reset before each one.
 */
import { send, TimeoutError, type HttpReply } from '@/platform/http';

import { Base } from './Base';
import { Event } from './Event';
import { LoginState } from './stores/LoginState';
import { UploadFile } from './UploadFile';

// The rest of the module stays real, so the `TimeoutError` thrown below is the same class that the
// request code imports.
jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  send: jest.fn(),
}));

const sent = send as jest.MockedFunction<typeof send>;
/**
 * The HTTP status stays 200 even for refusals: the outcome is the `error` inside the body, which
 * is text as it would come from the network.
 */
const answer = (error: number, data?: unknown) => async () => ({
  status: 200,
  body: JSON.stringify({ result: { error, msg: `code ${error}` }, data }),
});
const late = async () => {
  throw new TimeoutError();
};

const toasts: string[] = [];
const logins = jest.fn();
// Registered once for the whole run, so the array is emptied in place rather than replaced: this
// handler keeps pushing to the same one.
Event.addListener('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(String(msg)));
Event.addListener('test', Event.LOGIN, logins);

beforeEach(() => {
  // A reset also drops replies queued with `mockImplementationOnce` that a test didn't use up;
  // clearing the calls alone would leave them to the next test.
  sent.mockReset();
  toasts.length = 0;
  logins.mockClear();
  LoginState.updateVisitorState(false);
});

/**
 * Unanswered submissions are remembered per object, so a new one starts without any.
 */
const object = () => new Base({});

test.each([
  ['query', 4],
  ['submit', 4],
  ['upload', 4],
  ['queryOnce', 1],
] as const)('%s is tried %i times in all, then tells once', async (way, tries) => {
  sent.mockImplementation(late);
  expect((await object()[way]('/a')).result.error).toBe(-1001);
  expect(sent).toHaveBeenCalledTimes(tries);
  expect(toasts).toEqual(['服务请求超时']);
});

test('a report is tried as often, and nobody hears that it was lost', async () => {
  sent.mockImplementation(late);
  await object().sendReport('/a');
  expect([sent.mock.calls.length, toasts]).toEqual([4, []]);
});

test('a read that gets through at last tells nothing', async () => {
  sent.mockImplementationOnce(late).mockImplementationOnce(answer(0, 'late'));
  expect((await object().query('/a')).data).toBe('late');
  expect(toasts).toEqual([]);
});

describe('on a slow network', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  type Way = 'query' | 'queryOnce' | 'submit' | 'upload';
  // `reply` is called only when the time is up, so a failing one rejects then and not at the
  // start.
  const after = (ms: number, reply: () => Promise<HttpReply>) => () =>
    new Promise<HttpReply>((resolve, fail) => {
      setTimeout(() => reply().then(resolve, fail), ms);
    });
  const lost = async () => {
    throw new Error('connection lost');
  };
  const done = answer(0);
  // The same code that `guarded` returns by itself when a submission is pressed again while the
  // first is running.
  const repeated = answer(1003);
  // One `UploadFile` among the values is enough for `patienceFor` to allow 60 seconds a try and at
  // most two tries, whichever method sends it.
  const picture = { avatar: new UploadFile('blob:1', '1.jpg') };

  // Replies are listed by try, and the last one also serves every further try. With `[after(9e3,
  // lost), lost, done]` the third try succeeds while the first is still pending, hence error 0
  // after 3 sends.
  test.each<[string, Way, object, (() => Promise<HttpReply>)[], error: number, tries: number]>([
    ['the first answer counts, though a second try is under way', 'query', {}, [after(4e3, done), after(4e3, answer(7))], 0, 2],
    ['a try that fails does not end the wait for good', 'query', {}, [after(9e3, lost), lost, done], 0, 3],
    ['the last try has its time, too', 'query', {}, [after(13e3, done)], -1001, 4],
    ['a repeat that is refused waits for the first success', 'submit', {}, [after(5e3, done), repeated], 0, 2],
    ['a repeat is refused: the first had arrived', 'submit', {}, [after(1e3, lost), repeated], 0, 2],
    ['so it had when the browser repeats by itself', 'submit', {}, [repeated], 0, 1],
    ['a change without an id may have been refused', 'queryOnce', {}, [repeated], 1003, 1],
    ['a repeat is refused, and the first answer was a refusal', 'submit', {}, [after(5e3, answer(7)), repeated], 7, 2],
    ['an order has the time of all tries', 'queryOnce', {}, [after(11e3, done)], 0, 1],
    ['an order has no more than that', 'queryOnce', {}, [after(13e3, done)], -1001, 1],
    ['a picture has a minute', 'upload', picture, [after(59e3, done)], 0, 1],
    ['a record with a picture, too', 'submit', picture, [after(59e3, done)], 0, 1],
    ['a picture whose answer is lost is sent again', 'upload', picture, [lost, repeated], 0, 2],
  ])('%s', async (_, way, params, replies, error, tries) => {
    sent.mockImplementation(replies.at(-1)!);
    replies.forEach((reply) => sent.mockImplementationOnce(reply));
    // Not awaited yet: under fake timers the reply can't settle until the clock is moved on.
    const reply = object()[way]('/a', params);
    await jest.advanceTimersByTimeAsync(60e3);
    expect((await reply).result.error).toBe(error);
    expect(sent).toHaveBeenCalledTimes(tries);
  });
}); // prettier-ignore

test('who goes on as a visitor is not asked to sign in for what is still on its way', async () => {
  // The user becomes a visitor while the first try is out. The gate is passed once in `_request`,
  // before the tries, so the second try is still sent.
  sent
    .mockImplementationOnce(async () => {
      LoginState.updateVisitorState(true);
      throw new TimeoutError();
    })
    .mockImplementation(answer(0));
  expect((await object().query('/collect/list')).result.error).toBe(0);
  expect(logins).not.toHaveBeenCalled();
});

const ids = () =>
  sent.mock.calls.map(([{ parts }]) => parts!.find(({ name }) => name === 'req_id')!.value);

test('a submission keeps its id until it is answered', async () => {
  const screen = object();
  const press = () => screen.submit('/post', { a: 1 });

  sent.mockImplementation(late);
  const twice = await Promise.all([press(), press()]);
  // The second press is refused on the device with 1003 and sends nothing; the first keeps its id
  // after its tries time out.
  expect(twice.map(({ result }) => result.error)).toEqual([-1001, 1003]);
  sent.mockImplementation(answer(500));
  await press();
  expect(new Set(ids()).size).toBe(1);

  // Code 500 was an answer, so this press gets a second id. The two successes after it bring a
  // third and fourth, and the other object a fifth.
  await press();
  sent.mockImplementation(answer(0));
  await press();
  await press();
  await object().submit('/post', { a: 1 });
  expect(new Set(ids()).size).toBe(5);
});

// Reports bypass `guarded` and get a new id per call. For submissions the given `req_id` is part
// of the key, so '1' and '2' don't block each other. Three calls of four tries make 12 sends with
// 3 ids.
test.each<[string, (screen: Base, id: string) => Promise<unknown>]>([
  ['reports', (screen) => screen.sendReport('/seen', { second: 5 })],
  ['submissions that bring an id', (screen, req_id) => screen.submit('/shared', { req_id })],
])('equal %s are never taken for one', async (_, send) => {
  const screen = object();
  sent.mockImplementation(late);
  await Promise.all([send(screen, '1'), send(screen, '2')]);
  await send(screen, '3');
  expect([sent.mock.calls.length, new Set(ids()).size]).toEqual([12, 3]);
});

test('a visitor may ask for what is open to all; everything else asks to sign in, each time', async () => {
  LoginState.updateVisitorState(true);
  sent.mockImplementation(answer(0));
  const screen = object();
  await screen.query('/user/v1/config');
  expect(sent).toHaveBeenCalledTimes(1);
  for (const times of [1, 2]) {
    expect((await screen.submit('/collect/done', { id: 1 })).result.error).toBe(9999);
    expect(logins).toHaveBeenCalledTimes(times);
  }
  expect(sent).toHaveBeenCalledTimes(1);
  // No route is shown in this test, so `showLogin` falls back to `Home`.
  expect(LoginState.getLoginNaviRoute()).toEqual({ routeName: 'Home', params: undefined });
});

// The list is searched for the whole path, query text included, so adding or dropping
// `?methodGet=get` can turn an open path into a closed one.
test.each([
  ['/account/login', true],
  ['/course/v1/list', true],
  ['/course/v1/list?methodGet=get', false],
  ['/home/v2/home?methodGet=get', true],
  ['/home/v2/home', false],
])('to the letter: visitors may ask for %s: %s', async (path, isOpen) => {
  LoginState.updateVisitorState(true);
  sent.mockImplementation(answer(0));
  expect((await object().query(path)).result.error).toBe(isOpen ? 0 : 9999);
});

test('a scheme text that needs sign-in remembers its target for a visitor', () => {
  LoginState.updateVisitorState(true);
  object().naviByScheme('orlesk://MyCourse?needLogin=1&id=5', { id: 6 });
  // The extra `id` 6 replaces the link's 5, while `needLogin` stays the text it was in the link.
  expect(LoginState.getLoginNaviRoute()).toEqual({
    routeName: 'MyCourse',
    params: { needLogin: '1', id: 6 },
  });
  object().naviByScheme('MyCourse');
  expect(toasts).toEqual(['Scheme格式错误']);
});

test('what begins to listen after its screen has gone hears nothing', () => {
  class Section extends Base {
    hearToasts = () => this.listen(Event.SHOW_APP_TOAST, heard);
  }
  const heard = jest.fn();
  const section = new Section({});
  // Unmounting marks the object as gone, so `listen` subscribes and `whenLeaving` then
  // unsubscribes at once.
  section.componentWillUnmount();
  section.hearToasts();
  section.showMsg('done');
  expect(heard).not.toHaveBeenCalled();
});

test('neither a misspelt route name compiles nor a misspelt or missing parameter', () => {
  // @ts-expect-error -- npm run types fails when this is allowed
  object().naviTo('LearnDetial');
  // @ts-expect-error -- nor this: it is `courseID`
  object().naviTo('LearnDetail', { courseId: 3 });
  // @ts-expect-error -- nor this
  object().replaceScreen('LearnDetail');
});
