import { expect, test } from './harness';

test('a parent recharges growth coins and buys a course with them @submits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAccount' });
  await app.tap('30元');
  await app.tap('确认支付');
  await app.tap('微信');
  await app.vendorSays('已支付');
  await app.sees('充值成功', '50.00 成长币');
  await app.tap('确认支付');
  await app.tap('支付宝');
  await app.vendorSays('取消');
  await app.sees('交易取消', '50.00 成长币');

  const offer = '开通会员看完整版 →';
  await app.happens('openLink', 'orlesk://LearnDetail?courseID=2');
  await app.sees(offer);
  await app.happens('openLink', 'orlesk://LearnBuyCourse?courseID=2');
  await app.tap('14.90 成长币  确认支付');
  await app.sees('课程购买成功');
  await expect(app.text(offer)).toBeHidden();
});

test('a course is paid while the parent has gone on to the memberships', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://LearnBuyCourse?courseID=1' });
  await app.sees('支付方式');
  await app.trouble({ path: '/wallet/buycourse', late: 5000 });
  const paid = app.page.waitForResponse('**/wallet/buycourse');
  await app.tap(/确认支付$/);
  await app.tap(/^月卡/);
  await app.sees('陪跑营权益');
  await paid;
  await expect(app.page.getByText('支付方式')).toHaveCount(0);
  await app.sees('陪跑营权益');
});
