/*
 * Covers the parent's own data: the guide after the first sign-in, the profile, the children and
 * the personal tab for visitors and members. Forms are tried with untouched wheels, with missing
 * entries and during a slow save, and the recorded requests show what really reached the service.
 * Tracked events are checked as well, both for being sent and for being absent.
 */
import { expect, test } from './harness';

test('a new parent tells about the family after the first sign-in', async ({ app, context }) => {
  // Permission and position are set before the app opens, so that it finds both when it asks.
  // These coordinates become the Shanghai district below, saved as 310104.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ longitude: 121.47, latitude: 31.23 });
  // Swaps the first three digits and keeps the rest: 13912345678 would become 10812345678.
  app.phone = app.phone.replace(/^.../, '108');
  await app.openAsVisitor('orlesk://AccountLogin');
  await app.page.getByRole('checkbox').tap();
  await app.page.getByPlaceholder('请输入手机号').fill(app.phone);
  await app.page.getByPlaceholder('输入验证码').fill('2468');
  await app.tap('登 录');

  await app.sees('新人优惠券');
  await expect(app.text('权限通知')).toBeHidden();
  await app.page.getByRole('button', { name: '查看优惠券' }).tap();
  await app.sees('我的优惠券');
  // The permission notice has to wait until the coupon dialog and the screen opened from it are
  // done, so it is checked in both places.
  await expect(app.text('权限通知')).toBeHidden();
  await app.back();
  await app.tap('同意');
  await app.sees('上海市,上海市,徐汇区');
  await app.tap('女孩');
  await app.tap('选择孩子生日');
  await app.tap('确定');
  await app.tap('下一步');
  await app.tap('情绪管理');
  // Going back and forth again must keep the birthday and the first tag. The saved tag_ids hold
  // both choices, "2,5".
  await app.back();
  await app.sees('2016-01-01');
  await app.tap('下一步');
  await app.tap('专注力');
  await app.trouble({ path: '/user/v1/put_child', late: 2000 });
  await app.tap('开启学习之旅');
  await app.sees('首页');
  const saved = await app.requests('/user/v1/put_child');
  const told = { birth: '2016-01-01', sex: '2', loc: '310104', tag_ids: '2,5' };
  // Comparing the whole list also proves that the slow save was sent once.
  expect(saved.map(({ params }) => params)).toEqual([expect.objectContaining(told)]);
});

test("who doesn't want to tell goes back to Home", async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://AccountInitGuide' });
  await app.tap('取消');
  await app.back();
  await app.sees('直播预告');
});

test('a parent changes the profile, which rests while it is saved; a wheel that was only looked at changes nothing @submits', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://PersonalHome' });
  await app.tap('完善个人信息');
  await app.page.getByRole('button', { name: '编辑我的信息' }).tap();
  await app.tap('我的生日');
  await app.tap('确定');
  await app.tap('保存');
  await app.sees('我的孩子');
  // The birthday wheel was confirmed without being turned, so there is nothing to save and no
  // request may go out.
  expect(await app.requests('/personal/self')).toEqual([]);

  await app.page.getByRole('button', { name: '编辑我的信息' }).tap();
  const name = app.page.getByLabel('昵称');
  await name.fill('爱吃西瓜的小满妈妈');
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('头像');
  await (await chooser).setFiles('app/res/image/pic_girl.png');
  let answer = () => {};
  const isThrough = new Promise<void>((resolve) => (answer = resolve));
  await app.page.route('**/personal/self', async (route) => {
    // Holds the save open until the test has tried to type into the form.
    await isThrough;
    await route.continue();
  });
  await app.tap('保存');
  // Forced, because a plain tap would wait for a locked field to become enabled.
  await name.tap({ force: true });
  await app.page.keyboard.type('和豆豆');
  await expect(name).toHaveValue('爱吃西瓜的小满妈妈');
  answer();
  await app.sees('信息保存成功', '我的孩子', '爱吃西瓜的小满妈妈');
  await app.back();
  await app.sees('爱吃西瓜的小满妈妈', '我的学习');
});

test('children are added, edited and deleted, but never the last one @submits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAndChildInfo' });
  await app.tap('添加孩子');
  // Nothing is filled in yet, so this must bring up the hint instead of adding a child.
  await app.tap('完成');
  await app.sees('完善孩子的信息即可成功添加');
  await app.page.getByLabel('孩子昵称').fill('豆豆');
  for (const row of ['孩子性别', '孩子生日']) {
    await app.tap(row);
    await app.tap('确定');
  }
  await app.tap('完成');
  // Both wheels were confirmed as they stood, which gives a boy of age 0.
  await app.sees('添加成功', '男孩 0岁');

  await app.tap('豆豆');
  await app.page.getByLabel('孩子昵称').fill('小豆豆');
  await app.tap('孩子昵称'); // closes the keyboard, which the back key would do first
  await app.back();
  await app.sees('您修改的信息尚未保存，是否确认放弃？');
  await app.tap('取消');
  await app.tap('保存');
  await app.sees('小豆豆');

  await app.page.getByRole('button', { name: '删除小满' }).tap();
  await app.tap('确定');
  await app.sees('该孩子信息删除成功');
  await expect(app.text('小满')).toBeHidden();
  // One child is left, so no delete button of any name may remain.
  await expect(app.page.getByRole('button', { name: /^删除/ })).toBeHidden();
});

test('a visitor looks around the tab and is asked to sign in where an account is needed', async ({
  app,
}) => {
  await app.openAsVisitor('orlesk://PersonalHome');
  await app.sees('登录 / 注册', '*');
  await app.tap('我的收藏');
  await app.sees('快捷登录/注册');
  // The tap of a visitor ends at the sign-in and must not be counted as a use of the button.
  expect(await app.deeds('track')).not.toContainEqual(
    expect.objectContaining({ event: 'click_my_related_button' }),
  );
});

test('a member is told of messages and invited to stay one', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://PersonalHome' });
  const bell = app.page.getByRole('button', { name: '消息，有未读' });
  await bell.tap();
  await app.sees('优惠券提醒');
  await app.back();
  await expect(bell).toBeHidden();
  await app.tap('首页');
  await app.sees('直播预告');
  await expect(bell).toBeHidden();
  await app.tap('我的');
  await app.tap('续费会员');
  expect(await app.deeds('track')).toContainEqual(
    expect.objectContaining({ properties: { my_button_name: '续费会员' } }),
  );
});
