/*
 * Walks through the weekly share page by way of the harness's `app`: a parent shares a poster and
 * uploads a screenshot, an upload is refused, and a visitor is led to signing in. The tests open
 * the page by its deep link, act on the labels a user sees and check the texts that follow.
 */
import { expect, test } from './harness';

test('a parent shares the second poster of the week, uploads the screenshot and finds it in the record @submits', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://WeekShare' });
  await app.tap('立即分享');
  await app.swipe('选此海报', { x: -200 }, { x: 300, y: 300 });
  await app.page.waitForTimeout(400); // until the poster has come to rest
  await app.tap('选此海报');
  const text = '每天十五分钟，和孩子一起长大。扫码就能听，推荐给正在带娃的朋友！';
  await app.tap('换一换');
  await app.sees(text);
  await app.tap('一键复制并分享');
  await app.vendorSays('已发送');
  await app.sees('第1步：分享海报到朋友圈');
  const tracked = await app.deeds('track');
  expect(tracked.find(({ event }) => event === 'start_friends_share')).toMatchObject({
    properties: { poster_invitation_text: text, poster_association_content_type: 'course' },
  });

  // Opening the poster anew must still show the text picked with 换一换; two steps back then lead to
  // the upload button.
  await app.tap('立即分享');
  await app.tap('选此海报');
  await app.sees(text);
  await app.back();
  await app.back();

  // The wait starts before the tap and is awaited after it. Awaited first, it would block the very
  // tap that opens the chooser.
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('上传朋友圈截图');
  await (await chooser).setFiles('app/res/image/pic_week_example.png');
  await app.sees('上传成功', '审核中，预计3个工作日内审核完成', '重新上传');
  await app.tap('查看往期上传记录');
  await app.sees('审核中', '未通过');
});

test('a screenshot that isn’t taken leaves the task as it was', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://WeekShare' });
  await app.trouble({ path: '/column/v1/weekly_share_upload', code: 2000, msg: '本期活动已结束' });
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('上传朋友圈截图');
  await (await chooser).setFiles('app/res/image/pic_week_example.png');
  await app.sees('上传失败', '上传朋友圈截图');
});

test('a visitor reads about the task and signs in to take part', async ({ app }) => {
  await app.openAsVisitor('orlesk://WeekShare');
  await app.sees('暂未上传\n本周分享图片');
  await app.tap('立即分享');
  await app.sees('快捷登录/注册');
});
