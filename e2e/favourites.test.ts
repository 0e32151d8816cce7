/*
 * Journeys through favourites, customer service, the promoter's card and the camps. Besides the
 * screens they check what the client did to the phone and vendors, through deeds(), and what
 * reached the service. Comparing whole lists there also catches an action done twice.
 */
import { expect, test } from './harness';

test('a parent looks through the favourites and drops some', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalHome' });
  await app.tap('我的收藏');
  await app.sees('收藏与关心', '第十二集');
  await app.tap('家庭会议怎么开');
  await app.page.getByRole('button', { name: '取消收藏' }).tap();
  await app.sees('已取消收藏');
  await app.back();
  await app.sees('挑食孩子的餐桌魔法');
  // The list beneath must have taken note of what was undone on the course's own screen.
  await expect(app.text('家庭会议怎么开')).toBeHidden();
  await app.scrollTo('~~我是有底线的~~');

  await app.tap('问答');
  await app.sees('22人关心  •  1个回答');
  await app.page.getByRole('button', { name: '取消关心' }).first().tap();
  await expect(app.text('22人关心  •  1个回答')).toBeHidden();
  const [care, ...more] = await app.requests('/qanda/care');
  expect(care!.params).toMatchObject({ ask_id: '7', ask_user_id: '1000042' });
  // One tap sends one request; a second could turn the care back on or count it twice.
  expect(more).toEqual([]);
  await app.scrollTo('搬家转学，孩子说想原来的朋友');
});

test('customer service is found in WeChat by its code or its name', async ({ app }) => {
  await app.openAsVisitor('orlesk://PersonalFeedbackIndex');
  await app.tap('点击复制');
  await app.sees('微信号复制成功！');
  // The same text answers two gestures: a tap copies the name, a long press saves the picture.
  await app.hold('点击复制');
  await app.sees('图片保存成功');
  // One picture in all, so the tap before has saved nothing.
  expect(await app.deeds('saveToAlbum')).toHaveLength(1);
});

test('a promoter shares the card', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAgentQRCode' });
  await app.tap('传播师');
  await app.tap('朋友圈');
  await app.vendorSays('发送失败');
  await app.sees('分享失败');
  await expect(app.text('分享至')).toBeHidden();
  // The share is recorded when it is handed to WeChat, so it is listed although it failed. It must
  // be a single one, sent as an image to the timeline.
  expect(await app.deeds('WeChat.share')).toEqual([
    expect.objectContaining({
      scene: 'timeline',
      content: expect.objectContaining({ kind: 'image' }),
    }),
  ]);
});

test('a visitor sees the camps and is asked to sign in for one', async ({ app }) => {
  await app.openAsVisitor('orlesk://TrainHome');
  await app.sees('火热报名', '报名已结束');
  await app.tap('作业独立营');
  await app.sees('快捷登录/注册');
  // Signing in comes first; the mini program must not have been started behind it.
  expect(await app.deeds('InvokeMiniApp.startMiniApp')).toEqual([]);
});

test('a camp opens in its mini program', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://TrainHome' });
  await app.tap('作业独立营');
  // Polled because deeds() reads the record at once and the start may come a moment after the tap.
  await expect
    .poll(() => app.deeds('InvokeMiniApp.startMiniApp'))
    .toEqual([expect.objectContaining({ path: 'pages/camp/campDetail/campDetail?id=32&s=1' })]);
});
