/*
 * Puts the app on a line that breaks, stays silent or answers late, and checks that screens keep
 * what they show and catch up afterwards. Trouble with a path concerns that request; without one
 * it is meant for the whole line. Waits for the app's own timeout get 20 seconds, as the usual
 * patience of an expectation would end first.
 */
import { expect, test } from './harness';

const OFFER = '开通会员看完整版 →';

// Makes one test per kind of trouble. They differ in the message: a dropped line is noticed at
// once, a silent one when the app gives up waiting.
for (const [line, trouble, message] of [
  ['is cut off', { drop: true }, '无法连接到服务器，请稍后再试'],
  ['stays silent', { silent: true }, '服务请求超时'],
] as const)
  test(`a course is paid while the line ${line}: its page stays, and shows it later @submits`, async ({
    app,
  }) => {
    await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=2' });
    await app.sees(OFFER);
    await app.happens('openLink', 'orlesk://LearnBuyCourse?courseID=2');
    await app.sees('支付方式');
    // Set after the course page has loaded and before paying, so that the payment goes through and
    // the reload of the course behind it fails.
    await app.trouble({ path: '/newcourse/detail', ...trouble });
    await app.tap('14.90 成长币  确认支付');
    await expect(app.text(message)).toBeVisible({ timeout: 20_000 });
    // The failed reload must leave the old page in place, offer included, instead of an error
    // view.
    await app.sees(OFFER);

    await app.endTrouble();
    // Opening another screen and coming back gives the course page a reason to load again, now on
    // a working line.
    await app.happens('openLink', 'orlesk://CreditsHome');
    await app.sees('我的积分');
    await app.back();
    await app.sees('课程购买成功');
    await expect(app.text(OFFER)).toBeHidden();
  });

test('the back key leads on while a tab waits for news that never come', async ({ app }) => {
  await app.openSignedIn();
  await app.tap('我的');
  await app.sees('我的订单');
  await app.happens('openLink', 'orlesk://LearnDetail?courseID=2');
  await app.sees(OFFER);
  await app.trouble({ silent: true });
  await app.back();
  await app.sees('我的订单');
  await app.page.keyboard.press('Escape');
  await app.sees('直播预告');
  await expect(app.text('服务请求超时')).toBeVisible({ timeout: 20_000 });
  // Checked again after the timeout message, because the late failure must not pull the parent
  // back to the tab that was left.
  await app.sees('直播预告');
  await app.tap('我的');
  await app.sees('我的订单');
});

test('a note whose deletion is answered late goes from the list that the parent is back at', async ({
  app,
}) => {
  const note = /^安静的家/;
  await app.openSignedIn({ link: 'orlesk://NoteList' });
  await app.tap(note);
  await app.page.getByRole('button', { name: '删除笔记' }).last().tap();
  await app.trouble({ path: '/column/v1/notes_delete', late: 4000 });
  await app.tap('确认');
  await app.page.keyboard.press('Escape');
  // The note must still be listed here, as its deletion is unanswered for four seconds. The
  // expectation below keeps retrying until the answer removes it.
  await app.sees('我的笔记', note);
  await expect(app.text(note)).toBeHidden();
});

test('a lecture that was reserved in one tab says so in the others', async ({ app }) => {
  await app.openSignedIn({ kind: '101' });
  await app.sees('立即预约');
  await app.tap('家庭教育陪跑营');
  await app.page.getByRole('tab', { name: '直播讲座' }).tap();
  await app.page.getByRole('button', { name: '立即预约' }).first().tap();
  await app.sees('已预约本期直播', '预约成功');
  // The first tab was loaded before the reservation, so it has to learn of it without being opened
  // anew.
  await app.tap('推荐');
  await app.sees('直播预告', '预约成功');
});
