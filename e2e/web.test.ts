/*
 * Opens web pages in the in-app browser and checks what they can make the client do, what they
 * learn about the user, and how they stack with other screens. `openSite` signs in, opens a page
 * of the service and returns its address and its frame, through which the tests act as the page
 * itself. The screens below are checked by going back one at a time.
 */
import type { Frame } from '@playwright/test';

import { expect, test, type Client } from './harness';

/** Opens a page of the service's site in the in-app browser. */
async function openSite(app: Client, path: string) {
  const site = `${process.env.SERVICE_ADDRESS}/wap${path}`;
  // The address can have a query of its own, such as `?id=1&us=`. Unencoded, its ampersand would
  // end the `url` parameter early.
  await app.openSignedIn({ link: `orlesk://Browser?url=${encodeURIComponent(site)}` });
  await expect(app.page.locator('iframe')).toBeVisible();
  // The first frame is the client's own page, so the second is the browser's, and it exists only
  // once the iframe is there. The same frame object stays usable when the page inside navigates.
  return { site, frame: app.page.frames()[1]! };
}

async function tapAll(frame: Frame) {
  // `all` does not wait and lists the buttons present at that moment, so the page must have loaded
  // before.
  for (const button of await frame.getByRole('button').all()) await button.tap();
}

test('a page of another site may name itself, and nothing else', async ({ app }) => {
  const { site, frame } = await openSite(app, '/');
  const webToken = () => app.page.evaluate(() => localStorage.getItem('LOGIN_WEBUS'));
  const before = await webToken();

  // The same server answers under both names, but for the browser they are different origins. The
  // path ends in a slash, so the group pages can be appended directly.
  const foreign = site.replace('localhost', '127.0.0.1');
  for (const group of ['share', 'open', 'account', 'odd', 'title']) {
    await frame.goto(`${foreign}messages/${group}`);
    await tapAll(frame);
  }
  // The title group came last, so its page is still loaded. The title is the one request from a
  // foreign page that may have an effect.
  await frame.getByRole('button', { name: '指定原生标题' }).tap();

  await app.sees('原生标题');
  // A single iframe means that none of the taps has opened another page.
  await expect(app.page.locator('iframe')).toHaveCount(1);
  await expect(app.text('分享至')).toBeHidden();
  expect(await webToken()).toBe(before);
  const reports = (await app.deeds('track')).map(({ event }) => String(event));
  expect(reports.filter((event) => event.startsWith('invite'))).toEqual([]);
});

test('a page that leads to another one, or to a course with one, is still there behind it', async ({
  app,
}) => {
  const { site, frame } = await openSite(app, '/messages/open');
  // The second round shows that the page still works after a return, and that the same link can be
  // opened again.
  for (let visit = 1; visit <= 2; visit++) {
    await frame.getByRole('button', { name: '用链接打开文章' }).tap();
    // Waiting until the article covers the page keeps Back from being pressed too early and
    // leaving the page itself.
    await expect(app.text('打开页面')).toBeHidden();
    await app.back();
    await app.sees('打开页面');
  }
  await frame.getByRole('button', { name: '打开课程' }).tap();
  await app.sees('课程列表');
  // This turns the address of the page in view into that of an article on the same site, ending in
  // `article?id=2`.
  const article = encodeURIComponent(site.replace('messages/open', 'article?id=2'));
  await app.happens('openLink', `orlesk://Browser?url=${article}`);
  await expect(app.text('课程列表')).toBeHidden();
  await app.back();
  await app.sees('课程列表');
  await app.back();
  await app.sees('打开页面');
});

test('a link opens its page over the one in view, which stays as it was left', async ({ app }) => {
  const { site, frame } = await openSite(app, '/messages/open');
  await frame.getByRole('link', { name: '在本页打开文章' }).tap();
  await expect(frame.getByText('记住这三点')).toBeVisible();
  // The field exists only in the loaded document. Were the page loaded again on the way back, the
  // field and its answer would be lost.
  await frame.evaluate(() => {
    const field = document.createElement('input');
    field.placeholder = '孩子几岁了';
    document.body.prepend(field);
  });
  const answer = frame.getByPlaceholder('孩子几岁了');
  await answer.fill('七岁');
  const tapLink = () => app.happens('openLink', `orlesk://Browser?url=${encodeURIComponent(site)}`);
  await app.page.waitForTimeout(500); // until no tap can belong to the one that opened the page
  // Both taps ask for the same page, yet the single Back below has to uncover the first one, so
  // just one may open.
  await Promise.all([tapLink(), tapLink()]); // a double tap
  await app.sees('打开页面');
  await app.back();
  await expect(answer).toBeVisible();
  await expect(answer).toHaveValue('七岁');
});

test('a page of the service leads to the app’s screens by links, too', async ({ app }) => {
  const { frame } = await openSite(app, '/');
  // `void` keeps the assigned address from becoming the result of the evaluation.
  await frame.evaluate(() => void (location.href = 'orlesk://AccountSafe'));
  await app.sees('账号与安全');
});

test('a page whose share card is slow to come is shared once', async ({ app }) => {
  await app.openSignedIn();
  await app.trouble({ path: '/promote/v1/share', late: 4000 });
  // The event is sent straight to the element, so the second picture need not be in view or free
  // of cover, as a real tap would require.
  await app.page.getByRole('button', { name: '活动图片' }).nth(1).dispatchEvent('click');
  const share = app.page.getByRole('button', { name: '分享' });
  await share.tap();
  await expect(share).toBeHidden(); // a second tap would ask again
  await app.sees('分享至');
  await expect(share).toBeVisible();
});

test('a page that closes itself late leaves alone what was opened over it', async ({ app }) => {
  const { frame } = await openSite(app, '/messages/open');
  await frame.getByRole('button', { name: '联系客服' }).tap();
  await expect(app.text('打开页面')).toBeHidden();
  const behind = app.page.locator('iframe');
  await expect(behind).toHaveCount(1);
  // The message is sent from inside the covered frame, so it comes from the page below and not
  // from the screen in view.
  await frame.evaluate(() => window.parent.postMessage(JSON.stringify({ action: 'back' }), '*'));
  await expect(behind).toHaveCount(0);
  // Home must not show yet: the page behind has gone, and what was opened over it stays. The next
  // Back then leads straight to Home.
  await expect(app.text('直播预告')).toBeHidden();
  await app.back();
  await app.sees('直播预告');
});

test('a page of the service is shared without the token of the user', async ({ app }) => {
  const { frame } = await openSite(app, '/article?id=1&us=');
  await expect(frame.getByText('已登录')).toBeVisible();
  // The address is read inside the frame, so it is the one the page was really loaded with, query
  // included.
  await frame.evaluate(() =>
    window.parent.postMessage(
      JSON.stringify({ action: 'share', url: location.href, shareTitle: '一起读书' }),
      '*',
    ),
  );
  await app.tap('朋友圈');
  await app.vendorSays('已发送');
  await app.sees('分享成功');
  const [shared] = await app.deeds('WeChat.share');
  const { title, webpageUrl } = shared!.content as Record<string, string>;
  expect(title).toBe('一起读书');
  // After `id=1` nothing but leftover ampersands may follow: `?id=1&` passes, while any further
  // parameter fails.
  expect(webpageUrl).toMatch(/\/wap\/article\?id=1&*$/);
});

test('a page that asks its visitor to sign in then knows who that is', async ({ app }) => {
  const site = `${process.env.SERVICE_ADDRESS}/wap/article?id=1&us=`;
  await app.openAsVisitor(`orlesk://Browser?url=${encodeURIComponent(site)}`);
  // A frame locator looks the iframe up anew at each step, so it still works if the page is loaded
  // again after the sign-in.
  const article = app.page.frameLocator('iframe');
  await article.getByRole('button', { name: '登录' }).tap();
  await app.signIn();
  await expect(article.getByText('已登录')).toBeVisible();
});
