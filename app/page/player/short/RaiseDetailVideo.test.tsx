/*
 * Tests the short video player against a stream that is played by hand. The mocked VideoView draws
 * nothing but remembers its instances, so the tests can call the handlers in its props and watch
 * seeks and requests. Card stands for the host, and open() mounts it with a small navigation
 * double. Positions live in the shared VideoProcess store, through which two players of the same
 * video find each other's place.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Area } from '@/core/Area';
import { Base } from '@/core/Base';
import { Net } from '@/core/Net';
import { VideoProcess } from '@/core/stores/VideoProcess';
import { VideoView } from '@/platform/VideoView';

import { RaiseDetailVideo } from './RaiseDetailVideo';
import type { KnowledgeTip, ShortVideoHost } from './records';

/** The stream, which the tests play by hand. */
const drawn: VideoView[] = [];
// A function and not an arrow, because this must be the view being rendered.
jest.spyOn(VideoView.prototype, 'render').mockImplementation(function (this: VideoView) {
  drawn.push(this);
  return <></>;
});
/**
 * Looked up at each call: the props of the view drawn last. With two players mounted, that is the
 * one that rendered most recently.
 */
const stream = () => drawn.at(-1)!.props;
const seek = jest.spyOn(VideoView.prototype, 'seek');
const query = jest.spyOn(Base.prototype, 'query');
const seen = () => query.mock.calls.filter(([path]) => path === '/video/v1/seen');

/**
 * Must match the key the player builds from "raiseVideo" and the id of the tip below.
 */
const KEY = 'raiseVideo12';
/**
 * Makes a new object for each call, since the player writes to the status of the tip it was given.
 */
const tip = (status = 0) =>
  ({
    id: 12,
    name: '收手机',
    video: 'http://localhost/12.m3u8',
    version: 1,
    status,
  }) as KnowledgeTip;

/**
 * Both host methods are mocks: a change to full screen is only recorded, and a test opens the
 * second player itself.
 */
class Card extends Area<{ tip: KnowledgeTip; fullScreen?: boolean }> implements ShortVideoHost {
  fullScreen = this.props.fullScreen ?? false;
  player = createRef<RaiseDetailVideo>();
  changeScreenNewPage = jest.fn();
  replay = jest.fn();
  override renderArea() {
    return <RaiseDetailVideo ref={this.player} parent={this} video={this.props.tip} />;
  }
}

function open(video = tip(), fullScreen = false) {
  const card = createRef<Card>();
  const hear: Record<string, () => void> = {};
  const navigation = {
    addListener: (event: string, listener: () => void) => {
      // Keeps one listener per event, the latest, so that a test can fire it.
      hear[event] = listener;
      return () => undefined;
    },
    setOptions() {},
  };
  const { unmount } = render(
    <NavigationContext value={navigation as never}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <Card ref={card} tip={video} fullScreen={fullScreen} />
      </SafeAreaProvider>
    </NavigationContext>,
  );
  return {
    card: card.current!,
    player: card.current!.player.current!,
    leave: unmount,
    // Fires the focus event. Taking over awaits the stored position, so act has to be async to let
    // that finish.
    comeBack: () => act(async () => hear.focus!()),
  };
}
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, left: 0, right: 0, bottom: 0 };

/**
 * A length of 100 seconds makes each position in the tests a percentage as well.
 */
const load = () => act(async () => stream().onLoad?.({ duration: 100, width: 16, height: 9 }));
const playTo = (currentTime: number) =>
  act(async () => stream().onProgress?.({ currentTime, playableDuration: 100, duration: 100 }));
const end = () => act(async () => stream().onEnd?.());

// The store outlives a single test. Without this reset a video would start at an earlier test's
// position or already count as finished.
beforeEach(() => {
  seek.mockClear();
  query.mockReset().mockResolvedValue({ result: { error: 0 } });
  VideoProcess.updateProcess(KEY, -1, 0);
  VideoProcess.updateFinish(KEY, -1, false);
});

test('the card goes on where full screen stopped, and plays only when asked to', async () => {
  const { card, player, comeBack } = open();
  await load();
  await playTo(20);
  fireEvent.click(screen.getByRole('button', { name: '全屏' }));
  expect(card.changeScreenNewPage).toHaveBeenCalled();

  // The card stays mounted beneath. The second player has the same id and so finds the 20 seconds
  // that the first left when it paused.
  const page = open(tip(), true);
  await load();
  expect(seek).toHaveBeenLastCalledWith(20);
  await playTo(50);
  // Going back stops the page's player, which leaves 50 as the position for the card to pick up on
  // focus.
  act(() => void page.player.onBackAndroid());
  page.leave();

  await comeBack();
  expect(seek).toHaveBeenLastCalledWith(50);
  expect(player.playing).toBe(false);
});

test('neither a pause, a seek nor a redraw moves the video elsewhere', async () => {
  const { player } = open();
  await load();
  await playTo(20);
  act(() => player.pause());
  act(() => player.seekTo(70));
  act(() => player._refresh());
  // Compares all seeks of this test: loading at position 0, pausing and redrawing must add none to
  // the one asked for.
  expect(seek.mock.calls).toEqual([[70]]);
});

test('it is seen at nine tenths, and told again until the service has answered', async () => {
  const video = tip();
  open(video);
  await load();
  // An answer with an error: the report at 90 goes out, but the video isn't recorded as finished.
  query.mockResolvedValue({ result: { error: 2000 } });
  await playTo(89);
  expect(seen()).toHaveLength(0);
  await playTo(90);
  await end();
  expect(await VideoProcess.getFinish(KEY, -1)).toBe(false);

  // Now the service accepts. The first replay reports again, at 91, and the second finds the video
  // finished and stays silent at 92.
  query.mockResolvedValue({ result: { error: 0 } });
  fireEvent.click(screen.getByText('重新播放'));
  await playTo(91);
  await end();
  fireEvent.click(screen.getByText('重新播放'));
  await playTo(92);
  expect(seen().map(([, params]) => params)).toEqual([
    { t_id: 12, v_id: 0, type: 11, total: 100, duration: 90 },
    { t_id: 12, v_id: 0, type: 11, total: 100, duration: 91 },
  ]);
});

test('what the service counts as seen is not told again', async () => {
  // Status 1 marks the tip as seen from the start, so 95 of 100 seconds causes no report.
  open(tip(1));
  await load();
  await playTo(95);
  expect(seen()).toHaveLength(0);
});

test('over mobile data it waits for the user', async () => {
  // Set before open(), so that the player meets mobile data from its first moment. Even a ready
  // stream then waits for the button.
  jest.spyOn(Net, 'getNet').mockReturnValue('mobile');
  const { player } = open();
  await load();
  act(() => stream().onReady?.());
  expect(player.playing).toBe(false);
  fireEvent.click(screen.getByRole('button', { name: '继续播放' }));
  expect(player.playing).toBe(true);
  jest.mocked(Net.getNet).mockRestore();
});
