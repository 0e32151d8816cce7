/*
 * Turns through the levels of a medal, where only a level that was reached may be shared, and
 * looks at the list of tasks that earn credits.
 */
import { expect, test } from './harness';

test('a parent shares the level of a medal that is on show, if it was reached', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalMedal' });
  await app.tap('持之以恒');
  await app.sees('持之以恒 Lv.3', '坚持学习21天');
  // Negative `x` turns to the next level, positive to the one before.
  const turn = (x: number) => app.swipe(/^持之以恒 Lv/, { x }, { x: 195, y: 220 });
  await turn(-150);
  await app.sees('持之以恒 Lv.4');
  await app.tap('去分享');
  await app.sees('勋章未点亮，不能分享哦！');

  await turn(150);
  await app.sees('持之以恒 Lv.3');
  await turn(150);
  await app.sees('持之以恒 Lv.2');
  await app.tap('去分享');
  await app.sees('Lv.2');
  await app.tap('微信好友');
  await app.vendorSays('已发送');
  await app.sees('分享成功', 'Lv.2');
  await app.tap('保存图片');
  await app.sees('保存成功', '持之以恒 Lv.2');
  const asked = await app.requests('/user/v1/medal_share');
  // A single request is expected: neither the refused Lv.4 nor saving the picture may report a
  // share.
  expect(asked.map(({ params }) => params.level)).toEqual(['2']);
});

test('a parent sees where credits come from and how to earn more', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://CreditsHome' });
  await app.sees('积分任务', '周周分享');
  await app.scrollTo('完善个人信息');
});
