/*
 * Checks how the client starts: for newcomers, for visitors and signed-in parents, by links, and
 * when the service is away or slow. What an earlier start has left on the phone, and trouble meant
 * for the first requests, must be set up before the client is opened. A newcomer passes the policy
 * and then the guide. A link may lead past the guide for a while, and the tests follow Back to see
 * which screens lie below.
 */
import { expect, test } from './harness';
import { openedBefore, store } from './storage';

const COURSE = '好好说话：让孩子愿意听的沟通课';
const courseLink = 'orlesk://LearnDetail?courseID=3';

test('a newcomer agrees to the policy, reads the guide and looks around', async ({ app }) => {
  await app.open();
  await app.sees('隐私政策');
  // Up to the consent nothing may be sent to the service or done on the phone. Both lists are read
  // once the policy is in view, when the client is surely running.
  expect([await app.requests(), await app.deeds()]).toEqual([[], []]);
  await app.tap('同意');
  await app.tap('下一页');
  await app.tap('马上进入');
  await app.sees('首页', '知识', '咨询', '我的');

  await app.tap('立即预约');
  await app.sees('快捷登录/注册');
  await app.tap('取消');
  await app.tap('我的');
  await app.back();
  await app.sees('直播预告');
  // On Home, Back must not leave at once: it asks for a second press.
  await app.back();
  await app.sees('再按一次退出');
});

test('who has read the guide but not agreed is asked first, and nothing is told of them', async ({
  app,
}) => {
  // The guide counts as read, but the record of the consent is left out.
  await store(app.page, { GUIDE_VERSION: openedBefore.GUIDE_VERSION });
  await app.open();
  await app.sees('首页', '隐私政策');
  expect((await app.requests()).map(({ path }) => path)).toEqual(['/user/v1/config']);
  expect(await app.deeds()).toEqual([]);
});

test('a newcomer follows a friend’s link and is a visitor there, too', async ({ app }) => {
  await app.open(courseLink);
  await app.tap('同意');
  await app.sees(COURSE);
  await app.page.getByRole('button', { name: '播放', exact: true }).tap();
  await app.sees('快捷登录/注册');
  await app.tap('取消');
  await app.back();
  // The sign-in was cancelled and the course left, so the guide is what remains. Finishing it
  // opens the linked course once more, and Back from there leads to Home.
  await app.tap('马上进入');
  await app.sees(COURSE);
  await app.back();
  await app.sees('直播预告');
});

test('a newcomer’s first link is used up by a sign-in', async ({ app }) => {
  await app.open('orlesk://Repertoire?repertoireID=1');
  await app.tap('同意');
  await app.tap('父母的情绪急救箱');
  await app.page.getByRole('button', { name: '播放', exact: true }).tap();
  await app.signIn();
  await app.sees('父母的情绪急救箱', '课程列表');
  // Here the parent signed in on the way, so one Back has to reach Home, with neither the guide
  // nor a second copy of the linked screen in between.
  await app.back();
  await app.sees('直播预告');
});

test('a newcomer’s link to a tab leaves the way to the others', async ({ app }) => {
  await app.open('orlesk://PersonalHome');
  await app.tap('同意');
  await app.sees('在线客服');
  const home = app.page.getByRole('button', { name: '首页' });
  await home.tap();
  await app.sees('直播预告');
  await expect(home).toHaveAttribute('aria-selected', 'true');
});

test('without the service a newcomer stays with the guide until it is back', async ({ app }) => {
  await app.open();
  await app.tap('同意');
  await app.tap('下一页');
  // The service goes away just before the guide is finished. The failed tap must leave the button
  // in place, as the same one is tapped again later.
  await app.trouble({ drop: true });
  await app.tap('马上进入');
  await app.sees('无法连接到服务器，请稍后再试');
  await app.endTrouble();
  await app.tap('马上进入');
  await app.sees('直播预告');
});

test('without the service a visitor comes to the tabs, and to the feed once it is back', async ({
  app,
}) => {
  await app.trouble({ drop: true });
  await app.openAsVisitor();
  await app.sees('无法连接到服务器，请稍后再试', '首页', '咦，网络好像坏掉了');
  await app.endTrouble();
  await app.tap('点击重新加载');
  await app.sees('直播预告', '专项课');
});

test('a share that was under way when the app ended is settled at the next start', async ({
  app,
}) => {
  const share = {
    action: 'CourseShareSuccess',
    platform: 'WEIXIN',
    extra: { param: { type: 'shareVip' } },
  };
  // The share is turned into text here, and `store` encodes that text once more, the same form in
  // which the consent is kept. Without the values of an earlier start, policy and guide would come
  // first.
  await store(app.page, { ...openedBefore, SHARE_v2: JSON.stringify(share) });
  await app.open();
  await app.sees('快捷登录/注册'); // a reward is for those who are signed in
  await app.tap('取消');
  await app.sees('直播预告');
});

test('Home opens although every answer takes longer than one try', async ({ app }) => {
  await app.trouble({ late: 4000 });
  await app.openSignedIn();
  await app.sees('直播预告');
});

test('web links lead to what they name for this system, all others nowhere', async ({ app }) => {
  await app.openAsVisitor();
  await app.sees('直播预告');
  const iosOnly = `ios_schema=${encodeURIComponent('orlesk://Search')}`;
  // The inner link has a question mark and an equals sign of its own. Encoding keeps them from
  // being read as part of the outer address.
  const both = `${iosOnly}&android_schema=${encodeURIComponent(courseLink)}`;
  await app.happens('openLink', `https://venlora.example/app?${iosOnly}`);
  await app.happens('openLink', 'orlesk://NoSuchScreen');
  await app.happens('openLink', `https://venlora.example/app?${both}`);
  await app.sees(COURSE);
  // One Back reaches Home, so the two links before, one for iOS alone and one to an unknown
  // screen, have opened nothing.
  await app.back();
  await app.sees('直播预告');
  await app.happens('openLink', 'orlesk://Home?initialPage=3'); // one of Home's top tabs
  await app.sees('立即报名');
  // The feed may stay in the page beside the chosen tab, so it is enough that it is out of view.
  await expect(app.text('直播预告')).not.toBeInViewport();
});

test('a parent who signed in on another phone is told so and signs in again', async ({ app }) => {
  await app.openSignedIn();
  await app.sees('直播预告');
  expect(await app.requests('/user/v1/config')).toMatchObject([{ phone: app.phone, error: 0 }]);
  // One answer with this code is enough to end the session; after it the service answers as usual,
  // and the new sign-in can succeed.
  await app.trouble({ path: '/newcourse/detail', code: 1050, times: 1 });
  await app.happens('openLink', courseLink);
  await app.sees('检测到在另一台设备登录过，请重新登录', '快捷登录/注册');

  // The reload shows that the end of the session was kept: booking asks for a sign-in again.
  await app.page.reload();
  await app.tap('立即预约');
  await app.signIn();
  await app.sees('直播预告');
});
