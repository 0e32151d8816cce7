/*
 * Covers the course lists: choosing by tab, order and age, links into an open list, subscriptions,
 * the learning record and the course home. Many choices look alike on the screen, so the tests
 * also compare the parameters that the requests carried. Failures are switched on after a list has
 * loaded, to tell old content from new.
 */
import { expect, test } from './harness';

const FAILED = '点击重新加载';

test('a tab shows its own courses only, also while they fail to come', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://RaiseCourseNew' });
  await app.sees('每天十五分钟亲子共读');
  await app.trouble({ path: '/course/v1/question_courses', code: 2000, msg: '稍后再试' });
  await app.tap('入园哭闹');
  await app.sees(FAILED);
  // Asks about the viewport and not about visibility, because the neighbouring tab may stay
  // mounted beside the one shown.
  await expect(app.text('每天十五分钟亲子共读')).not.toBeInViewport();
  await app.endTrouble();
  await app.tap(FAILED);
  await app.sees('幼小衔接不抢跑');

  await app.tap('综合排序');
  await app.tap('最近更新');
  await app.sees('幼小衔接不抢跑');
  await app.page.getByRole('button', { name: '切换年龄段' }).tap();
  await app.sees('别催了，孩子自己会写作业', '综合排序');
  await app.scrollTo('~~我是有底线的~~');
  // Turns each request into one string of age group, tag, order and page, so 1,3,1,0 is age 1, tag
  // 3, order 1, first page.
  const asked = (await app.requests('/course/v1/question_courses')).map(({ params }) =>
    ['age_group', 'tag_id', 'sort', 'page'].map((name) => params[name]).join(),
  );
  // In turn: the opening, the tab that failed, its retry, the new order, and the other age, which
  // sets tag and order back to 0. The next page is checked apart, since its place in the log isn't
  // fixed.
  expect(asked.slice(0, 5)).toEqual(['1,0,0,0', '1,3,0,0', '1,3,0,0', '1,3,1,0', '2,0,0,0']);
  expect(asked).toContain('2,0,0,1');
});

test('a college keeps the order, and a choice that fails is taken back', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://RaiseCourse' });
  await app.tap('综合排序');
  await app.tap('课时最多');
  await app.tap('入园');
  await app.sees('幼小衔接不抢跑');
  await expect(app.text('每天十五分钟亲子共读')).toBeHidden();
  const { params } = (await app.requests('/course/v1/college_course_list')).at(-1)!;
  // The order was chosen before the college, so the last request must carry both.
  expect(params).toMatchObject({ sort: '2', college_id: '6' });

  await app.trouble({ path: '/course/v1/college_course_list', code: 2000, msg: '稍后再试' });
  await app.tap('亲子');
  // The message appears over the courses of the previous college, and the selection below returns
  // to it: list and tab must not disagree.
  await app.sees('稍后再试', '幼小衔接不抢跑');
  await expect(app.page.getByRole('tab', { name: '入园' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('a link leads to its courses also where the list is open', async ({ app }) => {
  const chosen = (name: string) => app.page.getByRole('tab', { name, selected: true }).last();
  for (const screen of ['HomeQuestion', 'RaiseCourseNew']) {
    await app.openSignedIn({ link: `orlesk://${screen}?id=2` });
    await expect(chosen('不肯睡、不好好吃')).toBeVisible();
    // The same screen is already open with another id, so the link has to change the selected tab
    // there and not just open the screen.
    await app.happens('openLink', `orlesk://${screen}?id=3`);
    await expect(chosen('入园哭闹')).toBeVisible();
    await app.sees('幼小衔接不抢跑');
  }
});

test('a parent wants to hear of free courses', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LearnListFree' });
  await app.tap('开启通知');
  await app.tap('允许');
  await app.sees('订阅成功！更新后会第一时间通知您哦~');
  await expect(app.text('开启通知')).toBeHidden();
  const sent = (await app.requests('/message/subscription')).map(({ params }) => params.action);
  // Opening the list enquires whether the parent has subscribed; building the subscription follows
  // once notifications are allowed. Comparing the whole array fixes the order and rules out
  // repeats.
  expect(sent).toEqual(['enquire', 'build']);
});

test('what was learned can be looked through in both orders', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalHome' });
  await app.tap('学习记录');
  await app.sees('本周观看课数', '阅读理解，从喜欢开始');
  await app.scrollTo('二胎家庭的公平课');
  await app.scrollTo('~~我是有底线的~~');
  // Scrolls back up from the end of the list, so that the button for the order can be reached
  // again.
  await app.page.mouse.wheel(0, -5000);
  await app.tap('按时间顺序');
  await app.tap('按时间倒序');
  await app.sees('二胎家庭的公平课', '按时间倒序');
});

test('the course home leads into every topic @submits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://CourseHome' });
  await app.tap('订阅');
  await app.sees('订阅成功');
  await expect(app.text('订阅')).toBeHidden();
  await app.page.getByRole('button', { name: '全部每周讲堂' }).tap();
  await app.sees('告知我们您想要的课程', '父母的情绪急救箱');
  await app.back();
  // nth counts from zero, so this is the third such link; it must open the list with its own topic
  // selected.
  await app.page.getByText('查看全部 >').nth(2).tap();
  await expect(app.page.getByRole('tab', { name: '入园哭闹' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await app.back();
  await app.scrollTo('十大成长关键');
  await app.tap('十大成长关键');
  await app.sees('孩子成长的十大关键');
});
