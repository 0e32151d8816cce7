/*
 * Journeys that take a day card by sharing it, from the credits screen and from the list, and one
 * of a visitor who has to sign in first. The vendor's sheet decides whether a share counts.
 */
import { expect, test } from './harness';

test('a parent takes the card of the day by sharing it, at the second try', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://CreditsHome' });
  await app.tap('去分享');
  await app.tap('朋友圈');
  await app.vendorSays('取消');
  await app.sees('取消分享', '分享至');
  // Only a share that was sent may be reported, or a cancelled one would earn the points.
  expect(await app.requests('/column/v1/daySign_share_do')).toEqual([]);

  await app.tap('微信好友');
  await app.vendorSays('已发送');
  await app.sees('分享成功 +5积分', '分享至');
  await app.tap('取消');
  await app.sees('我的积分记录', '已完成');
});

test('the list of cards: what is taken there is marked, and a slow poster brings its share sheet', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://DayCardList' });
  const open = app.page.getByText('领取日签').filter({ visible: true });
  // count() doesn't wait, so the list has to be drawn before it is asked.
  await expect(open.first()).toBeVisible();
  const before = await open.count();
  await app.trouble({ path: '/column/v1/daySign_share_info', late: 1500 });
  await open.first().tap();
  await app.tap('朋友圈');
  await app.vendorSays('已发送');
  await app.sees('分享成功 +5积分');
  await app.back();
  // The locator looks at the page afresh each time, while before is a fixed number. Exactly the
  // card just taken must be missing.
  await expect(open).toHaveCount(before - 1);
});

test('a visitor reads the cards and signs in to take one', async ({ app }) => {
  await app.openAsVisitor('orlesk://DayCardList');
  await app.tap('领取日签');
  await app.sees('快捷登录/注册');
});
