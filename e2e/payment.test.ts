import { expect, test } from './harness';
import { lookAway, SALES } from './sales';

const link = 'orlesk://VipPayHome?defaultVipIndex=0';
const orders = '/wallet/buynewvip';

test('a membership: cancelled, then paid with a double tap', async ({ app }) => {
  await app.openSignedIn({ link });
  await app.sees('￥295.00');
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  await app.tap('微信支付');
  await app.text('立即支付').dblclick();
  await app.vendorSays('已支付');
  await expect(app.text('立即支付')).toBeHidden();
  const placed = (await app.requests(orders)).filter((one) =>
    JSON.stringify(one).includes('"buy"'),
  );
  expect(placed).toHaveLength(2);
});

test('whoever stops waiting for a vendor that never answers pays the same order', async ({
  app,
}) => {
  await app.openSignedIn({ link });
  await app.tap('立即支付');
  await app.vendorSays('未支付，无回应');
  await app.sees('交易进行中...');
  await app.back();
  await app.sees('支付结果同步中，请耐心等待');
  await app.tap('立即支付');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  expect(await app.orders()).toHaveLength(1);
});

test('a membership: failed, without a coupon, and one in processing', async ({ app }) => {
  await app.openSignedIn({ kind: '102', link: 'orlesk://VipPayHome?defaultVipIndex=1' });
  await app.sees('课程会员费抵扣');
  await app.tap('优惠券');
  await app.tap('不使用优惠券');
  await app.sees('暂无可用优惠券', '￥1715.00');
  await app.tap('立即支付');
  await app.vendorSays('支付失败');
  await app.sees('支付失败');
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  await app.vendorSays('处理中');
  await app.sees('支付结果同步中，请耐心等待');
  await app.paymentArrives();
  await app.tap('立即支付');
  await expect(app.text('立即支付')).toBeHidden();
});

test('growth coins that cover a membership pay it at once, and once @submits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalAccount' });
  await app.tap('648元');
  await app.tap('确认支付');
  await app.tap('微信');
  await app.vendorSays('已支付');
  await app.sees('668.00 成长币');
  await app.happens('openLink', link);
  await app.sees('￥0.00');
  await app.text('立即支付').dblclick();
  await app.sees('恭喜您购买成功');
  expect(await app.orders()).toHaveLength(2);
  await app.happens('openLink', 'orlesk://PersonalAccount');
  await app.sees('353.00 成长币');
});

test('whoever pays is signed in', async ({ app }) => {
  await app.openAsVisitor(link);
  await app.tap('立即支付');
  await app.sees('登 录');
});

test('the open page turns to the membership that a link asks for', async ({ app }) => {
  await app.openSignedIn({ link });
  await app.sees('课程会员', '￥295.00');
  await app.happens('openLink', 'orlesk://VipPayHome?defaultVipIndex=1');
  await app.sees('陪跑营', '￥1910.00');
});

test('growth coins are taken off where the parent can see it, to the cent', async ({ app }) => {
  for (const [coins, taken, due] of [
    [20_050, '-¥20.05', '￥294.95'],
    [668_000, '-¥315', '￥0.00'],
  ] as const) {
    await app.trouble({ path: '/pay/v1/pay_info', data: { pay_list: [{ price: coins }] } });
    await app.openSignedIn({ link });
    await app.sees('成长币抵扣', taken, due);
  }
});

test('a coupon that is gone is not sent', async ({ app }) => {
  const camp = SALES.陪跑营.link;
  await app.openSignedIn({ link: camp });
  await app.sees('-¥50');
  await app.trouble({ path: '/pay/v1/pay_info', data: { coupon: [] } });
  await app.happens('openLink', `${camp}&blueSpiritPhone=13800001234`);
  await app.sees('暂无可用优惠券');
  await app.tap('立即支付');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  const [placed] = await app.requests(orders);
  expect(placed?.params).toMatchObject({ coupon_id: '' });
});

test('who comes back when the money has arrived finds all unlocked, and is told once', async ({
  app,
}) => {
  const locked = '开通会员看完整版 →';
  await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=2' });
  await app.sees(locked);
  await app.happens('openLink', 'orlesk://AccompanyingStudyPlan');
  await app.happens('openLink', SALES.陪跑营.link);
  await SALES.陪跑营.pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees('支付结果同步中，请耐心等待');
  await app.back();
  await lookAway(app, () => app.paymentArrives());
  await app.sees('支付成功');
  await app.tap('情绪管理');
  await app.sees('第1周：看见情绪');
  await expect(app.text('支付成功')).toBeHidden();
  const asked = (await app.requests(orders)).length;
  await lookAway(app);
  await app.page.waitForTimeout(2500); // by then the service would have been asked
  expect(await app.requests(orders)).toHaveLength(asked);
  await app.back();
  await app.back();
  await app.sees('课程列表');
  await expect(app.text(locked)).toBeHidden();
});

test('who has signed out hears no more of a payment', async ({ app }) => {
  await app.openSignedIn({ link: SALES.成长币.link });
  await SALES.成长币.pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees('支付结果同步中，请耐心等待');
  await app.happens('openLink', 'orlesk://PersonalSetUp');
  await app.tap('退出账号');
  await app.tap('随便看看');
  await app.sees('直播预告');
  await lookAway(app);
  await app.page.waitForTimeout(2500);
  await expect(app.text('登 录')).toBeHidden();
});
