/*
 * Drives the message lists in a browser against a service whose requests can be read back and
 * whose answers can be bent. The first test judges the list by the pulls it sent, the second by
 * where the rows stand on the screen. Both start signed in, from a link that leads straight to a
 * list.
 */
import { expect, test } from './harness';

test('a parent opens a notification far down; the list begins anew with its mark', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://PersonalMessage' });
  await app.sees('通知');
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await app.scrollTo('好课推荐：高考前的家，安静就好');
  await app.tap('好课推荐：高考前的家，安静就好');
  await app.sees('课程列表');
  const asked = async () => {
    const pulls = (await app.requests('/msg/pull')).map(
      ({ params: { page, message_id } }) => `page ${page}, opened ${message_id}`,
    );
    // A Set keeps the order of first appearance, so repeated pulls drop out while the sequence can
    // still be compared as a whole.
    return [...new Set(pulls)];
  };
  await app.back();
  await expect.poll(asked).toContain('page 0, opened 335');
  await app.scrollTo('好课推荐：高考前的家，安静就好');
  expect(await asked()).toEqual([
    'page 0, opened 0',
    'page 1, opened 0',
    'page 0, opened 335',
    'page 1, opened 335',
  ]);

  await app.open('orlesk://PersonalMessage');
  await app.sees('优惠券提醒');
  await expect(app.text('去开启')).toBeHidden();
});

test('a message is swiped aside and deleted, unless the service refuses @submits', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://PersonalAskMessage' });
  const [first, second] = [/^程一诺回答了您/, /^林知夏回答了您/];
  await app.sees(first, second);
  const placeOf = async (text: RegExp) => (await app.text(text).boundingBox())!;
  const { x, y } = await placeOf(second);
  await app.swipe(first, { x: -100 });
  await app.swipe(second, { x: -100 }); // which brings the first one back
  // The place was measured before the swipes, so it holds only as long as the list keeps its
  // layout.
  const tapDelete = () => app.page.touchscreen.tap(340, y + 10); // every row has such a button under it
  await app.trouble({ path: '/msg/delete', code: 2000, msg: '暂时不能删除', times: 1 });
  await tapDelete();
  await app.sees('暂时不能删除');
  await expect.poll(async () => (await placeOf(second)).x).toBe(x); // the list has come anew
  // The renewed list has closed the row, so the button must be uncovered again.
  await app.swipe(second, { x: -100 });
  await tapDelete();
  await expect(app.text(second)).toBeHidden();
  await app.sees(first);
});
