/*
 * Journeys through the training screens of instructors and counsellors, and through what a parent
 * in no training gets there instead. Each signs in a client and enters by a link. The first two
 * note how many course requests the service has received, leave the lesson, and wait for exactly
 * one more, which shows that the screen beneath loads anew.
 */
import { expect, test } from './harness';

test('an instructor sees the score, the practice and the lessons', async ({ app }) => {
  await app.openSignedIn({ kind: '111', link: 'orlesk://EducatorHome' });
  await app.tap('家庭教育指导师');
  await app.tap('查看分数');
  await app.sees('86.5分', '恭喜你已通过家庭教育指导师认证考核');
  await app.tap('查看历史实践积分记录');
  await app.sees('一对一咨询记录：二胎家庭的公平', '- 2');
  await app.scrollTo('~~我是有底线的~~');
  await app.back();
  await app.page.getByRole('button', { name: '线上学习中心' }).tap();
  await app.sees('第1课');
  await app.tap('家庭教育指导师入门');
  await app.sees('课程列表');
  // requests() first waits for answers under way, so the loading of this screen is already counted
  // and can't pass for the reload after back().
  const plans = (await app.requests('/qanda/inscourses')).length;
  await app.back();
  await app.sees('第1课');
  // Polled, as 第1课 may still stand there from before while the new request is only going out.
  await expect.poll(async () => (await app.requests('/qanda/inscourses')).length).toBe(plans + 1);
  await app.page.reload();
  await app.tap('家庭教育指导师');
  await app.sees('86.5分');
});

test('a counsellor comes back from a lesson that counts', async ({ app }) => {
  await app.openSignedIn({ kind: '112', link: 'orlesk://CounselorHome' });
  await app.tap('进入学习 >');
  await app.tap('离婚以后，爱不缺席');
  await app.sees('课程列表');
  const plans = (await app.requests('/qanda/adCourses')).length;
  await app.back();
  await app.sees('家庭教育咨询师线上学习');
  await expect.poll(async () => (await app.requests('/qanda/adCourses')).length).toBe(plans + 1);
});

test('a parent who is in no training reads about it, and learns when lessons open', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://CounselorHome' });
  await app.tap('进入学习 >');
  await app.tap('好的，我知道啦');
  await app.happens('openLink', 'orlesk://Instructor');
  await app.sees('欢迎参加家庭教育指导师培训');
  await app.page.getByRole('button', { name: '全年持续学习，未解锁' }).tap();
  await app.tap('知道了');
  await app.happens('openLink', 'orlesk://EducatorHome');
  await app.tap('家庭教育培训师');
  await app.sees('职业培训介绍');
});
