/*
 * Journeys on the home feed and among the articles: the bar of the course watched last, the
 * group's code, the gift for newcomers and an article read by a visitor. The first depends on the
 * direction of scrolling, the third on an answer that comes late.
 */
import { expect, test } from './harness';

test('the course watched last waits for who scrolls back up, until it is closed', async ({
  app,
}) => {
  await app.openSignedIn();
  await app.scrollTo('限时免费');
  // Moves by a set distance, down when positive, since here the direction matters and not what
  // comes into view.
  const scroll = async (distance: number) => {
    await app.page.mouse.move(195, 400);
    await app.page.mouse.wheel(0, distance);
  };
  const bar = app.text('上次观看');
  await expect(bar).toBeHidden();
  await scroll(-200);
  await expect(bar).toBeInViewport();
  // Down hides the bar again without closing it: the next move up brings it back, whereas after 关闭
  // it must stay away.
  await scroll(300);
  await expect(bar).toBeHidden();
  await scroll(-200);
  await app.tap('上次观看');
  await app.sees('课程列表', '阅读理解，从喜欢开始');
  await app.back();
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await expect(bar).toBeHidden();
  await app.page.waitForTimeout(900); // it has slid away
  await scroll(-200);
  await expect(bar).toBeHidden();
});

test('a parent saves the code of the parents’ group', async ({ app }) => {
  await app.openSignedIn();
  await app.sees('直播预告');
  await app.scrollTo('育儿锦囊');
  await app.page.getByRole('button', { name: '加入家长交流群' }).tap();
  await app.sees('家长免费学习交流');
  // A long press done by hand, as hold() finds its target by text and a picture has only a label.
  await app.page.getByLabel('群二维码，长按保存').click({ delay: 800 });
  await app.sees('二维码已保存');
  await expect(app.text('家长免费学习交流')).toBeHidden();
  expect(await app.deeds('saveToAlbum')).toHaveLength(1);
});

test('the gift for newcomers can be received as soon as its record has come', async ({ app }) => {
  // Holds the record back for 5 s, so the gift can be drawn before it; 免费领取 must then appear
  // without a reload.
  await app.trouble({ path: '/course/v1/required_course', late: 5000 });
  await app.openSignedIn({ kind: '100' });
  await app.sees('新人学习礼包', '活动还剩 4 天结束', '开始学习');
  await app.sees('免费领取');
});

test('a visitor leafs through the articles and reads one', async ({ app }) => {
  await app.openAsVisitor('orlesk://ArticleList');
  await app.sees('全部推荐文章');
  await app.scrollTo('~~我是有底线的~~');
  await app.tap('和孩子一起定手机约定，大人也要遵守');
  await expect(app.page.getByRole('button', { name: '分享' })).toBeVisible();
  // Opening the article reports it to the service; the id shows that it was the one tapped.
  const [read] = await app.requests('/article/stats');
  expect(read!.params).toMatchObject({ article_id: '13' });
});
