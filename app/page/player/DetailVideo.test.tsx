/*
 * Runs the lesson player inside a small course page, with a stream and a clock that the tests move
 * by hand. Each drawn stream is recorded, and the tests fire the callbacks in its props; requests
 * and reports are spied on and can be listed by path. Stored positions, the login state,
 * background playing and the phone outlive a single test. So the position and the finished flag
 * are reset before each one, and tests that switch a store on switch it off again.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Base } from '@/core/Base';
import { Event } from '@/core/Event';
import { Net } from '@/core/Net';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { VideoProcess } from '@/core/stores/VideoProcess';
import type { CourseDetailData } from '@/page/course/records';
import { Analytics } from '@/platform/analytics';
import { pressBack } from '@/platform/backChain';
import { phone } from '@/platform/standIns';
import * as system from '@/platform/system';
import { VideoView } from '@/platform/VideoView';

import { DetailVideo } from './DetailVideo';
import type { CoursePlayerHost } from './PlayerHost';

/** The stream, which the tests play by hand. */
const drawn: VideoView[] = [];
// A plain function, not an arrow, because this has to be the view that is being rendered.
jest.spyOn(VideoView.prototype, 'render').mockImplementation(function (this: VideoView) {
  drawn.push(this);
  return <></>;
});
/**
 * The view rendered last. It has to be asked for again after a retry, which puts a new view in its
 * place.
 */
const stream = () => drawn.at(-1)!;
/**
 * Only watched: the calls still go through to the real method.
 */
const seek = jest.spyOn(VideoView.prototype, 'seek');

/**
 * Status 0 would mean a finished lesson, so it starts with 1; is_show_sell has to be false as
 * well, since true counts as seen.
 */
const lesson = { name: '第一课', status: 1, duration: 100, size: 9, defi: [] };
const info = { course_id: 5, name: '课程', is_free: true, is_show_sell: false };
/**
 * Builds new objects on each call, because the player writes the status into the lesson and one
 * test's tick must not reach the next.
 */
const record = () => {
  const video = { ...lesson, scene_video: [{ ...lesson, id: 2, name: '第二课' }] };
  return { info, video, vip_give: null } as unknown as CourseDetailData;
};

/**
 * Plays the part of the host that the player asks for its record, the full screen and the next
 * lesson. Scene -1 is the main video.
 */
class CoursePage extends Page<{ fromPage?: string }, CourseDetailData> implements CoursePlayerHost {
  fullScreen = false;
  sceneID = -1;
  detailVideoReload = 0;
  detailVideo = createRef<DetailVideo>();
  course = record();

  chooseScene = jest.fn();
  onShareDonate() {}
  async changeFavorite() {}
  /**
   * The record is taken over at each drawing, so a test can replace course and refresh to give the
   * player another one.
   */
  override renderPage() {
    this.data = this.course;
    return (
      <DetailVideo
        ref={this.detailVideo}
        parent={this}
        video={this.data.video}
        courseID={5}
        onPlay={() => undefined}
        naviBuyVip={() => undefined}
      />
    );
  }
}

/**
 * Mounts a page of its own, so two can be open at once. The navigation keeps the listener
 * registered last, and cover calls it as if another screen had come up.
 */
function open() {
  const page = createRef<CoursePage>();
  let cover = () => {};
  const navigation = {
    addListener: (_blur: string, hear: () => void) => (cover = hear),
    setOptions() {},
  };
  const { unmount } = render(
    <NavigationContext value={navigation as never}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <CoursePage ref={page} />
      </SafeAreaProvider>
    </NavigationContext>,
  );
  // A function rather than a value, since the page may draw another player in the meantime.
  const player = () => page.current!.detailVideo.current!;
  return { page: page.current!, player, leave: unmount, cover: () => act(cover) };
}
/**
 * Declared below open, which works because open runs only when a test calls it.
 */
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

/**
 * The async act also lets promises settle that the callback has started, such as reading a stored
 * position.
 */
const load = () =>
  act(async () => stream().props.onLoad?.({ duration: 100, width: 16, height: 9 }));
const playTo = (currentTime: number) =>
  act(async () =>
    stream().props.onProgress?.({ currentTime, playableDuration: 100, duration: 100 }),
  );
const end = () => act(async () => stream().props.onEnd?.());
/**
 * Moves the fake clock only; it does not wait for promises.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const query = jest.spyOn(Base.prototype, 'query');
const report = jest.spyOn(Base.prototype, 'sendReport');
/**
 * Lists the queries before the reports, so the result says nothing about the order between the
 * two.
 */
const sent = (path: string) =>
  [...query.mock.calls, ...report.mock.calls].filter(([asked]) => asked === path);

beforeEach(async () => {
  jest.useFakeTimers();
  seek.mockClear();
  // The reset drops the calls and answers of the test before; after it, each request succeeds
  // unless a test says otherwise.
  for (const way of [query, report]) way.mockReset().mockResolvedValue({ result: { error: 0 } });
  VideoProcess.updateProcess(5, -1, 0);
  VideoProcess.updateFinish(5, -1, false);
});
afterEach(() => jest.useRealTimers());

test('a lesson goes on where it was left, also when it was closed before it played', async () => {
  const first = open();
  await load();
  await playTo(42);
  first.leave();

  // Opened and closed without any progress: this must not overwrite the 42 with 0.
  open().leave();

  open();
  await load();
  expect(seek).toHaveBeenCalledWith(42);
  await screen.findByText('已为您继续上次播放');
});

test('a lesson that ended begins anew, whatever its stream still reports', async () => {
  const { leave } = open();
  await load();
  await playTo(99);
  await end();
  // A late report after the end, which must not be stored as a place to go on from.
  await playTo(100);
  leave();
  open();
  await load();
  expect(seek).not.toHaveBeenCalled();
});

test('a position beyond what is served now, as after a membership, means the beginning', async () => {
  // The stored 100 is as long as the stream that load announces, so there is nothing left to go on
  // with.
  VideoProcess.updateProcess(5, -1, 100);
  open();
  await load();
  expect(seek).not.toHaveBeenCalled();
});

test('a screen that comes up over a lesson finds it quiet and the phone upright', async () => {
  const { page, player, cover } = open();
  await load();
  // Full screen first, so that the expected false shows that being covered has ended it.
  act(() => player().changeScreen());
  cover();
  expect([stream().props.paused, page.fullScreen]).toEqual([true, false]);
});

test('with playing in the background on, the system learns of every new player', () => {
  PlayBackground.update(true);
  const { leave } = open();
  expect(phone.deeds.at(-1)).toEqual({ what: 'playbackNotification', name: '第一课' });
  leave();
  PlayBackground.update(false);
  expect(phone.deeds.at(-1)).toEqual({ what: 'playbackNotification', name: null });
});

test('a lesson that plays in the background falls silent when another video starts', () => {
  PlayBackground.update(true);
  const first = open();
  const second = open();
  PlayBackground.update(false);
  expect([first.player().playing, second.player().playing]).toEqual([false, true]);
  expect(phone.deeds.at(-1)).toEqual({ what: 'playbackNotification', name: '第一课' });
});

// The picture is paused first, because the lock has to hide the bars in that state as well.
test('the lock takes the bars away from a paused picture, too', async () => {
  const { player } = open();
  await load();
  act(() => player().changeScreen());
  act(() => player().pause());
  fireEvent.click(screen.getByRole('button', { name: '锁定屏幕' }));
  pass(2000);
  expect(screen.queryByRole('button', { name: '播放' })).toBeNull();
});

test('watch time runs on while the page redraws and is reported once', async () => {
  const { page, player } = open();
  await load();
  pass(1500);
  act(() => page._refresh());
  pass(700);
  await playTo(50);
  act(() => player().pause());
  await end();
  const reports = sent('/video/v1/report').map(([, params]) => params);
  // 1500 and 700 milliseconds make 2.2 seconds, reported as 3, so the redraw in between has not
  // restarted the count. The rate is 50 of 100 seconds, and the end after the pause adds no second
  // report.
  expect(reports).toEqual([{ t_id: 5, v_id: 0, type: 1, rate: '0.50', second: 3 }]);
});

test('on an iPhone a lesson waits for a parent who is away, and what was shown counts', async () => {
  // On Android the player pauses when the app goes away, so the flag is switched for this test and
  // restored at its end.
  const android = jest.replaceProperty(system, 'isAndroid', false);
  const { page, leave } = open();
  await load();
  pass(1000);
  // Inactive doesn't stop the stream yet, so the second before it and the one after it both count:
  // 2 in the first report.
  act(() => phone.setAppState('inactive'));
  expect(stream().props.paused).toBe(false);
  pass(1000);
  act(() => phone.setAppState('background'));
  act(() => page._refresh());
  expect(stream().props.paused).toBe(true);
  // An hour in the background. It appears in neither report; the second holds only the 3 seconds
  // after the return.
  pass(3_600_000);
  act(() => phone.setAppState('active'));
  expect(stream().props.paused).toBe(false);
  pass(3000);
  leave();
  const reports = sent('/video/v1/report').map(([, params]) => params);
  expect(reports).toMatchObject([{ second: 2 }, { second: 3 }]);
  android.restore();
});

test('the back key in full screen reports what was watched, and no pause', async () => {
  const { player } = open();
  await load();
  act(() => player().changeScreen());
  pass(2000);
  act(() => player().pause());
  // These two seconds pass on a paused picture and must not lead to another report.
  pass(2000);
  act(() => void pressBack());
  expect(sent('/video/v1/report')).toHaveLength(1);
});

test('a visitor sends no watch reports', async () => {
  LoginState.updateVisitorState(true);
  const { leave } = open();
  await load();
  pass(5000);
  leave();
  // Set back before the check, so that a failing expectation doesn't leave the next tests with a
  // visitor.
  LoginState.updateVisitorState(false);
  expect(sent('/video/v1/report')).toEqual([]);
});

test('after the end, play starts again and a seek plays from its target', async () => {
  const { player } = open();
  await load();
  await playTo(99);
  await end();
  expect(stream().props.paused).toBe(true);
  act(() => player().seekTo(30));
  expect(stream().props.paused).toBe(false);
  act(() => player().changePlay());
  expect(stream().props.paused).toBe(true);
  // Exactly one call: the seek after the end goes straight to 30 and not to the beginning first.
  expect(seek.mock.calls).toEqual([[30]]);
  await end();
  act(() => player().changePlay());
  expect(seek).toHaveBeenLastCalledWith(0);
  expect(stream().props.paused).toBe(false);
});

test('a lesson is finished once the service knows; else the next play tells it again', async () => {
  const { page, player } = open();
  // The service refuses the first message. It is still sent only once in this play, although two
  // positions and the end follow, and the status stays 1.
  query.mockResolvedValue({ result: { error: 2000 } });
  await load();
  await playTo(98);
  await playTo(99);
  await end();
  expect(sent('/video/v1/seen')).toHaveLength(1);
  expect(page.course.video.status).toBe(1);

  query.mockResolvedValue({ result: { error: 0 } });
  act(() => player().changePlay());
  await playTo(98);
  await end();
  expect(page.course.video.status).toBe(0);
  // The service knows by now, so a third play adds nothing to the two messages.
  act(() => player().changePlay());
  await playTo(98);
  expect(sent('/video/v1/seen')).toHaveLength(2);
});

test('the end of a lesson is ticked in the record that the page has by then', async () => {
  const { page } = open();
  page.course.info = { ...page.course.info, is_free: true, is_show_sell: true };
  act(() => page._refresh());
  await load();
  // A new object with a status of 1. The tick has to land in this one and not in the record the
  // player was built with.
  page.course = record(); // bought, or given to a friend
  act(() => page._refresh());
  await playTo(98);
  await end();
  expect(page.course.video.status).toBe(0);
  screen.getByText('重新播放');
});

test('a lesson that ends while its finished flag is read is reported at its end', async () => {
  open();
  await load();
  // Both callbacks run in one synchronous step, so the end comes before any promise started by the
  // progress can settle.
  act(() => {
    stream().props.onProgress?.({ currentTime: 99, playableDuration: 100, duration: 100 });
    stream().props.onEnd?.();
  });
  // Lets those promises settle before the requests are counted.
  await act(async () => undefined);
  expect(sent('/video/v1/seen')).toEqual([
    ['/video/v1/seen', { t_id: 5, v_id: 0, type: 1, total: 100, duration: 99 }],
  ]);
});

test('the next lesson comes by itself, but not under another screen or out of sight', async () => {
  const { page } = open();
  const isOnTop = jest.spyOn(page as unknown as { isOnTop(): boolean }, 'isOnTop');
  await load();
  await end();
  pass(2000);
  // Two seconds after the end the count stands at 1, so one more second would bring the next
  // lesson.
  screen.getByText('1');
  // First another screen, then the background holds the count: 5 seconds of each change nothing.
  // Once both are over, the missing second is enough, and lesson 2 of the record is chosen.
  isOnTop.mockReturnValue(false);
  pass(5000);
  isOnTop.mockReturnValue(true);
  act(() => phone.setAppState('background'));
  pass(5000);
  expect(page.chooseScene).not.toHaveBeenCalled();
  act(() => phone.setAppState('active'));
  pass(1000);
  expect(page.chooseScene).toHaveBeenCalledWith(2);
});

test('a lesson asks about mobile data only until wifi is back', async () => {
  // Only the first question about the network is answered with mobile.
  jest.spyOn(Net, 'getNet').mockReturnValueOnce('mobile');
  open();
  await load();
  act(() => stream().props.onReady?.());
  screen.getByText(/^正在使用非WiFi网络/);
  act(() => Event.trigger(Event.NET_CHANGE, 'wifi'));
  expect(screen.queryByText(/^正在使用非WiFi网络/)).toBeNull();
  // Wifi takes the question away but doesn't start the stream.
  expect(stream().props.paused).toBe(true);
});

test('a stream that has stopped answering can be asked for anew from the same place', async () => {
  open();
  await load();
  await playTo(42);
  act(() => stream().props.onStalled?.());
  // 19 seconds are not enough for the retry button, the 20th brings it.
  pass(19_000);
  expect(screen.queryByText('刷新重试')).toBeNull();
  pass(1000);
  // With wifi the retry isn't held up by the question about mobile data.
  jest.spyOn(Net, 'getNet').mockReturnValue('wifi');
  fireEvent.click(screen.getByText('刷新重试'));
  await load();
  expect(seek).toHaveBeenCalledWith(42);
});

test('after a failure the retry goes on where the stream broke off', async () => {
  const track = jest.spyOn(Analytics, 'track');
  open();
  await load();
  await playTo(42);
  // Kept for comparison: the retry must draw a new view, and that one has to seek to 42 after its
  // own load.
  const broken = stream();
  act(() => stream().props.onError?.({ code: '4', message: 'not supported' }));
  expect(track).toHaveBeenCalledWith(
    'video_playing',
    expect.objectContaining({
      video_error_logs: '报错信息：{"code":"4","message":"not supported"}',
    }),
  );
  jest.spyOn(Net, 'getNet').mockReturnValue('wifi');
  fireEvent.click(screen.getByText('刷新重试'));
  expect(stream()).not.toBe(broken);
  await load();
  expect(seek).toHaveBeenCalledWith(42);
});
