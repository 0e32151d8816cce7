/*
 * Recharges growth coins and spends them on courses, with payments that are cancelled, late or
 * lost on the way. Balances and prices are compared as displayed, so the tests depend on the
 * amounts the sample service starts with. Several tests delay an answer and move to another screen
 * meanwhile, to see that the result reaches the right place.
 */
import { expect, test } from './harness';
import { COIN_SALES } from './sales';

test('a parent recharges growth coins and buys a course with them @submits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAccount' });
  await app.tap('30元');
  await app.tap('确认支付');
  await app.tap('微信');
  await app.vendorSays('已支付');
  // The account starts with 20.00, so 30 more make 50.00. The cancelled payment below must leave
  // that as it is.
  await app.sees('充值成功', '50.00 成长币');
  await app.tap('确认支付');
  await app.tap('支付宝');
  await app.vendorSays('取消');
  await app.sees('交易取消', '50.00 成长币');

  const offer = '开通会员看完整版 →';
  // The course is opened first so that it lies below the purchase; its offer has to vanish once
  // the course is paid.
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
  // Listening starts before the tap so that the answer cannot be missed. It comes 5 seconds late,
  // which leaves time to open the memberships.
  const paid = app.page.waitForResponse('**/wallet/buycourse');
  await app.tap(/确认支付$/);
  await app.tap(/^月卡/);
  await app.sees('陪跑营权益');
  await paid;
  // The payment screen must be gone from the page altogether, not just covered, and the
  // memberships must stay in view.
  await expect(app.page.getByText('支付方式')).toHaveCount(0);
  await app.sees('陪跑营权益');
});

test('the course that was bought is named, whatever a link has turned the screen to @submits', async ({
  app,
}) => {
  const { link, offer, path } = COIN_SALES.课程!;
  await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=3' });
  await app.sees('好好说话：让孩子愿意听的沟通课');
  await app.happens('openLink', link);
  await app.sees(offer);
  // During these 3 seconds the link turns the purchase screen to course 3, while the payment still
  // belongs to the course tapped before.
  await app.trouble({ path, late: 3000, times: 1 });
  await app.tap(offer);
  await app.happens('openLink', 'orlesk://LearnBuyCourse?courseID=3');
  await app.sees('您之前的订单已支付成功', '支付方式');
  await app.back();
  await app.sees('课程购买成功', '孩子发脾气时，先做这三件事');
});

test('who taps again without the coupon, after a tap that was lost, pays what is shown @submits', async ({
  app,
}) => {
  const { link, offer } = COIN_SALES.课程!;
  await app.openSignedIn({ link });
  await app.sees(offer);
  // Requests that fail offline are logged by the browser as errors, so this has to be allowed
  // before the network goes.
  app.tolerate(/Failed to load resource/);
  await app.page.context().setOffline(true);
  await app.tap(offer);
  await app.sees('支付结果同步中，请耐心等待');
  await app.page.context().setOffline(false);
  await app.tap('优惠券');
  await app.tap('不使用优惠券');
  await app.tap('19.90 成长币  确认支付');
  await expect(app.text(offer)).toBeHidden();
  // The tap made offline must not have left an order behind.
  expect(await app.orders()).toHaveLength(1);
  await app.happens('openLink', 'orlesk://PersonalAccount');
  // 20.00 - 19.90 = 0.10. Had the coupon price of 14.90 been charged, 5.10 would be left.
  await app.sees('0.10 成长币');
});
