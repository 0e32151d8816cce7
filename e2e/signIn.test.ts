/*
 * Walks through the ways into an account, by SMS code, WeChat, password and registration, and
 * checks where the client goes afterwards. Each test starts as a visitor, and a form is sent after
 * its consent checkbox has been ticked. The code 1111 is refused and 2468 accepted, so entering
 * them in turn also shows that a refused form can be corrected and sent again. Home is recognised
 * by a text of its feed, 直播预告.
 */
import { expect, test } from './harness';

test('a visitor signs in by SMS code and goes on to the course', async ({ app }) => {
  await app.openAsVisitor('orlesk://LearnDetail?courseID=3&needLogin=1');
  // This tap comes before the checkbox is ticked and with both fields empty; the missing consent
  // is what gets reported.
  await app.tap('登 录');
  await app.sees('请先同意用户隐私政策');
  await app.page.getByRole('checkbox').tap();

  const code = app.page.getByPlaceholder('输入验证码');
  await app.page.getByPlaceholder('请输入手机号').fill(app.phone);
  await app.tap('获取验证码');
  await app.sees('验证码发送成功', /^\d+s后再次获取$/);
  await expect(code).toBeFocused();

  await code.fill('1111');
  await app.tap('登 录');
  await app.sees('验证码错误');
  await code.fill('2468');
  await app.trouble({ path: '/home/v2/frame', silent: true }); // the course doesn't wait for Home
  await app.tap('登 录');
  await app.sees('登录成功', '课程列表');
});

test('who signs in comes back to the membership that was chosen, and to the tab of Home before', async ({
  app,
}) => {
  await app.openAsVisitor();
  const tab = app.page.getByRole('tab', { name: '家庭教育陪跑营' });
  await tab.tap();
  await app.happens('openLink', 'orlesk://VipHome');
  await app.sees('陪跑营权益');
  await app.page.getByRole('tab', { name: '课程会员' }).last().tap();
  // The visitor's price is 365 and the one after the sign-in 295. Seeing 295 therefore shows two
  // things: the chosen membership is back, and its price is no longer that of a visitor.
  await app.sees('价格:365元');
  await app.tap('立即加入');
  await app.signIn();
  await app.sees('价格:295元');
  // The block is repeated until it passes, so Back may be pressed several times. The short timeout
  // inside keeps one unheard press from using up the whole wait.
  await expect(async () => {
    await app.back(); // heard when the tabs below have loaded
    await expect(tab).toHaveAttribute('aria-selected', 'true', { timeout: 1000 });
  }).toPass();
});

test('who reads the terms and refuses WeChat can still look around', async ({ app }) => {
  await app.openAsVisitor('orlesk://AccountLogin');
  await app.tap('《隐私政策》');
  await app.sees('Venlora隐私政策');
  await app.back();

  await app.page.getByRole('checkbox').tap();
  await app.page.getByRole('button', { name: '微信登录' }).tap();
  await app.vendorSays('拒绝');
  await app.sees('微信登录失败！');
  await app.tap('随便看看');
  await app.sees('首页');
});

test('who leaves WeChat’s sign-in without a phone number is asked again, and then binds one', async ({
  app,
}) => {
  // An init script runs before the page's own scripts, so it has to be added before the client is
  // opened. The phone is handed over as an argument because the function runs in the browser and
  // cannot reach `app`.
  await app.page.addInitScript((weChatCode) => {
    Object.assign(window, { __phone: { weChatCode } });
  }, app.phone);
  await app.openAsVisitor();
  // The first pass goes back from the binding screen and cancels the sign-in; the second stops at
  // the binding screen, where the steps after the loop go on. The checkbox has to be ticked in
  // both passes.
  for (const leaves of [true, false]) {
    await app.tap('立即预约');
    await app.page.getByRole('checkbox').tap();
    await app.page.getByRole('button', { name: '微信登录' }).tap();
    await app.vendorSays('允许');
    await app.sees('绑定手机');
    if (!leaves) break;
    await app.back();
    await app.tap('取消');
  }
  // The sign-in form uses the same placeholder, and Playwright refuses to fill when several fields
  // match, so the last one in the page is taken.
  await app.page.getByPlaceholder('请输入手机号').last().fill(app.phone);
  await app.tap('获取验证码');
  await app.sees('验证码发送成功');
  await app.page.getByPlaceholder('输入验证码').last().fill('2468');
  await app.tap('登录');
  await app.sees('绑定成功', '直播预告');
});

test('what a link opens over the sign-in screen comes after the sign-in', async ({ app }) => {
  await app.openAsVisitor();
  await app.tap('立即预约');
  await app.sees('取消');
  await app.happens('openLink', 'orlesk://AccountSafe');
  // The link must not cover or replace the sign-in screen; its own screen is expected only after
  // the form has been sent.
  await app.sees('快捷登录/注册');
  await app.page.getByRole('checkbox').tap();
  await app.page.getByPlaceholder('请输入手机号').fill(app.phone);
  await app.page.getByPlaceholder('输入验证码').fill('2468');
  await app.tap('登 录');
  await app.sees('登录成功', app.phone);
});

test('a forgotten password is set anew, and signs in', async ({ app }) => {
  await app.openAsVisitor('orlesk://AccountPwd');
  await app.page.getByPlaceholder('请输入手机号').fill(app.phone);
  await app.tap('忘记密码');
  await app.sees('下一步');
  const code = app.page.getByPlaceholder('输入验证码');
  await code.fill('1111');
  await app.tap('下一步');
  await app.sees('验证码错误');
  await code.fill('2468');
  await app.tap('下一步');
  // 输入新密码 is also a part of 再次输入新密码, so without `exact` both fields would match.
  await app.page.getByPlaceholder('输入新密码', { exact: true }).fill('neu2026');
  // The second field is still empty here, which counts as two passwords that differ.
  await app.tap('确 认');
  await app.sees('两次密码不一致请修改');
  await app.page.getByPlaceholder('再次输入新密码').fill('neu2026');
  await app.tap('确 认');
  await app.sees('密码设置成功，请重新登录', '密码登录');

  await app.page.getByRole('checkbox').tap();
  await app.page.getByPlaceholder('密码（6~20位）').fill('neu2026');
  await app.tap('登 录');
  await app.sees('登录成功', '直播预告');
});

test('a new user registers with a password', async ({ app }) => {
  await app.openAsVisitor('orlesk://AccountRegister');
  // The account's own number is registered already, so another one is made from it. This works as
  // long as the number contains 150; otherwise it would stay unchanged.
  const phone = app.phone.replace('150', '108');
  await app.page.getByPlaceholder('请输入手机号').fill(phone);
  await app.page.getByPlaceholder('输入验证码').fill('1111');
  await app.page.getByPlaceholder('密码（6~20位）').fill('abc');
  // Code and password are both wrong at this point, and the password is reported first, without a
  // request to the service, as the count at the end shows.
  await app.tap('注 册');
  await app.sees('密码不能小于6位');
  await app.page.getByPlaceholder('密码（6~20位）').fill('neu2026');
  await app.tap('注 册');
  await app.sees('验证码错误');
  await app.page.getByPlaceholder('输入验证码').fill('2468');
  await app.trouble({ path: '/account/register', late: 4000 }); // later than other answers may come
  await app.tap('注 册');
  await app.sees('注册并登录成功', '直播预告');
  const ids = (await app.requests('/account/register')).map(({ params }) => params.req_id);
  // Three taps on 注 册 make two requests, the one with 1111 and the one with 2468, since the short
  // password sent none. The late answer must not lead to a third, and a new attempt needs an id of
  // its own.
  expect(ids).toEqual([expect.any(String), expect.any(String)]);
  expect(ids[0]).not.toBe(ids[1]);
});
