import { expect, test } from './harness';

test('a newcomer agrees to the policy, reads the guide and comes to the tabs', async ({ app }) => {
  await app.open();
  await app.tap('同意');
  await app.tap('下一页');
  await app.tap('马上进入');
  await app.sees('首页', '知识', '咨询', '我的');
});

test('a newcomer comes to the tabs without the service, too', async ({ app }) => {
  await app.open();
  await app.tap('同意');
  await app.trouble({ path: '/user/v1/config', drop: true });
  await app.tap('马上进入');
  await app.sees('无法连接到服务器，请稍后再试', '首页');
});

test('a signed-in parent comes to the tabs at once', async ({ app }) => {
  await app.openSignedIn();
  await app.sees('首页', '我的');
  expect(await app.requests('/user/v1/config')).toMatchObject([{ phone: app.phone, error: 0 }]);
});
