/*
 * Drives the account and settings screens in a browser, from password and cancellation to
 * sign-out, WeChat binding and the privacy policy. Tests open a screen by its link, act on visible
 * texts, and use trouble to delay, fail or replace answers of the service. Where the screen alone
 * would not prove the result, they read the recorded requests. Trouble is set just before the step
 * it concerns, so that earlier steps run undisturbed.
 */
import { expect, test, type Client } from './harness';

/**
 * The match is exact because 输入新密码 is also part of 再次输入新密码, and last() would then pick the repeat
 * field. Visible fields count alone, as a covered screen may hold the same placeholder.
 */
const field = (app: Client, name: string) =>
  app.page.getByPlaceholder(name, { exact: true }).filter({ visible: true }).last();

test('a changed password signs in whose number it is, also when only that failed at first', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://AccountSafe' });
  await app.sees(app.phone);
  await app.tap('修改密码');
  // The number differs from the signed-in one in its prefix, so seeing it at the end proves that
  // the session moved to the other account.
  const other = app.phone.replace('150', '151');
  await field(app, '请输入手机号').fill(other);
  await app.tap('获取验证码');
  await app.sees('验证码发送成功');
  await expect(app.text('跳过')).toBeHidden();
  await field(app, '输入验证码').fill('2468');
  await app.tap('下一步');
  await field(app, '输入新密码').fill('neu2026');
  await field(app, '再次输入新密码').fill('neu2026');
  // The reset itself succeeds and just the login after it fails, once. The second tap therefore
  // has to repeat the login alone.
  await app.trouble({ path: '/account/login', status: 502, times: 1 });
  await app.tap('确 认');
  await app.sees('无法连接到服务器，请稍后再试');
  await app.tap('确 认'); // the code is spent: another reset would be refused
  await app.sees('密码修改成功', other);
  await app.back();
  await app.sees('直播预告');
});

test('who changes the password and doesn’t wait for it stays signed in', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://AccountSafe' });
  await app.sees(app.phone);
  const { phone } = app;
  await app.tap('修改密码');
  await field(app, '请输入手机号').fill(phone);
  await field(app, '输入验证码').fill('2468');
  await app.tap('下一步');
  await field(app, '输入新密码').fill('neu2026');
  await field(app, '再次输入新密码').fill('neu2026');
  // The answer comes after six seconds, when the parent has already left the form. The session
  // must still take up the result, which the next link puts to the test.
  await app.trouble({ path: '/account/resetpwd', late: 6000 });
  await app.tap('确 认');
  await app.back();
  await app.sees('密码修改成功', phone);
  await app.happens('openLink', 'orlesk://CancelAccountVerification'); // asks with the new token
  await app.sees('确认注销');
});

test('a parent who has read the terms cancels the account', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://AccountSafe' });
  await app.tap('注销账号');
  await app.tap('我已阅读并知晓《注销账号协议》');
  await app.tap('下一步');
  // Keeps the first three and the last four of eleven digits: 15000001234 becomes 150****1234.
  const masked = `150****${app.phone.slice(7)}`;
  await expect(field(app, '请输入手机号')).toHaveValue(masked);
  await app.tap('获取验证码');
  await app.sees('验证码发送成功');
  await app.back(); // and thinks it over
  await app.tap('下一步');
  // No second code was asked for after going back, so the one sent before must still be accepted.
  await field(app, '输入验证码').fill('2468');
  await app.tap('确认注销');
  await app.sees('注销账号成功', '随便看看');
  // The field shows the masked number, but the request must carry the full one. Matching against
  // an array of one also fails if the cancellation was sent twice.
  expect(await app.requests('/account/logout')).toMatchObject([{ phone: app.phone }]);
});

test('signing out reaches a slow service, too, and disturbs nobody who goes on', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://PersonalSetUp' });
  await app.trouble({ path: '/account/logout', late: 4000 });
  await app.tap('退出账号');
  await app.tap('随便看看');
  // Reads the log anew at each call, so that the poll below sees requests that arrive in the
  // meantime.
  const told = async () => (await app.requests('/account/logout')).map(({ phone }) => phone);
  await expect.poll(async () => (await told()).length).toBeGreaterThan(1);
  // The repeated requests must all name the parent who signed out, although the app has gone on as
  // a guest by then; the set folds the repeats into one number.
  expect(new Set(await told())).toEqual(new Set([app.phone]));
  await app.sees('直播预告');
});

test('the settings do what they say', async ({ app }) => {
  // The script has to be registered before the app opens, since it runs ahead of the page's own
  // code. The phone goes in as an argument because the function runs in the browser and can't
  // reach the test's variables.
  await app.page.addInitScript((weChatCode) => {
    Object.assign(window, { __phone: { weChatCode } });
  }, app.phone);
  await app.openSignedIn({ link: 'orlesk://PersonalSetUp' });
  await app.tap('清除缓存');
  await app.sees('缓存已清除', '0B');
  await app.tap('检查更新');
  await app.sees('已是最新版本');
  // From here on the check answers that there is an update; the tap before it needed the ordinary
  // answer.
  await app.trouble({ path: '/version/check', data: { update: true, desc: ['播放更流畅'] } });
  await app.tap('检查更新');
  await app.sees('播放更流畅');
  await app.back();
  await app.sees('有新版本');

  await app.tap('推送设置');
  const notifications = app.page.getByRole('switch', { name: '接收消息通知' });
  await expect(notifications).toBeChecked();
  await notifications.tap();
  await app.tap('关闭');
  await expect(notifications).not.toBeChecked();
  await app.back();

  await app.tap('账号与安全');
  await app.tap('微信');
  await app.vendorSays('允许');
  await app.sees('绑定成功', '已绑定');
  await app.tap('微信');
  await app.tap('解绑');
  await app.sees('解绑成功', '点击绑定');
});

test('who hears nothing of a change still reads whether WeChat is bound', async ({ app }) => {
  await app.page.addInitScript((weChatCode) => {
    Object.assign(window, { __phone: { weChatCode } });
  }, app.phone);
  await app.openSignedIn({ link: 'orlesk://AccountSafe' });
  // Both changes go through trouble on their answers, so the row can't rely on them and has to
  // show the binding as it is read afterwards.
  await app.trouble({ path: '/account/retie', broken: true });
  await app.trouble({ path: '/account/untie', broken: true });
  await app.tap('微信');
  await app.vendorSays('允许');
  await app.sees('已绑定');
  await app.tap('微信');
  await app.tap('解绑');
  await app.sees('点击绑定');
});

test('the privacy policy leads to those of others, and the back key closes it', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAboutUs' });
  await app.tap('《隐私政策》');
  const page = app.page.frameLocator('iframe');
  await page.getByRole('link', { name: '点击查看第三方隐私政策' }).first().tap();
  await expect(page.getByRole('heading', { name: '第三方隐私政策' })).toBeVisible();
  await app.back();
  // The link was followed inside the frame, yet one step back must remove the whole frame and not
  // just return to the first policy.
  await expect(app.page.locator('iframe')).toHaveCount(0);
  await app.sees('关于我们');
});
