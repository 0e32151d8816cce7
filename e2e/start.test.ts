import { test } from './harness';

test('a newcomer opens the client and sees its first page', async ({ app }) => {
  await app.open();
  await app.sees('下一页');
});
