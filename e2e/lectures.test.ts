/*
 * Covers the lectures from the list to the player: finding and reserving one, recovering from a
 * failed load, the trial and the purchase, and the report on an episode. `press` and `seekTo` work
 * the player, and its clock tells whether the trial or the full recording is running. What the app
 * reports is read from `app.deeds` and `app.requests`.
 */
import { expect, test, type Client } from './harness';

const press = (app: Client, label: string) =>
  app.page.getByRole('button', { name: label, exact: true }).last().tap();

async function seekTo(app: Client, part: number) {
  // `part` is a share of the slider's width: with the slider at x = 40 and 300 wide, 0.97 taps at
  // x = 331, halfway down its height.
  const slider = (await app.page.getByLabel('播放进度').boundingBox())!;
  await app.page.touchscreen.tap(slider.x + slider.width * part, slider.y + slider.height / 2);
}

test('a parent finds a lecture by its kind and reserves the next one', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LiveHome' });
  await app.tap('学龄陪伴');
  const lecture = (name: string) => app.page.getByRole('button', { name, exact: true });
  await expect(lecture('青春期的沉默在说什么')).toBeInViewport();
  await app.tap('近期直播');
  await lecture('三岁看什么：早期性格的养成').tap();
  await app.tap('立即预约');
  await app.sees('已预约本期直播', '预约成功');
  await app.back();
  // The list behind must have learned of the reservation: its button now reads 预约成功, and a further
  // tap answers with a notice.
  await app.tap('预约成功');
  await app.sees('您已预约成功，无需重复预约哟~');
});

test('after a broken line one tap brings the lectures and their kinds', async ({ app }) => {
  // The screen shows two retry buttons. Each round starts afresh and taps another of them, and
  // that one tap must bring both the kinds and the lectures.
  for (const retry of ['重新加载', '点击重新加载']) {
    await app.trouble({ path: '/live/v1/*', status: 500 });
    await app.openSignedIn({ link: 'orlesk://LiveHome' });
    await app.sees('重新加载', '点击重新加载');
    await app.endTrouble();
    await app.tap(retry);
    await app.sees('学龄陪伴', '正在直播');
  }
});

test('a lecture is tried, bought with coins, and then plays in full', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LiveDetailHome?liveID=9' });
  await app.sees('直播已结束');
  await app.trouble({ path: '/live/live_detail_v2', status: 500 });
  await press(app, '播放');
  await app.sees('00:01', '02:00'); // whatever the service says of the lecture now
  await app.endTrouble();
  // In a trial of 02:00 this lands near 01:56, so the invitation at the end comes within seconds.
  await seekTo(app, 0.97);
  await app.sees('加入陪跑营 →');

  await app.happens('openLink', 'orlesk://BuyLive?liveID=9&isReview=1');
  await app.tap('4.90 成长币  确认支付');
  await press(app, '播放');
  // The length tells the versions apart: 02:00 was the trial, 01:08:00 is the whole lecture.
  await app.sees('00:01', '01:08:00');
  await press(app, '全屏');
  await app.tap('高清');
  await app.tap('流畅');
  await app.sees('流畅');
  const permissions = (await app.deeds('track')).map(
    ({ properties }) => (properties as Record<string, string>).is_live_have_permission,
  );
  // Events without this property are dropped first. What remains must be one without the right,
  // from before the purchase, then two with it.
  expect(permissions.filter(Boolean)).toEqual(['无权限', '有权限', '有权限']);

  await app.happens('openLink', 'orlesk://LiveDetailHome?liveID=11');
  await app.sees('不吼不叫的早晨');
  await expect(app.page.getByLabel('播放进度')).toBeHidden();
});

test('an episode of the series is reported once, when it was seen to its end', async ({ app }) => {
  const seeTheEnd = async () => {
    await app.tap('第一天上幼儿园');
    await press(app, '播放');
    await app.sees(/^00:0[1-9]$/);
    // If 0.935 of the slider reads 14:50 to 14:59, the episode lasts about sixteen minutes, so the
    // report is due a little before the very end.
    await seekTo(app, 0.935);
    await app.sees(/^14:5\d$/);
    await expect.poll(() => app.requests('/newlearn/seen')).toHaveLength(1);
    await app.back();
  };
  await app.openSignedIn({ link: 'orlesk://ColumnHome' });
  await seeTheEnd();
  // The second round expects the same total of one request, so seeing the episode again must not
  // add another.
  await seeTheEnd();
});
