/*
 * Journeys that book an hour with a counsellor and pay for it, or don't. Most start with order(),
 * which signs in and stops at the order; the journey then picks a way to pay and lets the vendor's
 * sheet decide the outcome. Money that is late, lost from view or cancelled is the main subject.
 * What the service received is checked besides the screens, because a second payment or order
 * would not show there.
 */
import { Client, expect, test } from './harness';
import { chooseHour, lookAway, SALES } from './sales';

/** Goes to the order for an hour with a counsellor. */
async function order(app: Client, id = 1) {
  await app.openSignedIn({ link: `orlesk://ConsultantDetail?id=${id}` });
  await chooseHour(app, 'last');
}

test('a parent finds a counsellor, books and pays', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://ConsultingService' });
  await app.tap('全部咨询师');
  await app.tap('问题类型');
  await app.page.getByRole('checkbox', { name: '青春期' }).tap();
  await app.tap('确定');
  await app.sees('沈予安');
  // The list was already asked for without a filter, so only the latest request tells what the
  // checkbox did.
  expect((await app.requests('/consult/v1/list')).at(-1)?.params).toMatchObject({ tag: '5' });
  await app.page.waitForTimeout(500); // the rows under a panel are deaf until it has gone
  await app.tap('沈予安');
  await app.tap('可约日期');
  // Matches an hour such as 14:00-14:50. With several on the screen, tap() takes the last one.
  await app.tap(/^\d\d:00-\d\d:50$/);
  await app.tap('视频咨询');
  await app.tap('立即预约');
  // The first tap only brings up something to confirm; paying takes a second tap afterwards.
  await app.tap('￥800立即支付');
  await app.tap('确认');
  await app.tap('￥800立即支付');
  await app.vendorSays('已支付');
  await app.sees('第一步：填写问卷信息');
  await app.back();
  await app.sees('我的咨询', '待接受');
});

test('an unpaid consultation is paid later or cancelled, never twice', async ({ app }) => {
  await order(app);
  await app.tap('支付宝支付');
  await app.tap('￥800立即支付');
  await app.vendorSays('处理中');
  await app.sees('我的咨询');
  await expect(app.text('支付结果同步中，请耐心等待')).toBeHidden();
  await app.tap('取消订单');
  await app.tap('确定');
  await app.sees('支付结果同步中，请耐心等待');
  // The cancellation is turned down while the payment is unsettled, and it must be the client that
  // does so: nothing may reach the service.
  expect(await app.requests('/consult/v1/orderUp')).toHaveLength(0);
  // Waits until the client has stopped asking about the payment, so that the news can only come
  // through the tap on 去支付.
  await app.paymentArrives();
  await app.tap('去支付');
  await app.sees('支付成功');
  // Paying was tapped twice, but the second time the money was already there, so a single payment
  // was started.
  expect(await app.requests('/global/pay/paySub')).toHaveLength(1);
});

test('a consultation that was not paid can be cancelled and deleted @submits', async ({ app }) => {
  await order(app, 2);
  await app.tap('支付宝支付');
  await app.tap('￥800立即支付');
  await app.vendorSays('取消');
  await app.sees('交易取消', '支付方式');
  await app.happens('openLink', 'orlesk://MyConsultation');
  await app.tap('取消订单');
  await app.tap('确定');
  await app.sees('已取消');
  await app.tap('删除订单');
  await app.tap('确定');
  // Unlike app.text(), this counts hidden matches too, so the order may not linger on a screen
  // beneath either.
  await expect(app.page.getByText('已取消')).toHaveCount(0);
});

test('an hour that was ordered on another phone can be cancelled @submits', async ({
  app,
  browser,
}) => {
  // browser.newPage() brings a context of its own, so the two clients share no storage, like two
  // phones.
  const other = new Client(await browser.newPage());
  await order(other);
  await other.tap('￥800立即支付');
  await other.vendorSays('取消');
  await other.sees('我的咨询');
  await other.page.close();
  // Has to come before openSignedIn(), which signs in with the number it finds here. Passing a
  // kind would draw a new number and thus another account.
  app.phone = other.phone;
  await app.openSignedIn({ link: 'orlesk://MyConsultation' });
  await app.tap('取消订单');
  await app.tap('确定');
  await app.sees('已取消');
});

test('a question that the parent writes when the money arrives stays, and the hour is booked', async ({
  app,
}) => {
  const QUESTION = '孩子不肯自己睡，怎么办？';
  await order(app);
  await app.tap('支付宝支付');
  await app.tap('￥800立即支付');
  // This is the button on the vendor's sheet. It stays unanswered while the link moves the parent
  // on to the question.
  await app.sees('已支付');
  await app.happens('openLink', 'orlesk://AnswerAsk');
  const title = app.page.getByPlaceholder('标题（必填，2-40字）');
  // Holds the answer back for 3 s, so that the title is being written when the news of the payment
  // arrives.
  await app.trouble({ path: '/global/pay/payAsk', late: 3000 });
  await app.vendorSays('已支付');
  await title.fill(QUESTION);
  await app.sees('您之前的订单已支付成功');
  await expect(title).toHaveValue(QUESTION);
  await app.back();
  await app.tap('退出');
  await app.tap('￥800立即支付');
  await app.sees('第一步：填写问卷信息');
  // Paying was tapped again after the return to the order; that must lead to the paid hour and not
  // make a second order.
  expect(await app.orders()).toHaveLength(1);
});

test('an hour whose money comes late is among the bookings', async ({ app }) => {
  const { link, pay } = SALES.咨询;
  const tab = 'orlesk://ConsultingService';
  await app.openSignedIn({ kind: '108', link: tab });
  await app.tap('全部咨询师');
  await app.sees('沈予安');
  // Without this, 我的预约 at the end might have been there before the payment.
  await expect(app.text('我的预约')).toBeHidden();
  await app.happens('openLink', link);
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees('我的咨询');
  await app.happens('openLink', tab);
  await lookAway(app, () => app.paymentArrives());
  await app.sees('您之前的订单已支付成功', '我的预约');
});
