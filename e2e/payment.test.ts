import { expect, test } from './harness';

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
