import { test } from './harness';

test('a newcomer agrees to the policy, reads the guide and comes to the tabs', async ({ app }) => {
  await app.open();
  await app.tap('同意');
  await app.tap('下一页');
  await app.tap('马上进入');
  await app.sees('首页', '知识', '咨询', '我的');
});

test('a signed-in parent comes to the tabs at once', async ({ app }) => {
  await app.openSignedIn();
  await app.sees('首页', '我的');
});
