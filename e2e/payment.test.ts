/*
 * Pays for memberships, packs, courses and coins through simulated vendors, and checks above all
 * what happens between the tap and the final answer. Cancelling, silence, a late answer, a
 * sign-out or a link that turns the screen must neither place a needless order nor show its result
 * in the wrong place. The sales helpers supply links, prices and payment steps by product name, so
 * that loops can run one scenario over several products. Orders are counted on the service's side,
 * since the screen alone would not betray a duplicate.
 */
import { expect, test } from './harness';
import { COIN_SALES, lookAway, SALES, type MoneySale } from './sales';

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
  // The second tap comes before the vendor has answered. It must not place an order of its own.
  await app.text('立即支付').dblclick();
  await app.vendorSays('已支付');
  await expect(app.text('立即支付')).toBeHidden();
  // The same path also serves requests that buy nothing, so those that carry "buy" are picked out.
  // Two remain: the cancelled order and the paid one.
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
  // Going back ends the waiting but not the order, which is why the next payment must find it
  // again.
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
  // The money comes in while the screen still shows the pay button. The next tap then finds the
  // order settled, and no vendor is asked again.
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
  // The parent held 20 coins, and 648 more make 668.
  await app.sees('668.00 成长币');
  await app.happens('openLink', link);
  await app.sees('￥0.00');
  // Coins cover the 315 yuan, so no vendor screen stands between the two taps to stop a second
  // purchase.
  await app.text('立即支付').dblclick();
  await app.sees('恭喜您购买成功');
  // One order for the coins and one for the membership. The balance below agrees: 668 less 315
  // leaves 353, so the double tap was charged once.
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
  // The screen is already open, so the link has to change the choice in place.
  await app.happens('openLink', 'orlesk://VipPayHome?defaultVipIndex=1');
  await app.sees('陪跑营', '￥1910.00');
});

test('growth coins are taken off where the parent can see it, to the cent', async ({ app }) => {
  // A coin amount of 1000 stands for one yuan here. 20,050 takes 20.05 off 315 and leaves 294.95;
  // 668,000 would pay for more than the membership, so the deduction stops at 315 and the rest is
  // 0.00, not negative.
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
  // Set after the first visit has shown the coupon, so that the answer changes under an open
  // screen.
  await app.trouble({ path: '/pay/v1/pay_info', data: { coupon: [] } });
  // The link leads to the same offer with one more parameter, which makes the open screen ask for
  // its prices again.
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
  // The plan and the payment screen are stacked on the locked course, so that later steps can
  // check both kinds of content below.
  await app.happens('openLink', 'orlesk://AccompanyingStudyPlan');
  await app.happens('openLink', SALES.陪跑营.link);
  await SALES.陪跑营.pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees('支付结果同步中，请耐心等待');
  await app.back();
  await lookAway(app, () => app.paymentArrives());
  await app.sees('您之前的订单已支付成功');
  await app.tap('情绪管理');
  await app.sees('第1周：看见情绪');
  await expect(app.text('您之前的订单已支付成功')).toBeHidden();
  // Taken after the payment has been announced. From here on, another absence must cause no
  // further inquiry.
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
  // Coming back would look up an open payment. Signed out, that must not happen, or the parent
  // would be thrown to the sign-in screen.
  await lookAway(app);
  await app.page.waitForTimeout(2500);
  await expect(app.text('登 录')).toBeHidden();
});

for (const [name, due] of [
  ['课程会员', '309.9'],
  ['年度会员', '1924.9'],
] as const)
  test(`${name}: who buys a course with coins meanwhile pays the price that is shown @submits`, async ({
    app,
  }) => {
    const { link, offer, pay } = SALES[name];
    const { 课程: course } = COIN_SALES;
    await app.openSignedIn({ link });
    await app.sees(offer);
    // The course is paid for with coins that the membership screen below had already counted in.
    await app.happens('openLink', course!.link);
    await app.tap(course!.offer);
    await expect(app.text(course!.offer)).toBeHidden();
    await pay(app, '支付宝');
    // With all 20 coins the membership costs 295. The course takes 14.9 of them, so 5.1 remain and
    // 315 less 5.1 is 309.9. The screen pads the sum to two decimals, while the vendor's order
    // text carries it unpadded.
    await app.sees('模拟', `￥${due}0`);
    const [visit] = await app.deeds('Alipay.pay');
    expect(visit?.orderText).toContain(`total_amount=${due}`);
  });

/** What a screen sells, the link that turns it to something else, and what that is. */
const TURNED = [
  ['课程会员', SALES.陪跑营.link, '陪跑营'],
  ['专栏', 'orlesk://CourseBagDetail?courseBagId=2', '亲子共读一年计划'],
] as const;

for (const [name, otherLink, other] of TURNED) {
  const { link, offer, pay, bought } = SALES[name];

  test(`${name}: no vendor opens once a link has turned the screen`, async ({ app }) => {
    await app.openSignedIn({ link });
    await app.sees(offer);
    await app.trouble({ path: '/wallet/buy*', late: 3000, times: 1 });
    // Listening starts before the payment, and the test awaits the answer before it looks for a
    // vendor. Otherwise the last check could pass simply because the late answer had not come yet.
    const placed = app.page.waitForResponse('**/wallet/buy*');
    await pay(app, '微信');
    await app.happens('openLink', otherLink);
    await app.sees(other);
    await placed;
    // The order itself was placed; what must not follow is the opening of the vendor.
    expect(await app.orders()).toHaveLength(1);
    expect(await app.deeds('WeChat.pay')).toEqual([]);
  });

  test(`${name}: a toast tells of the payment once a link has turned the screen`, async ({
    app,
  }) => {
    await app.openSignedIn({ link });
    await pay(app, '微信');
    await app.sees('模拟');
    // The delay is set after the vendor has opened, so it leaves the placing of the order alone
    // and leaves time for the link to turn the screen first.
    await app.trouble({ path: orders, late: 3000 });
    await app.vendorSays('已支付');
    await app.happens('openLink', otherLink);
    await app.sees(other, '您之前的订单已支付成功');
    await app.requests();
    await expect(app.text(bought)).toBeHidden();
    await app.sees(other);
  });
}

/** What is bought, and the screens from its success to what was below. */
for (const [name, screens] of [
  ['课程会员', 2],
  ['专项课', 1],
  ['咨询', 2],
] as const)
  test(`${name}: a purchase leaves the question that was begun before`, async ({ app }) => {
    const QUESTION = '孩子不肯自己睡，怎么办？';
    // The wider type lets begin be read for every product, including those that have no such step.
    const sale: MoneySale = SALES[name];
    await app.openSignedIn({ link: 'orlesk://AnswerAsk' });
    const title = app.page.getByPlaceholder('标题（必填，2-40字）');
    await title.fill(QUESTION);
    await app.happens('openLink', sale.link);
    await sale.begin?.(app);
    await sale.pay(app, '微信');
    await app.vendorSays('已支付');
    await app.sees(sale.bought);
    // The number of screens differs by product, and one step too many would leave the question as
    // well.
    for (let left = screens; left > 0; left--) await app.back();
    await expect(title).toBeVisible();
    await expect(title).toHaveValue(QUESTION);
  });
