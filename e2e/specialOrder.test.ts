/*
 * Buys special courses and checks that money, coupons and orders stay consistent when payments are
 * cancelled, delayed or left without an answer. Each test starts with `order`, which ends at the
 * payment screen, and then lets the payment vendor answer in a chosen way. The outcome is read
 * from the screen, from the requests for an order or from the orders the service holds. Trouble
 * that concerns the first loading of a page has to be set before `order` is called.
 */
import { expect, test, type Client } from './harness';
import { lookAway } from './sales';

/** Goes from the page of a special course to its order. */
async function order(app: Client, id = 1) {
  await app.openSignedIn({ link: `orlesk://SpecialDetail?id=${id}` });
  await app.tap('立即报名');
  // Course 2 leads straight to the payment. Course 1 asks for a starting date first, where the
  // second choice is taken (`nth` counts from 0) and a button with the same label confirms it.
  if (id !== 2) {
    await app.sees('选择开课日期');
    await app.page.getByRole('radio').nth(1).tap();
    await app.tap('立即报名');
  }
  await app.sees('支付方式');
}

test('a parent joins a class, pays, signs up and begins @submits', async ({ app }) => {
  await order(app);
  // The price without a coupon is 699, so the coupon applied at first takes off 50: 699 - 50 =
  // 649.
  await app.sees('649');
  await app.tap('优惠券');
  await app.tap('不使用优惠券');
  await app.sees('699');
  await app.tap('立即支付');
  await app.vendorSays('已支付');
  await app.sees('报名信息');
  const entries = { 学员姓名: '林小满', 联系电话: '13800000000', 详细地址: '文三路1号' };
  for (const [name, value] of Object.entries(entries))
    await app.page.getByPlaceholder(`请输入${name}`).fill(value);
  // The region is still missing, so this first attempt must be turned down; the same button is
  // tapped again once it is chosen.
  await app.tap('提交');
  await app.sees('请选择所在地区');
  await app.tap('地区信息');
  await app.tap('确定');
  await app.tap('提交');
  await app.sees('提交地址成功', '扫码添加班主任，领取开课资料');
  const [placed] = await app.requests('/global/pay/payOrd');
  // The coupon was declined, so the order must carry an empty coupon id and not that of the coupon
  // applied at first.
  expect(placed?.params).toMatchObject({ goods_id: '12', user_coupon_id: '' });
  await app.tap('开始学习');
  await app.sees('添加班主任');
});

test('a course costs what its page has promised, though the own coupons lack that one', async ({
  app,
}) => {
  await app.trouble({ path: '/coupon/list', data: { coupon: [] } });
  await order(app, 2);
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  // The ampersand ends the amount, so 1940 would not pass for 194.
  await app.sees('模拟', /total_amount=194&/);
});

test('a coupon that went into another purchase is taken off no longer', async ({ app }) => {
  await order(app);
  await app.tap('支付宝支付');
  await app.tap('优惠券');
  await app.tap('满9减5元');
  // The chosen coupon takes 5 off the full price: 699 - 5 = 694.
  await app.sees('694');
  await app.happens('openLink', 'orlesk://LearnBuyCourse?courseID=2');
  await app.tap(/成长币  确认支付$/);
  // The purchase of the other course has used up the coupon of 5. The order below falls back to
  // the coupon of 50 and shows 649 again, while the chosen way to pay is kept.
  await app.sees('支付成功', '649');
  await expect(app.page.getByRole('radio', { name: '支付宝支付' })).toBeChecked();
  await app.back();
  await app.sees('立即报名', '649');
});

test('an order is not paid twice, whichever answer is lost', async ({ app }) => {
  await order(app, 2);
  await app.trouble({ path: '/global/pay/payOrd', code: 2000, msg: '班期已满' });
  await app.tap('立即支付');
  await app.sees('班期已满');
  await app.endTrouble();
  await app.trouble({ path: '/global/pay/payAsk', code: 2 });
  await app.tap('立即支付');
  await app.vendorSays('已支付，无回应');
  await lookAway(app);
  await app.sees('支付结果同步中，请耐心等待');
  // The course page has to go on offering 立即报名, or the order could not be reached again while its
  // payment is unsettled.
  await app.trouble({
    path: '/course_pack/v2/specialCourseDetail',
    data: { button_status: 1, button_name: '立即报名' },
  });
  await app.back();
  await app.tap('立即报名');
  await app.sees('支付方式');
  await app.endTrouble();
  await app.tap('立即支付');
  await app.sees('支付成功');
  // The first tap on 立即支付 was refused and the second placed the order. The third must find that
  // order paid and not place another, which makes two requests.
  expect(await app.requests('/global/pay/payOrd')).toHaveLength(2);
});

test('who has paid one class is not sold another', async ({ app }) => {
  await order(app);
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  await app.vendorSays('处理中');
  await app.sees('支付结果同步中，请耐心等待');
  await app.back();
  await app.tap('立即报名');
  // `order` took the second date; this is the first, and so a different class of the same course.
  await app.page.getByRole('radio').first().tap();
  await app.tap('立即报名');
  await app.sees('支付方式');
  await app.asksNoMore();
  // The page's clock is put a minute ahead without waiting and without firing its timers. Even
  // then the unsettled payment still blocks a new one.
  await app.page.clock.setSystemTime(Date.now() + 60_000);
  await app.tap('立即支付');
  await app.sees('支付结果同步中，请耐心等待');
  await app.paymentArrives();
  await app.tap('立即支付');
  await app.sees('您之前的订单已支付成功');
  await expect(app.text('支付方式')).toBeHidden();
  // Matching against an array also compares the length, so there must be one order in all.
  expect(await app.orders()).toMatchObject([{ state: 'paid' }]);
});

test('a "no" to one class does not hide that another is paid', async ({ app }) => {
  await order(app);
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  await app.vendorSays('未支付，无回应');
  await app.sees('支付结果同步中，请耐心等待');
  await app.page.clock.setSystemTime(Date.now() + 60_000);
  await app.back();
  await app.tap('立即报名');
  await app.page.getByRole('radio').first().tap();
  await app.tap('立即报名');
  await app.tap('立即支付');
  await app.sees('模拟');
  // Two orders exist by now, and this relies on the earlier one being listed first. It is paid at
  // the bank before the later one is cancelled, so the client can learn of it when it looks after
  // the cancelled payment.
  const [first] = await app.orders();
  await app.page.request.post('/bank', { data: { order: first!.id, fate: 'paid' } });
  await app.vendorSays('取消');
  await app.sees('您之前的订单已支付成功');
});

test('a payment that is broken off leads back to the course', async ({ app }) => {
  await order(app);
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  await expect(app.text('支付方式')).toBeHidden();
  // Course 3 turns the parent away at once, while course 44 does so only after the choice of a
  // date.
  await app.happens('openLink', 'orlesk://SpecialDetail?id=3');
  await app.tap('立即报名');
  await app.sees('暂未开启报名，请咨询课程老师');
  await app.tap('我知道了');
  await app.happens('openLink', 'orlesk://SpecialDetail?id=44');
  await app.tap('立即报名');
  await app.sees('选择开课日期');
  await app.tap('立即报名');
  await app.sees('亲，先成为家庭教育指导师，才能报名哟，详情可咨询课程老师');
});
