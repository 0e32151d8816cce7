/*
 * Plays a parent's ways across Home in a real page: reservations, popular courses, links,
 * notifications, the coupon reminder, the campaign dialog and signing out. A test opens the app
 * through the `app` fixture, signed in or as a visitor, and then judges by what can be seen.
 * Failures are put in with `app.trouble` before the request they should meet, and lifted with
 * `app.endTrouble` where recovery is tested too. Checks that something is hidden pass at once, so
 * they come after a text that proves the screen is up, or after a short wait.
 */
import { expect, test } from './harness';

test('a parent reserves a lecture and finds a course among the popular ones', async ({ app }) => {
  await app.openSignedIn();
  await app.sees('直播预告', '家长都在看');
  await app.page.getByRole('button', { name: '立即预约' }).first().tap();
  await app.sees('已预约本期直播', '预约成功');

  await app.tap('换一换');
  await app.tap('爸爸来了：十个简单的亲子游戏');
  // Home has to be covered first; otherwise the check after going back could pass on a Home that
  // was never left.
  await expect(app.text('家长都在看')).toBeHidden();
  await app.back();
  await app.sees('爸爸来了：十个简单的亲子游戏'); // still the second turn
});

test('a double tap on the way back presses nothing on Home', async ({ app }) => {
  await app.openSignedIn();
  await app.tap('孩子发脾气时，先做这三件事');
  await app.sees('课程列表');
  const back = app.page.getByRole('button', { name: '返回' });
  await back.tap({ trial: true }); // a screen that has just come up hears no taps
  const arrow = (await back.boundingBox())!;
  // From inside the page: on a busy machine two taps from here would be further apart.
  await app.page.evaluate(({ x, y }) => {
    // The element is looked up anew at each press, so the second click lands on whatever lies
    // there by then, which may be Home under the vanished arrow. The offsets count from the
    // arrow's top left corner.
    const press = () =>
      document
        .elementFromPoint(x + 25, y + 22)!
        .dispatchEvent(new MouseEvent('click', { bubbles: true }));
    press();
    setTimeout(press, 120);
  }, arrow);
  // The second click comes after 120 ms. Without the wait, Home would be found before a wrongly
  // opened screen had time to cover it.
  await app.page.waitForTimeout(500);
  await app.sees('家长都在看');
});

test('the browser can’t scroll to a tab that isn’t shown', async ({ app }) => {
  await app.openSignedIn();
  await app.tap('课程会员');
  const hidden = app.text('育儿课程');
  await expect(hidden).toBeInViewport();
  await app.tap('推荐');
  await expect(hidden).not.toBeInViewport();
  // The text of the tab that was left is still in the document, so the browser can be told to
  // bring it into view.
  await hidden.evaluate((text) => text.scrollIntoView()); // as for a field that gets the focus
  await expect(app.text('直播预告')).toBeInViewport();
});

test('a link that opens the app and a tapped notification lead to their courses', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=3' });
  await app.sees('好好说话：让孩子愿意听的沟通课');
  await app.back();
  await app.sees('直播预告');

  // A notification carries its link in `extras.action`. Course 13 is not the one opened above, so
  // its title can't be left over from there.
  await app.happens('notify', {
    notificationEventType: 'notificationOpened',
    extras: { action: 'orlesk://LearnDetail?courseID=13' },
  });
  await app.sees('睡前一小时：让孩子安稳入睡');
});

const COURSE = 'orlesk://LearnDetail?courseID=3';

test('a coupon that ends soon is brought to mind once a day, though not behind a course', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '103', link: COURSE });
  await app.sees('课程列表');
  await app.requests('/home/v2/home'); // Home has loaded behind it
  // Nothing may count as shown while the course lay over Home: if the reminder had been used up
  // there, this plain start would bring no coupon.
  await app.open();
  await app.sees('满199元可用');
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await expect(app.text('满199元可用')).toBeHidden();
  // A reload throws away what the page holds in memory, so the reminder stays away only if its
  // mark outlives that.
  await app.page.reload();
  await app.sees('直播预告');
  await expect(app.text('满199元可用')).toBeHidden();
});

test('who signs in for a course hears on Home of the one that came with it, once', async ({
  app,
}) => {
  // Swaps the first three digits and keeps the rest of the test's own number: 13800001234 would
  // become 10800001234. It has to happen before the sign-in.
  app.phone = app.phone.replace(/^.../, '108');
  await app.openAsVisitor(`${COURSE}&needLogin=1`);
  await app.signIn();
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await app.tap('同意');
  await app.back();
  await app.sees('课程列表');
  await app.requests('/home/v2/home');
  await app.open(COURSE);
  await app.sees('课程列表');
  // The second start leads straight to the course again, so the news has to wait until the parent
  // goes back to Home.
  await app.back();
  await app.sees('恭喜你获得课程');
  await app.open();
  await app.sees('直播预告');
  await expect(app.text('恭喜你获得课程')).toBeHidden();
});

test('the feed doesn’t need the names of the other tabs, nor the campaign for newcomers', async ({
  app,
}) => {
  await app.trouble({ path: '/home/v2/frame', drop: true });
  await app.trouble({ path: '/course/v1/required_course', allData: {} });
  await app.openSignedIn({ kind: '103' });
  // The three texts belong together: the error tells of the dropped request, while the coupon and
  // the feed must come in spite of it.
  await app.sees('无法连接到服务器，请稍后再试', '满199元可用', '直播预告');
});

test('an offer without a name costs Home its section, until a feed comes whole', async ({
  app,
}) => {
  app.tolerate(/undefined/);
  // The one menu has a `sort` but no name, which costs the section with 全部课程 and must leave 直播预告
  // standing.
  await app.trouble({ path: '/home/v2/home', data: { menus: [{ sort: 1 }] } });
  await app.openSignedIn();
  await app.sees('直播预告');
  await expect(app.text('全部课程')).toBeHidden();
  await app.endTrouble();
  // The trouble must have ended before the pull, as the pull is what fetches the whole feed.
  await app.pullDown('直播预告');
  await app.sees('全部课程', '直播预告');
});

test('the campaign waits for its picture, and comes once', async ({ app }) => {
  let arrive!: () => void;
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  // Holds back matching pictures until `arrive` is called; later requests pass straight through,
  // since the promise stays resolved. The `!` above is sound because a promise runs its executor
  // at once.
  await app.page.route('**/media/window/*', (route) => arrival.then(() => route.continue()));
  await app.openSignedIn({ kind: '106' });
  await app.sees('直播预告');
  await expect(app.page.getByRole('dialog')).toBeHidden();
  arrive();
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await expect(app.page.getByRole('dialog')).toBeHidden();
  await app.happens('setAppState', 'background');
  await app.happens('setAppState', 'active'); // draws Home again
  await app.page.waitForTimeout(500);
  await expect(app.page.getByRole('dialog')).toBeHidden();
});

test('who is signed out on Home leaves nothing behind', async ({ app }) => {
  await app.openSignedIn({ kind: '106' });
  // The dialog is closed before the pull, so that its absence after the sign-out means it hasn't
  // come back.
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await expect(app.page.getByRole('dialog')).toBeHidden();
  // With `times: 1` a single answer carries the code 1050, which has to lead from Home to the
  // sign-in screen.
  await app.trouble({ path: '/home/v2/home', code: 1050, times: 1 });
  await app.pullDown('直播预告');
  await app.sees('快捷登录/注册');
  await expect(app.page.getByRole('dialog')).toBeHidden();
  expect(await app.page.evaluate(() => localStorage.getItem('LOGIN_WEBUS'))).toBe('""');
});
