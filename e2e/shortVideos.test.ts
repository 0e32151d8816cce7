/*
 * Plays short videos as a parent would, from the feed, over mobile data and from a direct link,
 * and checks playback by the displayed time, the video element and the recorded requests. The
 * tests share just the two titles and the button lookup. Whether a video runs or is halted is read
 * from which button is on offer, 暂停 or 继续播放.
 */
import { expect, test, type Client } from './harness';

const FIRST = '写作业前磨蹭，试试这个小约定';
const NEXT = '睡前总说“再玩一会儿”怎么办';

/**
 * Without `exact` a short label would also match longer names that contain it. The filter drops
 * matches that are not displayed, but a button that is merely scrolled out of view still counts.
 */
const button = (app: Client, label: string) =>
  app.page.getByRole('button', { name: label, exact: true }).filter({ visible: true });

test('a parent watches short videos in the feed and in full screen', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://RaiseKnowLedge' });
  await app.tap(FIRST);
  await app.sees(/^00:0[3-9]$/);
  await button(app, '全屏').tap();
  await app.sees(/^00:0[6-9]$/);
  await app.back();
  await app.sees(/^00:0[6-9]$/);
  await expect(button(app, '继续播放')).toBeVisible();

  await button(app, `播放 ${NEXT}`).tap();
  await expect(button(app, `播放 ${FIRST}`)).toBeVisible();
  await expect(button(app, '暂停')).toBeVisible();
  await app.page.mouse.move(195, 500);
  await app.page.mouse.wheel(0, 1500);
  // The video scrolled out of view was playing before, so the one button found here shows that it
  // has halted.
  await expect(button(app, '继续播放')).toHaveCount(1);
  await app.page.mouse.wheel(0, -1500);
  await expect(button(app, '继续播放')).toBeInViewport();

  const started = await app.requests('/video/v1/start');
  // The set drops repeated starts and keeps the order of the first ones: 2, 2, 3 passes, 3, 2 does
  // not.
  expect([...new Set(started.map(({ params }) => params.t_id))]).toEqual(['2', '3']);
});

test('over mobile data a short video waits for the parent, but only once', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://RaiseKnowLedge' });
  await app.sees(FIRST); // before its start the client hears of no network
  await app.happens('setNetwork', 'cellular');
  await app.tap(FIRST);
  await button(app, '继续播放').tap();
  await app.sees(/^00:0[2-9]$/);
  await button(app, '全屏').tap();
  const video = app.page.locator('video').last();
  // Getting past 10 seconds with no second tap on 继续播放 is what shows that the parent is asked
  // once.
  await expect
    .poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime))
    .toBeGreaterThan(10);
});

test('a short video that was seen can be watched again, shared, and leads to its course', async ({
  app,
}) => {
  await app.openAsVisitor('orlesk://RaiseVideoHome?tipID=2');
  await button(app, '暂停').waitFor();
  const video = app.page.locator('video');
  const length = () => video.evaluate((element: HTMLVideoElement) => element.duration);
  // The duration is NaN until the metadata has loaded, and NaN is not greater than 2, so this
  // waits. Seeking to NaN would throw.
  await expect.poll(length).toBeGreaterThan(2);
  await video.evaluate((element: HTMLVideoElement) => {
    element.currentTime = element.duration - 1.5;
  });
  await app.tap('重新播放');
  const position = () => video.evaluate((element: HTMLVideoElement) => element.currentTime);
  await expect.poll(position).toBeLessThan(3);
  const [seen] = await app.requests('/video/v1/seen');
  expect(seen?.params).toMatchObject({ t_id: '2', v_id: '0', type: '11' });

  for (const target of ['微信好友', '朋友圈']) {
    await button(app, '分享').first().tap();
    await app.tap(target);
    await app.vendorSays('已发送');
    await expect(app.text('分享至')).toBeHidden();
  }
  await app.happens('openLink', 'orlesk://RaiseVideoHome?tipID=3');
  // The start of video 2 is in the list already, so the latest entry is polled until the linked
  // video has started.
  const started = async () => (await app.requests('/video/v1/start')).at(-1)?.params.t_id;
  await expect.poll(started).toBe('3');
  await app.tap('睡前一小时：让孩子安稳入睡');
  await app.sees('干货资料');
});
