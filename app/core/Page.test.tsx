/*
 * Mounts subclasses of Page and settles their loads by hand, to check what is drawn before,
 * between and after replies. In `Courses`, `loadRemoteData` adds a resolver to `answers`, so an
 * index stands for a load: 0 is the one from mounting, and a test may answer a later one first.
 * `open` gives the screen a route and a navigation object that reads the shared `isFocused`; that
 * flag decides whether a PageRefresh mark runs at once or waits, and whether a loading view holds
 * the back key. Results are read from the body's text, `Base.__disableBack` and the length of
 * `answers`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import { Base } from './Base';
import { Event } from './Event';
import { Page, type PageLoadHook } from './Page';
import { PageRefresh } from './refreshRegistries';
import type { ResponseEnvelope } from './types';

type Reply = ResponseEnvelope<{ name: string } | null>;

const ok = (name: string): Reply => ({ result: { error: 0 }, data: { name } });
const failed = (error: number, msg?: string): Reply => ({ result: { error, msg } });

/** A screen whose replies the test gives by hand, in the order it likes. */
class Courses extends Page<{ id?: number; replaceScreen?: string }, { name: string } | null> {
  answers: ((reply: Reply) => Promise<void>)[] = [];
  isNeeded = false;
  taken = jest.fn();

  override loadRemoteData(): PageLoadHook<{ name: string } | null> {
    // Resolving inside an awaited `act` lets the page take the reply and redraw before the test
    // goes on.
    const req = new Promise<Reply>((resolve) =>
      this.answers.push((reply) => act(async () => resolve(reply))),
    );
    // `need` is read when the load starts, so changing `isNeeded` affects the next load, not one
    // under way.
    return { req, need: this.isNeeded, callback: this.taken };
  }

  override renderPage() {
    return <Text>{`${this.data?.name ?? 'nothing'} ${this.param.id ?? ''}`}</Text>;
  }
}

const LOADING = '加载中...';
const ERROR = '咦，网络好像坏掉了';

/** Whether the screens of these tests are in view. */
let isFocused = true;
beforeEach(() => (isFocused = true));

function open(params: object = {}) {
  const ref = createRef<Courses>();
  const navigation = { isFocused: () => isFocused, setParams: jest.fn() };
  // PageRefresh files the screen under this name. Having a route also makes its loading view lock
  // the back key.
  const route = { name: 'MyCourse', params };
  const view = render(<Courses ref={ref} route={route} navigation={navigation} />);
  return { page: ref.current!, ...view };
}
const shown = () => document.body.textContent;

// Codes above 0 show the service's own words if there are any; negative ones show the general text
// even when they bring a message. `need` makes null and an empty record count as failures. A body
// without a result is treated as error -1.
test.each([
  ['a success', ok('Sleep'), false, 'Sleep'],
  ['a success without data', { result: { error: 0 }, data: null }, false, 'nothing'],
  [
    'a success without data that the screen needs',
    { result: { error: 0 }, data: null },
    true,
    ERROR,
  ],
  [
    'an empty record that the screen needs',
    { result: { error: 0 }, data: {} } as Reply,
    true,
    ERROR,
  ],
  ['a refusal', failed(2000, '课程不存在'), false, '课程不存在'],
  ['a refusal without a word', failed(2000), false, ERROR],
  ['no connection', failed(-1000, '无法连接到服务器'), false, ERROR],
  ['a time-out', failed(-1001), false, ERROR],
  ['a body that is none of ours', {} as Reply, false, ERROR],
])('a new screen after %s', async (_case, reply, isNeeded, text) => {
  const { page } = open();
  expect(shown()).toContain(LOADING);
  expect(Base.__disableBack).toBe(true);
  page.isNeeded = isNeeded;
  // The hook was asked for before the test could say what it needs.
  if (isNeeded) act(() => void page.refresh());
  // Where the screen was refreshed there are two loads, and the first stays unanswered; the last
  // one is what counts in either case.
  await page.answers.at(-1)!(reply);
  expect(shown()).toContain(text);
  expect(Base.__disableBack).toBe(false);
});

// The hook's callback runs after the data was stored. Its exception is logged and turns the
// successful result into a failed one; otherwise the redraw that ends the loading view would not
// be reached.
test('a record that the screen can’t use shows the error view, not the loading view for good', async () => {
  const report = jest.spyOn(console, 'error').mockReturnValue();
  const { page } = open();
  page.taken.mockImplementationOnce(() => {
    throw new TypeError('a record without its fields');
  });
  await page.answers[0]!(ok('Sleep'));
  expect(shown()).toContain(ERROR);
  expect(Base.__disableBack).toBe(false);
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});

// The two failures take different ways: a rejected promise is caught on the hook's `req`, while an
// exception from `loadRemoteData` itself is first turned into a rejected promise. Both then arrive
// as a missing reply.
test.each([
  ['is rejected', async () => Promise.reject(new Error('no such record'))],
  [
    'can’t even be named',
    () => {
      throw new TypeError('a parameter that no link brings');
    },
  ],
])('a load that %s ends in the error view', async (_, ask) => {
  const report = jest.spyOn(console, 'error').mockReturnValue();
  class Broken extends Page {
    override loadRemoteData = () => ({ req: ask() });
  }
  render(<Broken />);
  await screen.findByText(ERROR);
  expect(Base.__disableBack).toBe(false);
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});

// The arrow is added to the loading and error views, not to what `renderPage` draws, so after a
// success the count is 0 for all three headers.
test.each([
  ['has none', 'LearnDetail', Page.NoneNaviHeader(), 1],
  ['has one', 'LearnDetail', Page.SubNaviHeader('课程'), 0],
  ['is a tab', 'PersonalHome', Page.NoneNaviHeaderHasTabBar(), 0],
])(
  'the way back, where a title bar would be: a screen that %s',
  async (_, name, header, arrows) => {
    class Course extends Courses {
      static override navigationOptions = header;
    }
    const ref = createRef<Course>();
    render(<Course ref={ref} route={{ name }} />);
    const count = () => screen.queryAllByRole('button', { name: '返回' }).length;
    expect(count()).toBe(arrows);
    await ref.current!.answers[0]!(failed(-1000));
    expect(count()).toBe(arrows);
    act(() => void ref.current!.refresh());
    await ref.current!.answers[1]!(ok('Sleep'));
    expect(count()).toBe(0);
  },
);

// `refreshNoLoading` counts as a load that somebody waits for. Only -1000 spares what was drawn
// before; a time-out or a refusal replaces it with the error view.
test.each([
  [-1000, 'Sleep'],
  [-1001, ERROR],
  [500, ERROR],
])('a screen that was drawn once, after code %d', async (code, text) => {
  const { page } = open();
  await page.answers[0]!(ok('Sleep'));
  act(() => void page.refreshNoLoading());
  expect(shown()).toContain('Sleep');
  await page.answers[1]!(failed(code));
  expect(shown()).toContain(text);
});

// Unlike after `refreshNoLoading`, a time-out leaves the old record here, because a marked reload
// isn't awaited. A refusal is a real answer and replaces it.
test.each([
  ['no connection', -1000, 'Sleep'],
  ['a time-out', -1001, 'Sleep'],
  ['a refusal', 2000, ERROR],
])('a reload that nobody asked for, after %s', async (_case, code, text) => {
  const { page } = open({ id: 7 });
  await page.answers[0]!(ok('Sleep'));
  // Out of view, the notice just leaves a mark; it runs when `triggerIn` is called.
  isFocused = false;
  PageRefresh.noticeRefresh('MyCourse');
  isFocused = true;
  act(() => PageRefresh.triggerIn('MyCourse'));
  expect([shown(), Base.__disableBack]).toEqual(['Sleep 7', false]);
  await page.answers[1]!(failed(code));
  expect(shown()).toContain(text);

  // The mark stays until it has brought something.
  act(() => PageRefresh.triggerIn('MyCourse'));
  await page.answers[2]!(ok('Anger'));
  // The third load succeeded and left no mark, so this starts nothing and the count stays at 3.
  act(() => PageRefresh.triggerIn('MyCourse'));
  expect([shown(), page.answers.length]).toEqual(['Anger 7', 3]);
});

// The first reply is overtaken by `renew` and dropped, so nothing has been drawn when the second
// fails. `outlives` therefore refuses to keep the screen, although nobody waits for that load.
test('a screen that waits for its first record tells when a later load has failed', async () => {
  const { page } = open();
  act(() => page.renew());
  await page.answers[0]!(ok('Sleep'));
  await page.answers[1]!(failed(-1001));
  expect(shown()).toContain(ERROR);
});

test('only a loading view that is in view holds the back key', async () => {
  const first = open();
  const second = open();
  await first.page.answers[0]!(ok('Sleep'));
  expect(Base.__disableBack).toBe(true);
  // No redraw happens here: whether the lock holds depends on the focus at the moment of reading.
  isFocused = false;
  expect(Base.__disableBack).toBe(false);
  isFocused = true;
  second.unmount();
  expect(Base.__disableBack).toBe(false);
  // It has no route of its own, so its loading view covers part of another screen and takes no
  // lock.
  render(<Courses parent={first.page} />);
  expect(Base.__disableBack).toBe(false);
});

// Ids are compared as texts, so '1' names the same record as 1 and the old drawing survives -1000.
// '2' names another one, which clears `__loaded` and lets the error view through.
test('without a connection a record doesn’t pass for the one that a link has named', async () => {
  class Course extends Courses {
    protected override readonly neededParams = ['id'];
  }
  const page = createRef<Course>();
  render(<Course ref={page} route={{ name: 'MyCourse', params: { id: 1 } }} />);
  await page.current!.answers[0]!(ok('Sleep'));
  act(() => void page.current!.refresh({ id: '1' }));
  await page.current!.answers[1]!(failed(-1000));
  expect(shown()).toContain('Sleep');
  act(() => void page.current!.refresh({ id: '2' }));
  await page.current!.answers[2]!(failed(-1000));
  expect(shown()).toContain(ERROR);
});

test('a tap on the error view loads again', async () => {
  const { page } = open();
  await page.answers[0]!(failed(-1000));
  fireEvent.click(screen.getByText('点击重新加载'));
  expect(shown()).toContain(LOADING);
  await page.answers[1]!(ok('Sleep'));
  expect(shown()).toContain('Sleep');
});

// Loads are numbered, and a reply whose number isn't the latest is not stored. The late 'first'
// thus neither replaces 'second' nor runs the hook's callback.
test('of overlapping loads only the latest counts', async () => {
  const { page } = open();
  act(() => void page.refresh({ id: 2 }));
  await page.answers[1]!(ok('second'));
  await page.answers[0]!(ok('first'));
  expect(shown()).toContain('second 2');
  expect(page.taken).toHaveBeenCalledTimes(1);
});

// Load 2 is answered before load 1. The late 'b' is thrown away, but `done` still runs, just once.
test('a load that a newer one has overtaken still calls back, so that its spinner stops', async () => {
  const { page } = open();
  await page.answers[0]!(ok('a'));
  const done = jest.fn();
  act(() => void page.refreshNoLoading({}, done));
  act(() => void page.refreshNoLoading());
  await page.answers[2]!(ok('c'));
  expect(done).not.toHaveBeenCalled();
  await page.answers[1]!(ok('b'));
  expect(done).toHaveBeenCalledTimes(1);
  expect(shown()).toContain('c');
});

// A load without the loading view doesn't clear the flag that the opening load has set, so even a
// forced redraw shows the loading view until a reply is taken.
test('the loading view stays until there is something to draw', async () => {
  const { page } = open();
  act(() => void page.refreshNoLoading({ id: 2 }));
  act(() => page._refresh());
  expect(shown()).toContain(LOADING);
  await page.answers[1]!(ok('Sleep'));
  expect(shown()).toContain('Sleep 2');
});

// `refresh` calls back when the loading view is drawn and again after the reply, which makes two;
// the quiet load adds one. Code 1050 drops the callback, so the count stays at 3.
test('callbacks: twice for a refresh, once without the loading view, none when signed out', async () => {
  const { page } = open();
  const done = jest.fn();
  act(() => void page.refresh({}, done));
  await page.answers[1]!(ok('a'));
  expect(done).toHaveBeenCalledTimes(2);
  act(() => void page.refreshNoLoading({}, done));
  await page.answers[2]!(ok('b'));
  expect(done).toHaveBeenCalledTimes(3);
  act(() => void page.refreshNoLoading({}, done));
  await page.answers[3]!(failed(1050));
  expect(done).toHaveBeenCalledTimes(3);
});

// The parameter skips `loadRemoteData` and leaves an empty record as data, hence 'nothing' beside
// the id.
test('a screen opened with "replaceScreen" draws at once', () => {
  const { page } = open({ replaceScreen: 'replaceScreen', id: 7 });
  expect(page.answers).toHaveLength(0);
  expect(shown()).toContain('nothing 7');
});

test('a refresh of a screen without a load draws it, calls back and frees the back key', () => {
  const { page } = open({ replaceScreen: 'replaceScreen' });
  const done = jest.fn();
  act(() => void page.refreshNoLoading({ id: 8 }, done));
  expect(shown()).toContain('nothing 8');
  expect(done).toHaveBeenCalledTimes(1);
  expect(Base.__disableBack).toBe(false);
});

// The later mark wins, so the page shows 2 and not 1. The third argument asks for a redraw without
// a load, which is why `answers` still has one entry.
test('a mark runs once, when its screen is shown again, and goes to the newest open screen', async () => {
  const { page } = open();
  await page.answers[0]!(ok('a'));
  isFocused = false;
  PageRefresh.noticeRefresh('MyCourse', { id: 1 }, true);
  PageRefresh.noticeRefresh('MyCourse', { id: 2 }, true);
  act(() => PageRefresh.triggerIn('MyCourse'));
  act(() => PageRefresh.triggerIn('MyCourse'));
  expect(shown()).toContain('a 2');
  expect(page.answers).toHaveLength(1);

  const second = open();
  const third = open();
  second.unmount();
  PageRefresh.noticeRefresh('MyCourse', { id: 3 });
  act(() => PageRefresh.triggerIn('MyCourse'));
  expect(third.page.answers).toHaveLength(2);
  // With the newer screens gone, the next mark falls to the oldest, which now loads for the second
  // time.
  third.unmount();
  PageRefresh.noticeRefresh('MyCourse', { id: 4 });
  act(() => PageRefresh.triggerIn('MyCourse'));
  expect(page.answers).toHaveLength(2);
});

// One notice is owed to both screens: `second` loads at the first trigger, and `page` still gets
// its turn after `second` has closed.
test('every open screen of a route shows what has changed', async () => {
  const { page } = open();
  await page.answers[0]!(ok('a'));
  const second = open();
  isFocused = false;
  PageRefresh.noticeRefresh('MyCourse');
  act(() => PageRefresh.triggerIn('MyCourse'));
  second.unmount();
  act(() => PageRefresh.triggerIn('MyCourse'));
  expect([page.answers.length, second.page.answers.length]).toEqual([2, 2]);
});

// Both notices come in the same tick and share one load, which makes two with the opening one.
test('marks for a screen in view run at once, as one', async () => {
  const { page } = open();
  await page.answers[0]!(ok('a'));
  await act(async () => {
    PageRefresh.noticeRefresh('MyCourse');
    PageRefresh.noticeRefresh('MyCourse');
  });
  expect(page.answers).toHaveLength(2);
});

// An empty text counts as missing, like null and undefined. The load is skipped before mounting,
// and the screen goes back once it has mounted.
test('a screen whose link lacks what it needs asks for nothing and closes', () => {
  const ask = jest.fn();
  class Detail extends Page {
    protected override readonly neededParams = ['id'];
    override naviBack = jest.fn();
    override loadRemoteData() {
      ask();
      return false as const;
    }
  }
  const page = createRef<Detail>();
  render(<Detail ref={page} route={{ name: 'NoteDetail', params: { id: '' } }} />);
  expect(page.current!.naviBack).toHaveBeenCalledTimes(1);
  expect(ask).not.toHaveBeenCalled();
});

// `finish` notifies the list before it looks at the code, so the list loads again in all three
// rows. The toast and the closing need error 0, which `failed(0)` supplies despite its name.
test.each([
  ['is done', 0, ['回复成功！'], 1],
  ['is refused', 2000, [], 0],
  ['goes unanswered', -1001, [], 0],
])('what shows a post loads anew when it %s', async (_, error, told, closed) => {
  const toasts: string[] = [];
  Event.addListener('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(String(msg)));
  const { page: list } = open();
  class Reply extends Page {
    override closeScreen = jest.fn();
    end = () => this.finish(failed(error), '回复成功！', 'MyCourse');
  }
  const form = createRef<Reply>();
  render(<Reply ref={form} />);
  await act(async () => form.current!.end());
  expect(list.answers).toHaveLength(2);
  expect(toasts).toEqual(told);
  expect(form.current!.closeScreen).toHaveBeenCalledTimes(closed);
});
