/*
 * Follows a note from writing to sharing and deletion, with the service made to refuse, fail or
 * lag on the way. What counts is as much the requests that were sent as what the screen shows: a
 * retry must not submit a note twice, and text typed during a submission must not slip in.
 * Pictures come through the browser's file chooser.
 */
import { expect, test } from './harness';

test('a parent notes what a course has moved and shares it with a friend', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=5' });
  await app.page.getByRole('button', { name: '写笔记' }).tap();
  const text = app.page.getByPlaceholder('记录心得，记录爱～');
  await text.fill('今天轮到他读给我听。加微信一起打卡！');
  // The wait has to begin before the tap, or the chooser could open unnoticed.
  const chooser = app.page.waitForEvent('filechooser');
  await app.page.getByRole('button', { name: '添加图片' }).tap();
  await (await chooser).setFiles('app/res/image/pic_girl.png');
  await expect(app.page.getByRole('button', { name: '删除图片' })).toBeVisible();
  await app.tap('发布');
  await app.sees(/^您所编辑的内容可能含有敏感词汇/);

  await text.fill('今天轮到他读给我听。');
  // Publishing submits the note and then asks for its poster. The failure strikes that second
  // step, once, when the note is already stored.
  await app.trouble({ path: '/column/v1/notes_share', times: 1, code: 2000, msg: '海报还没画好' });
  await app.tap('发布');
  await app.sees('海报还没画好');
  await app.tap('发布');
  await app.sees('今天轮到他读给我听。', '我的第 9 条育儿笔记');
  // Publish was tapped three times, yet two submissions are expected: the refused text and the
  // corrected one. The third tap fetches just the poster; submitting again would add a third entry
  // here.
  const sent = await app.requests('/column/v1/notes_submit');
  expect(sent.map(({ params }) => params.content)).toEqual([
    expect.stringMatching(/^今天轮到他读给我听。加微信一起打卡！<img src="[^"]+">$/),
    expect.stringMatching(/^今天轮到他读给我听。<img src="[^"]+">$/),
  ]);

  await app.tap('微信好友');
  await app.vendorSays('已发送');
  await app.sees('分享成功');
  await app.page.getByRole('button', { name: '返回' }).last().tap();
  await app.tap('不再提示');
  await app.tap('我知道啦');
  await app.sees('课程列表');
});

test('a parent looks through the notes and deletes some @submits', async ({ app }) => {
  await app.openSignedIn();
  await app.tap('我的');
  await app.tap('我的笔记');
  await app.tap(/^安静的家/);
  await app.page.getByRole('button', { name: '删除笔记' }).last().tap();
  await app.tap('确认');
  await app.sees('我的笔记', /^把计划交给小满自己写/);
  await expect(app.text(/^安静的家/)).toBeHidden();

  await app.page.getByRole('button', { name: '删除笔记', exact: true }).first().tap();
  await app.tap('确认');
  await expect(app.text(/^把计划交给小满自己写/)).toBeHidden();
  await app.scrollTo('~~我是有底线的~~');
  await app.sees(/^抢东西的时候/);
});

test('a parent writes on while pictures are sent, but not while the note is @submits', async ({
  app,
}) => {
  const { page } = app;
  await app.openSignedIn({ link: 'orlesk://LearnNote?courseID=5' });
  const text = page.getByPlaceholder('记录心得，记录爱～');
  const addPicture = async () => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '添加图片' }).tap();
    await (await chooser).setFiles('app/res/image/pic_girl.png');
  };
  // Three seconds leave room to type and to add a second picture while the first is still on its
  // way.
  await app.trouble({ path: '/image/v1/imgUpload', late: 3000 });
  await text.fill('今天');
  await addPicture();
  await app.sees('图片上传中');
  await text.tap();
  await page.keyboard.type('轮到他读给我听。');
  await addPicture();
  await expect(page.getByRole('button', { name: '删除图片' })).toHaveCount(2);
  await expect(app.text('图片上传中')).toBeHidden();

  let answer = () => {};
  // The promise runs its function at once, so answer already is the resolver when the route starts
  // to wait for it.
  const isThrough = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/column/v1/notes_submit', async (route) => {
    await isThrough;
    await route.continue();
  });
  await app.tap('发布');
  // A forced tap skips Playwright's wait for an enabled field, which would stall if the field is
  // locked.
  await text.tap({ force: true });
  await page.keyboard.type('这句来晚了。');
  await expect(text).toHaveValue('今天轮到他读给我听。');
  answer();
  await app.sees('我的第 9 条育儿笔记');
});
