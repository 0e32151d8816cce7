import { expect, test } from './harness';

test('a visitor signs in by SMS code and goes on to the course', async ({ app }) => {
  await app.openAsVisitor('orlesk://LearnDetail?courseID=3&needLogin=1');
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

test('who reads the terms and refuses WeChat can still look around', async ({ app }) => {
  await app.openAsVisitor('orlesk://AccountLogin');
  await app.tap('《隐私政策》');
  await app.sees('Venlora隐私政策');
  await app.back();

  await app.page.getByRole('checkbox').tap();
  await app.page.getByRole('button', { name: '微信登录' }).tap();
  await app.tap('拒绝');
  await app.sees('微信登录失败！');
  await app.tap('随便看看');
  await app.sees('首页');
});
