import { type Client, expect, test } from './harness';

const placeOf = async (app: Client, text: RegExp) => (await app.text(text).boundingBox())!;

/** Pushes a row aside. */
async function swipeLeft(app: Client, text: RegExp) {
  const { x, y } = await placeOf(app, text);
  const { mouse } = app.page;
  await mouse.move(x + 150, y + 10);
  await mouse.down();
  await mouse.move(x + 50, y + 10, { steps: 5 });
  await mouse.up();
}

test('a parent opens a notification far down; the list begins anew with its mark', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://PersonalMessage' });
  await app.sees('通知');
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await app.scrollTo('新课上架：考试前后，父母怎么说');
  await app.tap('新课上架：考试前后，父母怎么说');
  await app.sees('课程列表');
  await app.back();
  await app.sees('果果妈回答了您的问题');
  await app.scrollTo('新课上架：考试前后，父母怎么说');
  const asked = (await app.requests('/msg/pull')).map(
    ({ params: { page, message_id } }) => `page ${page}, opened ${message_id}`,
  );
  expect([...new Set(asked)]).toEqual([
    'page 0, opened 0',
    'page 1, opened 0',
    'page 0, opened 1885',
    'page 1, opened 1885',
  ]);

  await app.open('orlesk://PersonalMessage');
  await app.sees('果果妈回答了您的问题');
  await expect(app.text('去开启')).toBeHidden();
});

test('a message is swiped aside and deleted, unless the service refuses', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAskMessage' });
  const [first, second] = [/^果果妈回答了您/, /^早起跑步的老徐回复了您/];
  await app.sees(first, second);
  await swipeLeft(app, first);
  await swipeLeft(app, second); // which brings the first one back
  const { y } = await placeOf(app, second);
  const tapDelete = () => app.page.touchscreen.tap(340, y + 10); // every row has such a button under it
  await app.trouble({ path: '/msg/delete', code: 2000, msg: '暂时不能删除', times: 1 });
  await tapDelete();
  await app.sees('暂时不能删除', second);
  await tapDelete();
  await expect(app.text(second)).toBeHidden();
  await app.sees(first);
});
