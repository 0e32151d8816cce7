import { send, TimeoutError } from '@/platform/http';

import { Base } from './Base';
import { Event } from './Event';
import { LoginState } from './stores/LoginState';

jest.mock('@/platform/http', () => ({
  ...jest.requireActual('@/platform/http'),
  send: jest.fn(),
}));

const sent = send as jest.MockedFunction<typeof send>;
const answer = (error: number, data?: unknown) => async () => ({
  status: 200,
  body: JSON.stringify({ result: { error, msg: `code ${error}` }, data }),
});
const late = async () => {
  throw new TimeoutError();
};

const toasts: string[] = [];
const logins = jest.fn();
Event.addListener<{ msg: string }>('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(msg));
Event.addListener('test', Event.LOGIN, logins);

beforeEach(() => {
  sent.mockReset();
  toasts.length = 0;
  logins.mockClear();
  LoginState.updateVisitorState(false);
});

const object = () => new Base({});

test('a read is tried four times in all, then tells once', async () => {
  sent.mockImplementation(late);
  expect((await object().query('/a')).result.error).toBe(-1001);
  expect(sent).toHaveBeenCalledTimes(4);
  expect(toasts).toEqual(['服务请求超时']);
});

test('a read that gets through at last tells nothing', async () => {
  sent.mockImplementationOnce(late).mockImplementationOnce(answer(0, 'late'));
  expect((await object().query('/a')).data).toBe('late');
  expect(toasts).toEqual([]);
});

test.each(['queryOnce', 'upload'] as const)('%s sends once and tells once', async (way) => {
  sent.mockImplementation(late);
  expect((await object()[way]('/a')).result.error).toBe(-1001);
  expect(sent).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual(['服务请求超时']);
});

test('a submission is sent once while it runs and after it succeeded, but again after a failure', async () => {
  sent.mockImplementation(answer(0));
  const screen = object();
  const twice = await Promise.all([
    screen.submit('/post', { a: 1 }),
    screen.submit('/post', { a: 1 }),
  ]);
  const again = await screen.submit('/post', { a: 1 });
  expect([...twice, again].map(({ result }) => result.error)).toEqual([0, 1003, 1003]);
  await object().submit('/post', { a: 1 });
  expect(sent).toHaveBeenCalledTimes(2);

  sent.mockImplementation(answer(500));
  await screen.submit('/post', { a: 2 });
  await screen.submit('/post', { a: 2 });
  expect(sent).toHaveBeenCalledTimes(4);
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
  expect(LoginState.getLoginNaviRoute()).toEqual({ routeName: 'Home', params: undefined });
});

test('a scheme text that needs sign-in remembers its target for a visitor', () => {
  LoginState.updateVisitorState(true);
  object().naviByScheme('orlesk://MyCourse?needLogin=1&id=5', { id: 6 });
  expect(LoginState.getLoginNaviRoute()).toEqual({
    routeName: 'MyCourse',
    params: { needLogin: '1', id: 6 },
  });
  object().naviByScheme('MyCourse');
  expect(toasts).toEqual(['Scheme格式错误']);
});
