/*
 * Plays the campaign in which new parents receive free courses and unlock an award by learning
 * them. The first test tries each step too early and expects a hint; the second replaces the
 * course list with a learned one, since really learning would take too long for a test.
 */
import { expect, test } from './harness';

test('a new parent receives courses, once, and is awarded for learning them', async ({ app }) => {
  await app.openSignedIn({ kind: '100', link: 'orlesk://ZezOdudovHome' });
  await app.tap('立即学习');
  await app.sees('请先领取课程，再学习~');
  await app.tap('免费领取课程');
  await app.tap('立即领取');
  await app.sees('请先选择课程年龄段哦');
  await app.page.getByRole('radio', { name: '6-12岁' }).tap();
  await app.tap('立即领取');
  await app.sees('领取成功啦，快去学习吧', '6+岁课程已领！立即学习，完课可领学习福利哦');
  await app.tap('立即解锁神秘奖励');
  await app.sees('课程都学完才能解锁，一定要用心学哦');
  // The hint must come from the app itself: no unlock request may leave while courses are
  // unlearned.
  expect(await app.requests('/course/v1/required_course_unlock')).toHaveLength(0);

  await app.happens('openLink', 'orlesk://PersonalPurchasedCourse');
  await app.sees('青春期，做孩子的同盟');
});

test('who has learned the received courses unlocks the award', async ({ app }) => {
  const learned = {
    id: 3,
    title: '好好说话',
    sub_title: '沟通课',
    thumb: '',
    age_group: 1,
    status: 0,
  };
  await app.openSignedIn({ kind: '100', link: 'orlesk://ZezOdudovHome' });
  await app.tap('免费领取课程');
  await app.page.getByRole('radio', { name: '0-6岁' }).tap();
  await app.tap('立即领取');
  await app.sees('领取成功啦，快去学习吧');
  // The age group agrees with the one chosen above, and status_learn is set so that the page takes
  // the courses as learned.
  const received = { status: 1, age_group: 1, status_learn: 1, days: 4, end_time: 0 };
  const data = { courses: [learned], status: received };
  await app.trouble({ path: '/course/v1/required_course', data });
  // The page already holds the unlearned list; the reload makes it ask again and get the replaced
  // answer.
  await app.page.reload();
  await app.sees('已学完');
  // Ended before unlocking, so that the later steps work with the service's ordinary answers.
  await app.endTrouble();
  await app.tap('立即解锁神秘奖励');
  await app.sees('恭喜解锁');
  await app.happens('openLink', 'orlesk://MyCoupon');
  await app.sees('父母学习券', '父母成长券');
  await app.back();
  await app.back();
  await app.page.getByRole('button', { name: '查看我的奖励' }).tap();
  await app.tap('一键复制');
  await app.sees('复制成功！');
  await app.tap('晒一晒我的成绩单');
  await app.tap('微信好友');
  // Sharing is recorded some time after the tap, hence the poll; the count must settle at one.
  await expect.poll(async () => (await app.deeds('WeChat.share')).length).toBe(1);
  await app.sees('立即使用福利');
});
