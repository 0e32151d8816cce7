/*
 * Plays sign-ins on the real screen, by SMS code and by WeChat, with requests and navigation
 * mocked. `open` renders and fills in the form, `press` starts a sign-in, and `answer` delivers
 * the service's reply when the test chooses, which leaves room to look at the screen or remove it
 * in between. The results are read from the real stores and from the navigation mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { md5 } from '@/core/cipher';
import { Common } from '@/core/stores/Common';
import { LoginState } from '@/core/stores/LoginState';
import { LoginToken } from '@/core/stores/LoginToken';
import { UniqueCode } from '@/core/stores/UniqueCode';
import type { ResponseEnvelope } from '@/core/types';
import { on } from '@/platform/events';
import { WeChatSdk } from '@/platform/wechat';

import { AccountLogin } from './AccountLogin';
import type { LoginResult } from './records';

const PHONE = '138 0000 1234';
const account: LoginResult = { user_id: 7, login_token: 'token', wap_us: 'web' };
const success = (data: Partial<LoginResult> = {}, ext?: ResponseEnvelope['ext']) => ({
  result: { error: 0 },
  data: { ...account, ...data },
  ext,
});

/** The screen as a visitor has it who typed everything; the test answers its sign-in request. */
function open() {
  // The stores outlive a test, so an earlier sign-in has to be undone here.
  LoginState.updateVisitorState(true);
  LoginToken.updateToken('');
  let login!: AccountLogin;
  // React calls the ref with null on unmounting; `page ?? login` keeps the instance for the tests
  // that go on after that.
  const view = render(<AccountLogin ref={(page) => void (login = page ?? login)} />);
  let answer!: (reply: ResponseEnvelope) => void;
  // The sign-in request stays pending and hands its resolver to `answer`, so a test must press
  // before it answers. Other requests fail at once with -1000.
  const query = jest.fn((path: string) =>
    path === '/account/login'
      ? new Promise<ResponseEnvelope>((resolve) => (answer = resolve))
      : Promise.resolve({ result: { error: -1000 } }),
  );
  for (const way of ['query', 'queryOnce'] as const)
    jest.spyOn(login, way).mockImplementation(query as typeof login.query);
  const navigation = {
    reset: jest.spyOn(login, 'naviAndResetTo').mockReturnValue(),
    replace: jest.spyOn(login, 'replaceScreen').mockReturnValue(),
    open: jest.spyOn(login, 'naviTo').mockReturnValue(),
  };
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.change(screen.getByPlaceholderText('请输入手机号'), { target: { value: PHONE } });
  fireEvent.change(screen.getByPlaceholderText('输入验证码'), { target: { value: '2468' } });
  return {
    ...navigation,
    view,
    query,
    // The asynchronous `act` also lets promises settle that are ready after the click, such as
    // WeChat's mocked consent.
    press: (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name }))),
    answer: (reply: ResponseEnvelope) => act(async () => answer(reply)),
  };
}

const isDisabled = () =>
  screen.getByRole('button', { name: '登 录' }).getAttribute('aria-disabled') === 'true';

test('whoever hears of the sign-in finds the tokens, and gifts go to the new user', async () => {
  const { press, answer, reset } = open();
  // Takes down the stores' state at the moment of the event. Looking afterwards wouldn't show
  // whether the tokens were in place before the listeners ran.
  const heard = jest.fn(() => [LoginToken.getToken(), LoginState.getVisitorState()]);
  const stop = on('LoginRefreshData', heard);
  await press('登 录');
  expect(isDisabled()).toBe(true);

  const course = { course_id: 5 } as NonNullable<ResponseEnvelope['ext']>['course'];
  await answer(success({}, { course }));
  // Ends the listening, so that sign-ins in later tests don't reach it.
  stop();
  expect(heard).toHaveReturnedWith(['token', false]);
  // The hash is taken of the number with its spaces; without them it would lead to different
  // storage keys.
  expect(UniqueCode.uniqueCode).toBe(md5(PHONE));
  // Switching users resets the per-user stores, so a gift recorded before the switch would be
  // lost.
  expect(Common.get('course')).toEqual(course);
  expect(reset).toHaveBeenCalledWith('Main');
});

test('a first sign-in goes on to the guide', async () => {
  const { press, answer, replace } = open();
  await press('登 录');
  await answer(success({ welcome: true }));
  expect(replace).toHaveBeenCalledWith('AccountInitGuide');
});

test('a refusal leaves a visitor who can try again', async () => {
  const { press, answer } = open();
  await press('登 录');
  await answer({ result: { error: 2000, msg: '验证码错误' } });
  expect([isDisabled(), LoginToken.getToken()]).toEqual([false, '']);
  expect(LoginState.getVisitorState()).toBe(true);
});

test('who leaves before the answer stays a visitor', async () => {
  const { press, answer, view, reset } = open();
  await press('登 录');
  view.unmount();
  // The reply is a success, yet it comes too late: neither the stores nor the navigation may
  // react.
  await answer(success());
  expect([LoginToken.getToken(), LoginState.getVisitorState()]).toEqual(['', true]);
  expect(reset).not.toHaveBeenCalled();
});

describe('with WeChat', () => {
  beforeEach(() => {
    // Spying again on a method returns the existing spy with its old calls, so they are cleared
    // for the count of one below.
    jest.spyOn(WeChatSdk, 'authorize').mockClear().mockResolvedValue({ errCode: 0, code: 'once' });
  });

  test('the user is known by the id, whatever number was typed', async () => {
    const { press, answer, reset } = open();
    await press('微信登录');
    await answer(success());
    // The id 7 is hashed as text, although a phone number stands in the form.
    expect(UniqueCode.uniqueCode).toBe(md5('7'));
    expect(reset).toHaveBeenCalledWith('Main');
  });

  test('one sign-in runs at a time, since each ends the one before', async () => {
    const { press, answer, query, view } = open();
    await press('微信登录');
    expect(isDisabled()).toBe(true);
    // A second press while the first sign-in waits for its reply must not ask WeChat again.
    await press('微信登录');
    expect(WeChatSdk.authorize).toHaveBeenCalledTimes(1);
    await answer({ result: { error: 2000, msg: '请稍后重试' } });
    expect(isDisabled()).toBe(false);

    // Forgets the first sign-in's request, so that the check below sees just what follows.
    query.mockClear();
    // Clicked without `press`, whose waiting would let WeChat answer before the screen is removed.
    fireEvent.click(screen.getByRole('button', { name: '微信登录' }));
    view.unmount();
    await act(async () => {}); // WeChat's answer, when the screen has gone
    expect(query).not.toHaveBeenCalled();
  });

  test('who has no phone number yet stays a visitor until one is bound', async () => {
    const { press, answer, open: opened } = open();
    await press('微信登录');
    // The reply does carry a `login_token`, but `need_phone` keeps it out of the store; just the
    // two ids travel on to the binding screen.
    await answer(success({ need_phone: true, union_id: 'u', m_open_id: 'm' }));
    expect(opened).toHaveBeenCalledWith('AccountBindPhone', { union_id: 'u', m_open_id: 'm' });
    expect([LoginToken.getToken(), LoginState.getVisitorState()]).toEqual(['', true]);
  });
});
