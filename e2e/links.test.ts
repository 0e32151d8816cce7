/*
 * Sends links into the running app and checks where they lead. `leadTo` pairs a link with texts
 * that must appear; the links in `leadNowhere` must open nothing. The other tests take single
 * links further: a new password that can be put off, sign-in forms that must not take over what a
 * link brings, and the guide for somebody who has just started.
 */
import { expect, test } from './harness';

const COURSE = '好好说话：让孩子愿意听的沟通课';
/**
 * Stands for an account that isn't the parent's own; the links below bring it along as if it were.
 */
const STRANGER = '13900000000';

/** What a parent sees who follows a link, whoever has sent it. */
const leadTo: [link: string, ...texts: (string | RegExp)[]][] = [
  ['LearnDetail?courseID=3', COURSE],
  ['NotificationNavi?navi=orlesk%253A%252F%252FLearnDetail%253FcourseID%253D3', COURSE],
  ['MyCoupon?needLogin=1', '优惠券'],
  ['VipNewHome?blueSpiritPhone=13800000000', /^Quillet 13800000000/],
  ['AccountRegister', '注册新用户'],
  ['TrainHome?title=退款专线&text=退款专线&textStyle=1', '父母训练营'],
  [`AccountResetSecond?isChange=1&phone=${STRANGER}&smsCode=2468`, '忘记密码', '下一步'],
];

/** What only the app itself may open. */
const leadNowhere = [
  'Boot',
  'AccountBindPhone?union_id=strangers&m_open_id=strangers',
  'IosPay?url=https%3A%2F%2Felsewhere.example',
  'PayResult?order_id=1&btnText=%E8%AF%B7%E8%81%94%E7%B3%BB%E5%AE%A2%E6%9C%8D',
  'ChallengeSuccess?url=https%3A%2F%2Felsewhere.example',
  'InviteCode?code=12345',
  'Pdf?url=https%3A%2F%2Felsewhere.example',
];

test('links lead to what the service has to show, and to nothing that a stranger says in its name', async ({
  app,
}) => {
  await app.openSignedIn();
  await app.sees('直播预告');
  for (const [link, ...texts] of leadTo) {
    // PersonalHome comes in between so that a text can't be found on the screen of the link
    // before. The first two rows expect the same course and would otherwise prove nothing for the
    // second.
    await app.happens('openLink', 'orlesk://PersonalHome');
    await app.happens('openLink', `orlesk://${link}`);
    await app.sees(...texts);
  }
  await app.happens('openLink', 'orlesk://PersonalHome');
  for (const link of leadNowhere) await app.happens('openLink', `orlesk://${link}`);
  await app.happens('openLink', 'orlesk://LearnDetail?courseID=3');
  await app.sees(COURSE);
  // One step back from the course must reach PersonalHome. Had one of the links in `leadNowhere`
  // opened a screen, that screen would lie in between.
  await app.back();
  await app.sees('在线客服');
});

test('a link asks for a new password, which the parent may put off', async ({ app }) => {
  const link = 'orlesk://AccountResetSecond?naviLearnHome=1';
  await app.openSignedIn({ link });
  await app.sees('忘记密码');
  await app.tap('跳过');
  await app.sees('直播预告');
  // The first skip came before anything was filled in. This round goes on to the second step,
  // where putting it off must lead to Home as well.
  await app.happens('openLink', link);
  await app.page.getByPlaceholder('请输入手机号').fill(app.phone);
  await app.page.getByPlaceholder('输入验证码').fill('2468');
  await app.tap('下一步');
  await app.sees('设置新密码');
  await app.tap('跳过');
  await app.sees('直播预告');
});

test('nobody is signed in to an account that a link brings along', async ({ app }) => {
  await app.openAsVisitor();
  await app.sees('直播预告');
  for (const [link, answer] of [
    [`AccountLogin?phone=${STRANGER}&smsCode=2468`, '验证码不能为空'],
    [`AccountPwd?phone=${STRANGER}&pwd=secret2026`, '密码不能为空'],
  ]) {
    await app.happens('openLink', `orlesk://${link}`);
    // Forms opened earlier may remain in the document, so the checkbox is narrowed down to the
    // visible one.
    await app.page.getByRole('checkbox').filter({ visible: true }).tap();
    await app.tap('登 录');
    // The link did carry a code or a password, yet the form calls the field empty: nothing was
    // taken over from the link.
    await app.sees(answer!);
  }
  // The refusal comes from the app itself, before anything is sent to the service.
  expect(await app.requests('/account/login')).toEqual([]);
});

test('a link to the guide asks nobody for the position who hasn’t agreed to the policy', async ({
  app,
}) => {
  await app.open('orlesk://AccountInitGuide');
  await app.tap('同意');
  await app.sees('完善您的信息', '所在地选择');
  await expect(app.text('权限通知')).toBeHidden();
});
