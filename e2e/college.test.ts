import { expect, test } from './harness';

test('a member learns in the colleges of another age', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://CollegeHome' });
  await app.sees('情绪学院');
  await app.tap('6+ 岁');
  await app.tap('心理学院');
  await app.tap('展开');
  await app.sees('6+岁·心理学院', '学习建议');

  await app.scrollTo('立即预约');
  await app.tap('立即预约');
  await app.sees('已预约本期直播');
  await app.scrollTo('预约成功');
  await app.scrollTo('21天不吼不叫训练营');
  await app.tap('21天不吼不叫训练营');
  await app.sees('pages/camp/campDetail/campDetail?id=31&s=1');
  await app.vendorSays('已打开，返回应用');

  // The Set drops repeats but keeps the order of first appearance: 1, 2, 2 becomes 1, 2. So the
  // member's own age must be asked for first, and no third age at all.
  const ages = (await app.requests('/course/v2/college')).map(({ params }) => params.age_group);
  expect([...new Set(ages)]).toEqual(['1', '2']);
  // Home and the catalogue follow.
  await app.open('orlesk://CollegeHome');
  await app.sees('心理学院');
});

test('a visitor looks around a college and signs in for what is personal', async ({ app }) => {
  await app.openAsVisitor('orlesk://CollegeDetail?id=1');
  await app.sees('立即开启学院学习');
  await app.scrollTo('立即预约');
  await app.tap('立即预约');
  await app.sees('快捷登录/注册');
});

test('a parent finds all courses of a topic and invites a friend to it', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LearnHome' });
  await app.tap('情绪能力');
  await app.scrollTo('查看更多');
  await app.tap('查看更多');
  // A row below the fold counts as visible too, so only this check tells that the list has opened
  // at the topic itself.
  await expect(app.text('让孩子敢犯错')).toBeInViewport();
  await app.page.getByRole('button', { name: '分享', exact: true }).first().tap();
  await app.tap('保存图片');
  await app.sees('图片保存成功');
  await app.tap('微信好友');
  await app.vendorSays('已发送');
  await app.sees('分享成功');
  await app.back();
  await app.sees('课程列表');
});

test('the topics of the other age are there for a look', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LearnHome' });
  await app.sees('情绪能力');
  await app.page.getByLabel('切换年龄段').tap();
  await app.sees('学习方法');
  // A full page load: the look at the other age must not have been kept as a choice.
  await app.open('orlesk://LearnHome');
  await app.sees('情绪能力');
});
