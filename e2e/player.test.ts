/*
 * Plays lessons in a real browser page through the `app` client and checks what a parent sees,
 * what the service is asked and what the video element does. A test usually signs in, opens a
 * course and presses play, then waits for a time such as 00:01 to appear, which proves that the
 * film is running. Faults of the network or the service are switched on between these steps, so
 * their place in the order matters. Where a plain tap is too coarse, raw touch events are sent.
 */
import { expect, test, type Client } from './harness';

const COURSE = '孩子发脾气时，先做这三件事';

/**
 * The name must match exactly, because 播放 is also the beginning of 播放速度 and 播放进度. Where several
 * buttons bear the same name, the last in the document is tapped.
 */
const press = (app: Client, label: string) =>
  app.page.getByRole('button', { name: label, exact: true }).last().tap();

async function fingerOn({ page }: Client) {
  // Playwright's own tap puts the finger down and lifts it at once. The DevTools protocol sends
  // each phase by itself, so a finger can rest or move between two steps; it needs a Chromium
  // browser.
  const finger = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x, y }],
    });
}

test('a lesson watched to its end is reported and starts afresh the next time', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await press(app, '播放');
  await app.sees(/^00:0[1-9]$/);
  await press(app, '播放速度');
  await app.tap('2.0X');
  const slider = (await app.page.getByLabel('播放进度').boundingBox())!;
  // At 92% of the slider the rest of the film is short, and at double speed it ends well within
  // the 20 seconds allowed below.
  await app.page.touchscreen.tap(slider.x + slider.width * 0.92, slider.y + slider.height / 2);
  await expect.poll(() => app.requests('/video/v1/seen'), { timeout: 20_000 }).toHaveLength(1);
  await expect(app.page.getByRole('button', { name: '暂停' })).toBeHidden({ timeout: 20_000 });
  await app.back();
  await app.tap(COURSE);
  await press(app, '播放');
  // A position kept from the first viewing would show a time near the end; a start from zero
  // passes through 00:01 to 00:09.
  await app.sees(/^00:0[1-9]$/);
});

test('a stream that fails can be tried again, and mobile data is used only on request', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  // The fault is set before play is pressed, so that it meets the first request for the stream.
  await app.trouble({ path: '/newres/downloadm3u8', status: 500 });
  await press(app, '播放');
  await app.sees('视频播放失败或已下架，请点击重试 或 退出重进');
  await app.endTrouble();
  await app.happens('setNetwork', 'cellular');
  await app.tap('刷新重试');
  await app.sees(/^正在使用非WiFi网络，播完预计消耗\d+M$/);
  await app.tap('继续播放');
  await press(app, '播放');
  // The pattern leaves out 00:00 and 00:01, so a first frame that stands still is not enough.
  await app.sees(/^00:0[2-9]$/);
  await press(app, '全屏');
  await app.sees('流畅');
  const streams = await app.requests('/newres/downloadm3u8');
  // Earlier requests, the failed one among them, are in the list as well; the last one shows the
  // quality in use.
  expect(streams.at(-1)?.params.defi).toBe('LD');
});

test('a finger that lies on the picture while the video begins leaves swipes as they are', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  // The delay of a second leaves time to put the finger down while 加载中 is still shown.
  await app.trouble({ path: '/newres/downloadm3u8', late: 1000 });
  await press(app, '播放');
  await app.sees('加载中');
  const touch = await fingerOn(app);
  await touch('touchStart', 195, 150);
  await expect(app.text('加载中')).toBeHidden();
  await touch('touchEnd');
  await touch('touchStart', 300, 80);
  // Eight moves of 10 pixels each, from y = 90 to y = 160, make one downward swipe on the right
  // side. It must still change the volume after the earlier touch that began during loading.
  for (let y = 90; y <= 160; y += 10) await touch('touchMove', 300, y);
  await expect(app.page.locator('video')).not.toHaveJSProperty('volume', 1);
  await touch('touchEnd');
});

test('a film that the network has stopped waits for the parent', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LearnIntroVideo?videoId=1' });
  await expect(app.page.locator('video')).toHaveJSProperty('paused', false);
  await app.happens('setNetwork', 'cellular');
  await app.sees('今日非WiFi环境下自动播放');
  await app.happens('setNetwork', 'none');
  await app.sees('当前网络不可用，请检查网络');
  await app.happens('setNetwork', 'wifi');
  await expect(app.text('刷新重试')).toBeHidden();
  // The return of Wi-Fi takes the error away but must not start the film; it runs again after the
  // press below.
  await expect(app.page.locator('video')).toHaveJSProperty('paused', true);
  await press(app, '播放');
  await app.sees(/^00:0[3-9]$/);
});

test('fingers on the picture pause, seek and dim it', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await press(app, '播放');
  await app.sees(/^00:0[1-9]$/);
  await app.page.mouse.dblclick(200, 100);
  await expect(app.page.getByRole('button', { name: '播放', exact: true })).toBeVisible();
  const picture = { x: 60, y: 80 };
  await app.swipe(COURSE, { x: 240 }, picture);
  // The swipe of 240 pixels to the right has to land between 00:10 and 00:19, which playing alone
  // would not reach so soon.
  await app.sees(/^00:1\d$/);

  const dimming = () => app.page.evaluate(() => document.documentElement.style.filter);
  await app.swipe(COURSE, { y: 240 }, picture);
  expect(await dimming()).toBe('brightness(0.3)');
  await app.back();
  // The filter sits on the root element, which outlives the player, so leaving the screen has to
  // clear it.
  await expect.poll(dimming).toBe('');
});

test('a tap on the bare picture brings the controls back and presses none of them', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await press(app, '播放');
  const button = (label: string) => app.page.getByRole('button', { name: label, exact: true });
  const placeOf = async (label: string) => (await button(label).boundingBox())!;
  const tapBarePicture = async ({ x, y }: { x: number; y: number }) => {
    // The tap counts as one on the bare picture only after the controls have gone, hence the long
    // wait.
    await expect(button('暂停')).toBeHidden({ timeout: 15_000 });
    await app.page.touchscreen.tap(x + 20, y + 20);
  };
  await tapBarePicture(await placeOf('暂停'));
  await press(app, '全屏');
  // The place is measured before the lock is pressed, because a button that isn't visible has no
  // bounding box.
  const gift = await placeOf('赠课');
  await press(app, '锁定屏幕');
  await tapBarePicture(gift);
  await expect(button('解锁屏幕')).toBeVisible();
  const touch = await fingerOn(app);
  await touch('touchStart', 195, 150);
  for (let y = 160; y <= 230; y += 10) await touch('touchMove', 195, y);
  await touch('touchEnd'); // the browser reports who would prevent a click that doesn't come
  // A film that still plays shows that neither the taps nor the swipe reached the pause button.
  await expect(app.page.locator('video')).toHaveJSProperty('paused', false);
});

test('in full screen the next course follows on the last lesson, and the phone lies on', async ({
  app,
}) => {
  const turns: string[] = [];
  await app.page.exposeFunction('tellTurn', (value: string) => turns.push(value));
  // The script runs when a page loads, so it has to be registered before `openSignedIn`. It hands
  // orientation messages from the page to the `turns` array of the test.
  await app.page.addInitScript(() =>
    window.addEventListener('message', ({ data }) => {
      if (data.type === 'orientation')
        (window as unknown as { tellTurn(value: string): void }).tellTurn(data.value);
    }),
  );
  await app.openSignedIn({ kind: '101' });
  await app.tap(COURSE);
  await press(app, '播放');
  await press(app, '全屏');
  await app.page.setViewportSize({ width: 844, height: 390 });
  await press(app, '选集');
  await app.page.getByRole('radio').last().tap();
  await app.sees(/^00:0[1-9]$/);
  // One second before the end, the film finishes by itself and the move to the next course begins.
  await app.page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 1;
  });
  await app.sees('重新播放');
  // Turns up to here are left out; from here to the running next course no portrait may be asked
  // for.
  const before = turns.length;
  await app.sees(/^00:0[2-9]$/);
  expect(turns.slice(before)).not.toContain('portrait');
  await app.back();
  await expect.poll(() => turns.at(-1)).toBe('portrait');
});
