/*
 * Buys each thing on sale through each way in which a payment can end, then checks what the parent
 * reads and which orders the service holds. Two tables describe the endings as data, `buy` plays
 * one of them for one sale, and loops turn the combinations into tests. The single tests after
 * that cover crossings of two purchases, two channels, two devices or a closed app. The order
 * states at the end are the proof against paying twice. Steps depend on their order: a trouble
 * must start after the order is placed and end before the last attempt.
 */
import type { Trouble } from '../sample-service/troubles';
import { Client, expect, test } from './harness';
import {
  chooseHour,
  COIN_SALES,
  lookAway,
  SALES,
  vendorSays,
  type Method,
  type MoneySale,
} from './sales';

// A purchase ends once, and the parent is told the truth: each thing that is sold, with each way in which its
// payment can end. The next tap on "pay" never costs a second time.

type Ending = {
  /**
   * The channel for the first payment and for the later ones in `buy`; a `meanwhile` may use
   * another one in between.
   */
  method: Method;
  /** What happens at the vendor's. */
  vendor: string[];
  /** What becomes of the question whether the order is paid. */
  trouble?: Trouble;
  /** What the parent reads; nothing when the purchase is celebrated at once. */
  told?: string | RegExp;
  /** The parent tries again before anybody knows more, and reads the same. */
  isImpatient?: true;
  /** What the parent does until the money has arrived; the screen that sells is opened again afterwards. */
  meanwhile?(app: Client, sale: MoneySale): Promise<unknown>;
  /** What the last tap on "pay" leads to: the vendor, where the order is paid, or the celebration. */
  next?: 'vendor' | 'celebration';
  /** Ends in the code of each screen, too. */
  isOwn?: true;
};

const PENDING = /支付结果同步中/;
/** What the parent reads who pays for something else meanwhile, or is elsewhere. */
const EARLIER = '您之前的订单已支付成功';

/**
 * The time is set from the clock of the test process, not from that of the page. A second call
 * therefore doesn't add another minute.
 */
const aMinuteLater = (app: Client) => app.page.clock.setSystemTime(Date.now() + 60_000);
const BUSY = { code: 2000, msg: '系统繁忙' };

/**
 * The spreads merely group fields on a line; no field is given twice within an ending, so their
 * order has no effect. An ending without `next` is over after the first payment.
 */
const ENDINGS: Record<string, Ending> = {
  paid: { method: '微信', vendor: ['已支付'], isOwn: true },
  'cancelled in Alipay': {
    ...{ method: '支付宝', vendor: ['取消'], told: '交易取消' },
    ...{ next: 'vendor', isOwn: true },
  },
  'cancelled in WeChat': {
    ...{ method: '微信', vendor: ['取消'], told: '支付失败' },
    next: 'vendor',
  },
  'in processing, then paid': {
    ...{ method: '支付宝', vendor: ['处理中'], told: PENDING },
    ...{ isImpatient: true, next: 'celebration' },
  },
  'paid, and the vendor never answers': { method: '微信', vendor: ['已支付，无回应'] },
  'not paid, and the vendor never answers': {
    ...{ method: '微信', vendor: ['未支付，无回应'], told: PENDING },
    next: 'vendor',
  },
  'paid, and the service refuses to tell': {
    ...{ method: '微信', vendor: ['已支付'], trouble: BUSY, told: /系统繁忙|支付结果同步中/ },
    ...{ isImpatient: true, next: 'celebration' },
  },
  'paid, and the parent leaves before the service can be reached': {
    ...{ method: '支付宝', vendor: ['已支付'], trouble: { drop: true }, told: PENDING },
    ...{ meanwhile: (app) => app.back(), next: 'celebration', isOwn: true },
  },
  'paid, and the parent has gone on when the service says so': {
    ...{ method: '微信', vendor: ['已支付'], trouble: { late: 6000 } },
    ...{ meanwhile: goOn, next: 'celebration', isOwn: true },
  },
  'paid at last, while another channel is tried': {
    ...{ method: '微信', vendor: ['未支付，无回应'], told: PENDING },
    ...{ meanwhile: tryAnotherChannel, next: 'celebration' },
  },
  'paid while the app was closed': {
    ...{ method: '微信', vendor: [], meanwhile: startAnew },
    ...{ next: 'celebration', isOwn: true },
  },
};

/** In the web page of the service. */
const ENDINGS_ON_IPHONES: Record<string, Ending> = {
  paid: { method: '微信', vendor: ['已支付'], isOwn: true },
  failed: { method: '支付宝', vendor: ['支付失败'], next: 'vendor' },
  'in processing, then paid': {
    ...{ method: '支付宝', vendor: ['处理中'], told: PENDING },
    next: 'celebration',
  },
  'paid, and closed': {
    ...{ method: '微信', vendor: ['已支付，无回应', '返回'] },
    next: 'celebration',
  },
  'closed, and not paid': { method: '微信', vendor: ['返回'], next: 'vendor' },
  'paid while the app was closed': {
    ...{ method: '支付宝', vendor: [], meanwhile: startAnew },
    next: 'celebration',
  },
};

/** Stops waiting, and is elsewhere when a toast tells of the payment. */
async function goOn(app: Client) {
  // Escape closes the waiting message while the answer, six seconds late, is still on its way. The
  // toast then has to appear over the live screen.
  await app.page.keyboard.press('Escape');
  await expect(app.text('交易进行中...')).toBeHidden();
  await app.happens('openLink', 'orlesk://LiveHome');
  await app.sees('直播讲座', EARLIER);
}

/** The bank is still at work: the service says "ok" to the cancellation, and gets the money all the same. */
async function tryAnotherChannel(app: Client, sale: MoneySale) {
  // The first payment is now in processing, so the attempt by Alipay must end in the pending
  // message instead of a vendor's page. The money arrives after that, and `buy` makes the last
  // attempt.
  await app.paymentArrives('processing');
  // The old message has to go first; otherwise the check after the second payment could be met by
  // it.
  await expect(app.text(PENDING)).toBeHidden();
  if (sale.isWithdrawn) await aMinuteLater(app);
  await beginAgain(app, sale);
  await sale.pay(app, '支付宝');
  await app.sees(PENDING);
  await app.paymentArrives();
}

/** Phones close the app while a vendor's is open. */
async function startAnew(app: Client) {
  // The vendor has to be open before the money comes: 模拟 is looked for in the app, an iframe where
  // the pay page is embedded.
  await expect(app.text('模拟').or(app.page.locator('iframe'))).toBeVisible();
  await app.paymentArrives();
  await reopen(app);
}

async function reopen(app: Client) {
  // A reload drops all that the page held in memory, as closing the app does. The first visible
  // button shows that the app has been drawn again.
  await app.page.reload();
  await expect(app.page.getByRole('button').first()).toBeVisible();
}

/** An hour that is being paid can't be chosen again: whoever comes back to pay chooses another one. */
const isUnique = (sale: MoneySale) => sale.begin && !sale.isLike;

/** From wherever the parent is now. */
async function beginAgain(app: Client, sale: MoneySale) {
  await app.happens('openLink', sale.link);
  // The hour taken first is chosen by `sale.begin`; here another one is needed, since the first is
  // still bound to its order.
  if (isUnique(sale)) await chooseHour(app, 'first');
}

/**
 * Plays one ending from sign-in to the last tap on pay. The first payment is answered by each
 * entry of `vendor`, what the parent does meanwhile comes next, and then the trouble ends. With
 * `next` set, a last payment follows, which leads either to the vendor again or straight to the
 * celebration.
 */
async function buy(app: Client, sale: MoneySale, ending: Ending, os?: 'ios') {
  const { method, vendor, trouble, told, isImpatient, meanwhile, next } = ending;
  /** Where the screen has learnt meanwhile that it is the parent's, nothing is left to tap. */
  const payAgain = async (leadsTo: string | RegExp) => {
    // The requests are awaited before the offer is looked at, so the decision is not taken on a
    // screen that is still asking.
    await app.requests();
    // A hidden offer means that the purchase has already been recognised, and a tap would find
    // nothing. For `vendor` this way out is closed, because there the order is still unpaid.
    if (next === 'celebration' && (await app.text(sale.offer).isHidden())) return;
    await sale.pay(app, method);
    // Only an unpaid order may open the vendor's page again. If the app opened it for a paid one,
    // no answer would be given here and the wait below would fail.
    if (next === 'vendor') await vendorSays(app, sale, '已支付');
    await app.sees(leadsTo);
  };
  await app.openSignedIn({ link: sale.link, os });
  await sale.begin?.(app);
  await sale.pay(app, method);
  if (trouble) {
    await app.sees('模拟'); // the order has been placed
    // Set earlier, the trouble could strike before there is an order to ask about.
    await app.trouble({ path: sale.asks, ...trouble });
  }
  // An empty list, as in the endings where the app is closed, leaves the vendor's page open
  // without an answer.
  for (const answer of vendor) await vendorSays(app, sale, answer);
  // With neither `told` nor a final celebration there is nothing certain to read yet. For example,
  // the ending with `goOn` has `next` but no `told`, so both branches are skipped.
  if (told) await app.sees(told);
  else if (!next) await app.sees(sale.bought);
  if (told && isImpatient) {
    // Once the first message has gone, seeing it again proves that the second tap was answered
    // too.
    await expect(app.text(told)).toBeHidden();
    await payAgain(told);
  }
  await meanwhile?.(app, sale);
  // The trouble lasts through `meanwhile`, so a parent who leaves can't learn the result on the
  // way. The last attempt meets a service that answers.
  await app.endTrouble();
  // A payment in processing needs its money before the last tap; the endings that get it elsewhere
  // call `paymentArrives` in their `meanwhile`.
  if (vendor.includes('处理中')) await app.paymentArrives();
  // The toast has been seen in `goOn`, and for such a sale that is the end: there is nothing to
  // open again.
  if (meanwhile === goOn && sale.endsInToast) return;
  if (meanwhile) await beginAgain(app, sale);
  // For an hour, `beginAgain` has chosen a different one. The tap then tells of the earlier
  // payment instead of celebrating, and no second order may come of it.
  if (next) await payAgain(meanwhile && isUnique(sale) ? EARLIER : sale.bought);
}

/**
 * The states come in the order of `app.orders()`, so the expectations below check the number of
 * orders and their sequence at once.
 */
const statesOf = async (app: Client) => (await app.orders()).map(({ state }) => state);

for (const [name, sale] of Object.entries<MoneySale>(SALES)) {
  // Picks the endings worth playing for this sale. One with `isLike` keeps those marked `isOwn`,
  // five of the eleven in `ENDINGS`, and the change of channel is added if it has no `begin`. One
  // without `isLike` gets all eleven, or ten if it has a `begin`.
  const tried = (endings: Record<string, Ending>) =>
    Object.entries(endings).filter(([, { isOwn, meanwhile }]) =>
      meanwhile === tryAnotherChannel ? !sale.begin : isOwn || !sale.isLike,
    );
  for (const [end, ending] of tried(ENDINGS))
    test(`${name}: ${end}`, async ({ app }) => {
      await buy(app, sale, ending);
      // Where a sale withdraws its order on a cancellation, the next payment makes a new one:
      // canceled, then paid. Elsewhere the same order is paid in the end, so a single entry is
      // left.
      const isWithdrawn = sale.isWithdrawn && ending.vendor.includes('取消');
      expect(await statesOf(app)).toEqual(isWithdrawn ? ['canceled', 'paid'] : ['paid']);
    });
  // A sale without a web page gets an empty list, and so no tests for iPhones.
  for (const [end, ending] of sale.hasWebPage ? tried(ENDINGS_ON_IPHONES) : [])
    test(`${name} on an iPhone: ${end}`, async ({ app }) => {
      await buy(app, sale, ending, 'ios');
      expect(await statesOf(app)).toEqual(['paid']);
    });
}

for (const name of ['成长币', '专栏'] as const)
  test(`${name} on an iPhone, which has no back key: the vendor never answers`, async ({ app }) => {
    // This ending has no `next`, so `buy` stops at the celebration. What remains to check is that
    // the waiting message has closed by itself.
    await buy(app, SALES[name], ENDINGS['paid, and the vendor never answers']!, 'ios');
    await expect(app.text('交易进行中...')).toBeHidden();
  });

test('a double tap on a channel pays once, and the parent hears how it ended', async ({ app }) => {
  await app.openSignedIn({ link: SALES.成长币.link });
  await app.tap('6元');
  await app.tap('确认支付');
  // Faster than the screen can be drawn.
  await app.text('微信').evaluate((row: HTMLElement) => [row.click(), row.click()]);
  await app.vendorSays('取消');
  await app.sees('支付失败');
  // Both clicks happen in one call inside the page. A single canceled order shows that the second
  // click placed none.
  expect(await statesOf(app)).toEqual(['canceled']);
});

test('who looks into the client before paying in WeChat sees the purchase afterwards', async ({
  app,
}) => {
  const { 专栏: pack } = SALES;
  await app.openSignedIn({ link: pack.link });
  await pack.pay(app, '微信');
  await app.sees('模拟');
  // The app comes to the front while WeChat has no answer yet, so the order is asked about too
  // early and the parent reads that it is pending. It goes back to the background before the
  // payment is made.
  await app.happens('setAppState', 'active');
  await app.sees(PENDING);
  await app.happens('setAppState', 'background');
  await app.vendorSays('已支付');
  await app.sees(pack.bought);
});

test('a price that has changed is shown before anything is paid', async ({ app }) => {
  const { link, offer } = COIN_SALES.课程!;
  await app.openSignedIn({ link: SALES.课程会员.link });
  // The old price has to be seen once, so that the screen can show it again while the new one is
  // delayed.
  await app.sees('￥295.00');
  await app.happens('openLink', link);
  await app.sees(offer);
  // One answer comes three seconds late. The tap on 立即支付 falls into that gap, while ￥295.00 is
  // still shown.
  await app.trouble({ path: '/pay/v1/pay_info', late: 3000, times: 1 });
  await app.tap(offer);
  await app.sees('￥295.00');
  await app.tap('立即支付');
  await app.sees('￥309.90');
  // The course bought with coins is the sole order so far: the first tap on pay has brought the
  // new price, and no order for the membership.
  expect(await statesOf(app)).toEqual(['paid']); // the course
  await app.tap('立即支付');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
});

test('that one thing was not paid is not told over another one', async ({ app }) => {
  const { 成长币: coins, 课程会员: membership } = SALES;
  await app.openSignedIn({ link: coins.link });
  await coins.pay(app, '微信');
  // The answer about the coins is held back long enough for the membership screen to be open when
  // it arrives.
  await app.trouble({ path: coins.asks, late: 1500, times: 1 });
  await app.vendorSays('取消');
  await app.happens('openLink', membership.link);
  await app.sees('立即支付');
  // `toPass` repeats the whole block until the cancellation has been recorded. Only then does the
  // single look for 支付失败 mean anything, because `isVisible` doesn't wait.
  await expect(async () => expect(await statesOf(app)).toEqual(['canceled'])).toPass();
  expect(await app.text('支付失败').isVisible()).toBe(false);
});

test('an iPhone pays the course membership, and then the camp', async ({ app }) => {
  await buy(app, SALES.课程会员, ENDINGS_ON_IPHONES.paid!, 'ios');
  await app.happens('openLink', SALES.陪跑营.link);
  await SALES.陪跑营.pay(app, '微信');
  await vendorSays(app, SALES.陪跑营, '已支付');
  // The camp's payment is recorded some time after the vendor's answer, so the states are asked
  // for until both are paid.
  await expect(async () => expect(await statesOf(app)).toEqual(['paid', 'paid'])).toPass();
});

test('what an iPhone has paid in a page that was closed is not sold in another page', async ({
  app,
}) => {
  const { 陪跑营: paid, 年度会员: next } = SALES;
  await app.openSignedIn({ link: paid.link, os: 'ios' });
  await paid.pay(app, '微信');
  // The page is closed with 返回, and the money comes afterwards, when no page is left to report it.
  await vendorSays(app, paid, '返回');
  await app.paymentArrives();
  await app.happens('openLink', next.link);
  await app.tap('立即加入');
  await app.sees(next.bought);
  // One order in all: the tap on 立即加入 ended in the celebration and ordered nothing.
  expect(await statesOf(app)).toEqual(['paid']);
});

test('a pay page closes when an iPhone pays for something else', async ({ app }) => {
  const { 陪跑营: first, 专项课: second } = SALES;
  await app.openSignedIn({ link: first.link, os: 'ios' });
  await first.pay(app, '微信');
  await expect(app.page.locator('iframe')).toBeVisible();
  await app.happens('openLink', second.link);
  await second.pay(app, '微信');
  // The first page was visible a moment ago, so exactly one frame means that the second has
  // replaced it rather than been laid over it.
  await expect(app.page.locator('iframe')).toHaveCount(1);
  await vendorSays(app, second, '返回');
  await expect(app.page.locator('iframe')).toHaveCount(0);
  await second.pay(app, '微信');
  await vendorSays(app, second, '已支付');
  await app.sees(second.bought);
  // The first order was left unpaid when its page was closed. It has to be payable afterwards, and
  // the two paid states at the end show that no leftover order remains.
  await app.happens('openLink', first.link);
  await first.pay(app, '微信');
  await vendorSays(app, first, '已支付');
  await app.sees(first.bought);
  expect(await statesOf(app)).toEqual(['paid', 'paid']);
});

test('an hour is cancelled while an iPhone shows its pay page, which closes', async ({ app }) => {
  const { 咨询: hour } = SALES;
  await app.openSignedIn({ link: hour.link, os: 'ios' });
  await chooseHour(app, 'last');
  await hour.pay(app, '微信');
  await expect(app.page.locator('iframe')).toBeVisible();
  await app.happens('openLink', 'orlesk://MyConsultation');
  await app.tap('取消订单');
  await app.tap('确定');
  await app.sees('已取消');
  // The page belongs to an order that has just been cancelled from another screen; left open, it
  // could still take money for it.
  await expect(app.page.locator('iframe')).toHaveCount(0);
  expect(await statesOf(app)).toEqual(['canceled']);
});

test('a course is open when the money comes after an iPhone has closed the pay page', async ({
  app,
}) => {
  const { 课程会员: membership } = SALES;
  const locked = /^开通会员看完整版/;
  await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=1', os: 'ios' });
  // The lesson is seen locked before the purchase, which gives the last check its meaning: the
  // same screen has to unlock without being opened again.
  await app.sees(locked);
  await app.happens('openLink', membership.link);
  await membership.pay(app, '支付宝');
  await vendorSays(app, membership, '返回');
  await app.sees('立即支付');
  await app.back();
  await app.sees(locked);
  // The payment arrives while the app is out of sight, so it can be noticed on the return.
  await lookAway(app, () => app.paymentArrives());
  await app.sees(EARLIER);
  await expect(app.text(locked)).toBeHidden();
});

test('what an iPhone has paid elsewhere while its page was open is celebrated', async ({ app }) => {
  const { 课程会员: membership } = SALES;
  await app.openSignedIn({ link: membership.link, os: 'ios' });
  await membership.pay(app, '支付宝');
  await vendorSays(app, membership, '返回');
  // A second page is opened for the same membership, and the money then arrives by another way
  // than this page. The toast tells of it first; closing the page leads to the celebration.
  await membership.pay(app, '支付宝');
  await expect(app.page.locator('iframe')).toBeVisible();
  await lookAway(app, () => app.paymentArrives());
  await app.sees(EARLIER);
  await vendorSays(app, membership, '返回');
  await app.sees(membership.bought);
});

for (const name of ['咨询', '专项课'] as const)
  test(`${name}: who closes WeChat’s page on an iPhone pays by Alipay at once`, async ({ app }) => {
    // The type is widened to `MoneySale`, because `begin` is optional there and the two sales
    // differ in it.
    const sale: MoneySale = SALES[name];
    await app.openSignedIn({ link: sale.link, os: 'ios' });
    await sale.begin?.(app);
    await sale.pay(app, '微信');
    await vendorSays(app, sale, '返回');
    await sale.pay(app, '支付宝');
    await vendorSays(app, sale, '已支付');
    await app.sees(sale.bought);
    // Changing from WeChat to Alipay must leave one paid order, with no abandoned one beside it.
    expect(await statesOf(app)).toEqual(['paid']);
  });

test('a consultation that was paid on an iPhone and given back is deleted', async ({ app }) => {
  await buy(app, SALES.咨询, ENDINGS_ON_IPHONES.paid!, 'ios');
  await app.paymentArrives('refunded');
  // The order has been refunded, yet the question about it is answered with `success`. The order
  // must be deletable all the same.
  await app.trouble({ path: SALES.咨询.asks, data: { process: 'success' } });
  // Leaving for the home screen first makes sure that the list of consultations is entered anew.
  await app.happens('openLink', 'orlesk://Home');
  await app.happens('openLink', 'orlesk://MyConsultation');
  await app.tap('删除订单');
  await app.tap('确定');
  await expect(app.text('删除订单')).toBeHidden();
  await app.sees('我的咨询');
});

test('whoever wants more coins hears first that the last ones are paid', async ({ app }) => {
  await app.openSignedIn({ link: SALES.成长币.link });
  await SALES.成长币.pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees(PENDING);
  await app.paymentArrives();
  // Taps the steps itself, since this purchase is of 998 coins.
  const payMore = async () => {
    await app.tap('998元');
    await app.tap('确认支付');
    await app.tap('微信');
  };
  await payMore();
  // The first attempt buys nothing: it reports the earlier payment and the balance of 26.00. After
  // the second one, 26 + 998 gives 1024.00, so each payment has been credited once.
  await app.sees(EARLIER, '26.00 成长币');
  await payMore();
  await app.vendorSays('已支付');
  await app.sees('充值成功', '1024.00 成长币');
});

test('whoever wants the camp hears first that the course membership is paid', async ({ app }) => {
  await app.openSignedIn({ link: SALES.课程会员.link });
  await SALES.课程会员.pay(app, '微信');
  await app.sees('模拟');
  await reopen(app);
  await app.happens('openLink', SALES.陪跑营.link);
  // The full price is on screen before the membership is known to be paid. The tap on pay has to
  // correct it and show the deduction instead of charging ￥1910.00.
  await app.sees('￥1910.00');
  await app.paymentArrives();
  await SALES.陪跑营.pay(app, '微信');
  await app.sees(EARLIER, '课程会员费抵扣');
  await SALES.陪跑营.pay(app, '微信');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  expect(await statesOf(app)).toEqual(['paid', 'paid']);
});

test('the camp is not sold while a bank takes minutes over the course membership', async ({
  app,
}) => {
  await app.openSignedIn({ link: SALES.课程会员.link });
  await SALES.课程会员.pay(app, '支付宝');
  await app.vendorSays('未支付，无回应');
  await app.sees(PENDING);
  await app.paymentArrives('processing');
  await aMinuteLater(app);
  await app.happens('openLink', SALES.陪跑营.link);
  await app.sees('￥1910.00');
  // A minute has passed, and the bank still holds the membership's payment. Selling the camp now
  // would charge a price without the deduction, so the parent is asked to wait.
  await SALES.陪跑营.pay(app, '支付宝');
  await app.sees(PENDING);
  await app.paymentArrives();
  await SALES.陪跑营.pay(app, '支付宝');
  await app.sees(EARLIER, '课程会员费抵扣');
});

test('whatever becomes of one hour, another one can be paid', async ({ app }) => {
  const { link, pay, asks, bought } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '微信');
  // The service is busy when asked about the first hour, so its outcome stays unknown to the app
  // while the second one is ordered.
  await app.trouble({ path: asks, ...BUSY });
  await app.vendorSays('已支付');
  await app.sees(/系统繁忙|支付结果同步中/);
  await app.happens('openLink', link);
  await chooseHour(app, 'first');
  await pay(app, '微信');
  await app.sees('模拟');
  await app.endTrouble();
  await app.vendorSays('已支付');
  await app.sees(bought);
  // Both hours are paid, each with an order of its own.
  expect(await statesOf(app)).toEqual(['paid', 'paid']);
});

test('an hour that was paid when its screen had gone is not taken for the next one', async ({
  app,
}) => {
  const { link, pay, asks, bought } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  // The one question about the first hour is answered three seconds late, after both Escapes
  // below: one stops the waiting, the other leaves the screen.
  await app.trouble({ path: asks, late: 3000, times: 1 });
  await app.vendorSays('已支付');
  await app.page.keyboard.press('Escape');
  await expect(app.text('交易进行中...')).toBeHidden();
  await app.page.keyboard.press('Escape');
  // The late answer has to come as a toast on the screen of dates, before the next hour is chosen.
  // Otherwise it could be taken for the result of the second payment.
  await app.sees('可约日期', EARLIER);
  await chooseHour(app, 'first');
  await pay(app, '支付宝');
  await app.vendorSays('已支付');
  await app.sees(bought);
  expect(await statesOf(app)).toEqual(['paid', 'paid']);
});

test('an hour that was not paid stays when another one is ordered', async ({ app }) => {
  const { link, pay } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.vendorSays('未支付，无回应');
  await app.sees('我的咨询', '去支付');
  // The minute puts some distance between the two orders; the first is by then an unpaid one that
  // waits in the list.
  await aMinuteLater(app);
  await app.happens('openLink', link);
  await chooseHour(app, 'first');
  await pay(app, '支付宝');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  await app.happens('openLink', 'orlesk://MyConsultation');
  // Two buttons to pay mean that both orders are still open: neither the new order nor its
  // cancellation has closed the first.
  await expect(app.page.getByText('去支付').filter({ visible: true })).toHaveCount(2);
});

test('an hour is paid as the parent has last chosen to', async ({ app }) => {
  const { link, pay } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  // The hour is first tried by Alipay, then by WeChat. Paying from the list has to offer the later
  // choice, not the one the order began with.
  await pay(app, '微信');
  await app.vendorSays('取消');
  await app.sees('我的咨询');
  await app.tap('去支付');
  await app.sees('微信支付');
});

test('an hour waits for the channel that an iPhone has chosen last', async ({ app }) => {
  const { 咨询: hour } = SALES;
  await app.openSignedIn({ link: hour.link, os: 'ios' });
  await chooseHour(app, 'last');
  await hour.pay(app, '支付宝');
  // Closing Alipay's page leaves the order open, so the same hour can be tried by WeChat.
  await vendorSays(app, hour, '返回');
  await hour.pay(app, '微信');
  await app.sees(PENDING, '我的咨询');
  await aMinuteLater(app);
  await app.tap('去支付');
  await expect(app.page.locator('iframe')).toHaveAttribute('src', /pay_str=/); // WeChat's
});

test('an hour whose order was cancelled unheard is not paid any more @submits', async ({ app }) => {
  const { link, pay } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  await app.happens('openLink', 'orlesk://MyConsultation');
  await app.sees('去支付');
  await app.paymentArrives('refunded'); // as if cancelled on another phone
  // The list still offers to pay, because the app hasn't heard of the cancellation. The tap has to
  // find it out and show 已取消 without opening the vendor.
  await app.tap('去支付');
  await app.sees('交易取消', '已取消');
  await app.tap('删除订单');
  await app.tap('确定');
  await expect(app.text('已取消')).toBeHidden();
  await app.happens('openLink', link);
  // The same hour is chosen again, which works only if the cancelled order has released it.
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.vendorSays('已支付');
  await app.sees('第一步：填写问卷信息');
});

test('whoever gets no answer to the order of an hour finds it among the others', async ({
  app,
}) => {
  const { link, pay } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  // The order is placed but its reply never comes, so the app can't know the number of the order.
  // It leads to the list, where the order can be found and paid.
  await app.trouble({ path: '/consult/v1/orderSub', silent: true });
  await pay(app, '支付宝');
  await app.sees('我的咨询');
  await app.tap('去支付');
  await app.vendorSays('已支付');
  await app.sees('第一步：填写问卷信息');
  expect(await statesOf(app)).toEqual(['paid']);
});

test('an hour that could not be cancelled is there to be paid', async ({ app }) => {
  const { link, pay, asks } = SALES.咨询;
  await app.openSignedIn({ link });
  await app.sees('可约日期');
  // Two unpaid orders are made, the last hour first, so that the wrong one could be cancelled or
  // paid by mistake.
  for (const which of ['last', 'first'] as const) {
    await app.happens('openLink', link);
    await chooseHour(app, which);
    await pay(app, '支付宝');
    await app.vendorSays('取消');
    await app.sees('交易取消');
  }
  await app.happens('openLink', 'orlesk://MyConsultation');
  await app.trouble({ path: asks, ...BUSY });
  await app.tap('取消订单'); // of the older one
  await app.tap('确定');
  await app.sees('系统繁忙');
  await app.endTrouble();
  await app.tap('去支付');
  await app.vendorSays('已支付');
  await app.sees('第一步：填写问卷信息');
  // The failed cancellation has changed nothing: the first order could still be paid, and the
  // second stays open.
  expect(await statesOf(app)).toEqual(['paid', 'open']);
});

test('a special course is one order, whichever channel pays it', async ({ app }) => {
  const { link, pay, bought } = SALES.专项课;
  await app.openSignedIn({ link });
  await pay(app, '支付宝');
  await app.vendorSays('未支付，无回应');
  await app.sees(PENDING);
  await aMinuteLater(app);
  await pay(app, '微信');
  await app.vendorSays('已支付');
  await app.sees(bought);
  // The attempt by Alipay was never paid, and WeChat pays the same order. A second order would
  // show up here as another state.
  expect(await statesOf(app)).toEqual(['paid']);
});

test('WeChat’s no is told after one question', async ({ app }) => {
  await app.openSignedIn({ link: SALES.专项课.link });
  await SALES.专项课.pay(app, '微信');
  await app.vendorSays('取消');
  await app.sees('支付失败');
  // A refusal by WeChat is final, so asking again would merely keep the parent waiting.
  expect(await app.requests(SALES.专项课.asks)).toHaveLength(1);
});

test('who is signed out while a payment is asked about reads why', async ({ app }) => {
  await app.openSignedIn({ link: SALES.专项课.link });
  await SALES.专项课.pay(app, '支付宝');
  // The sign-out arrives as the answer to the question about the payment, so its reason has to win
  // over the pending message.
  await app.trouble({ path: SALES.专项课.asks, code: 1050, msg: '请重新登录' });
  await app.vendorSays('已支付');
  await app.sees('检测到在另一台设备登录过，请重新登录', '登 录');
});

test('whoever was signed out after paying signs in again, and doesn’t pay twice', async ({
  app,
  browser,
}) => {
  const { link, pay } = SALES.成长币;
  const { phone } = app;
  await app.openAsVisitor(link);
  await app.signIn();
  await app.happens('openLink', link);
  await pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees(PENDING);
  // The pending order is no longer being asked about before the other device signs in, so the
  // sign-out isn't met by a leftover question.
  await app.asksNoMore();
  // A second client with the same phone number signs in on its own page, which ends the session of
  // the first. The balance of 20.00 there shows that the coins haven't come yet.
  const other = new Client(await browser.newPage());
  other.phone = phone;
  await other.openSignedIn({ link });
  await other.sees('20.00 成长币');
  await other.page.close();
  await app.paymentArrives();
  await app.happens('openLink', 'orlesk://MyCoupon');
  await app.sees('检测到在另一台设备登录过，请重新登录');
  // The number is typed with spaces: 11122223333 becomes 111 2222 3333. The pending order must be
  // found again although the input looks different.
  app.phone = phone.replace(/(\d{3})(\d{4})/, '$1 $2 ');
  await app.signIn();
  app.phone = phone;
  await app.happens('openLink', link);
  await pay(app, '支付宝');
  // The balance rises from 20.00 to 26.00 without another answer from a vendor, so the tap has
  // recognised the earlier payment.
  await app.sees('充值成功', '26.00 成长币');
  expect(await statesOf(app)).toEqual(['paid']);
});

test('whoever deletes the account has no orders left', async ({ app }) => {
  const { link, pay, bought } = SALES.专栏;
  await app.openAsVisitor(link);
  await app.tap('立即加入学习');
  await app.signIn();
  await app.happens('openLink', link);
  await pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees(PENDING);
  await app.happens('openLink', 'orlesk://CancelAccountVerification');
  await app.page.getByPlaceholder('输入验证码').last().fill('2468');
  await app.tap('确认注销');
  await app.sees('注销账号成功');
  await app.signIn();
  // The reload makes sure that a pending order kept on the device, and not just in memory, is gone
  // with the account.
  await reopen(app);
  await pay(app, '支付宝');
  // The vendor has to open for the new account. Had the old order survived, the tap would have
  // asked about that one instead.
  await app.vendorSays('已支付');
  await app.sees(bought);
});

test('coins that had come meanwhile pay a pack, whatever WeChat says', async ({ app }) => {
  await app.openSignedIn({ link: SALES.成长币.link });
  await app.tap('648元');
  await app.tap('确认支付');
  await app.tap('支付宝');
  await app.vendorSays('处理中');
  await app.sees(PENDING);
  await app.happens('openLink', SALES.专栏.link);
  await app.sees(SALES.专栏.offer);
  // The coins arrive after the pack's screen has been opened, so the balance that it has read is
  // out of date.
  await app.paymentArrives();
  await SALES.专栏.pay(app, '微信');
  // WeChat reports a failure, yet the pack is bought with the coins that have come. The
  // celebration and the two paid orders follow the service, not the vendor's word.
  await app.vendorSays('支付失败');
  await app.sees('恭喜您购买成功');
  expect(await statesOf(app)).toEqual(['paid', 'paid']);
});

for (const [name, { link, kind, begin, offer, path }] of Object.entries(COIN_SALES)) {
  const tap = async (app: Client) => {
    // After a return the screen may have learnt of the purchase by itself; then there is no offer
    // left to tap.
    if (await app.text(offer).isVisible()) await app.tap(offer);
  };
  const buysOnce = async (app: Client, orders: number) => {
    await expect(app.text(offer)).toBeHidden();
    // With `orders` = 2 the list must be exactly two paid entries, so a second purchase fails the
    // test just as a missing one does.
    expect(await statesOf(app)).toEqual(Array(orders).fill('paid'));
  };
  const open = async (app: Client) => {
    await app.openSignedIn({ kind, link });
    await begin?.(app);
    await app.sees(offer);
    // Counted after `begin`, which may itself have placed orders. One order then gives 2: the
    // earlier one and the purchase to come.
    return (await app.orders()).length + 1;
  };

  test(`${name} with coins: the reply is lost, and the app closed`, async ({ app }) => {
    const orders = await open(app);
    await app.trouble({ path, drop: true });
    await app.tap(offer);
    await app.sees(PENDING);
    // The fault has to end before the reload, so that the app can ask what became of the lost
    // purchase when it starts.
    await app.endTrouble();
    await reopen(app);
    await app.requests();
    await tap(app);
    await buysOnce(app, orders);
  });

  test(`${name} with coins: the parent leaves before the reply, and returns`, async ({ app }) => {
    const orders = await open(app);
    // Only the first request is held back for ten seconds. The repeated one after the return is
    // answered at once and can overtake it, and still the course or membership may be bought once.
    await app.trouble({ path, late: 10_000, times: 1 });
    await app.tap(offer);
    await app.page.keyboard.press('Escape');
    await app.happens('openLink', 'orlesk://Home');
    await app.happens('openLink', link);
    await app.requests();
    await tap(app);
    await buysOnce(app, orders);
  });
}

test('whoever gets no answer and takes another coupon has bought the course once', async ({
  app,
}) => {
  const { link, path, offer } = COIN_SALES.课程!;
  await app.openSignedIn({ link });
  await app.sees(offer);
  await app.trouble({ path, drop: true });
  await app.tap(offer);
  await app.sees(PENDING);
  // The first purchase went through and lost its reply. The busy answers now keep its outcome
  // unknown while the coupon is changed, so the next request differs from the first.
  await app.trouble({ path, ...BUSY });
  await app.tap('优惠券');
  await app.tap('不使用优惠券');
  await app.sees('19.90 成长币  确认支付');
  await app.tap(offer);
  await app.sees('系统繁忙');
  await app.endTrouble();
  await app.tap(offer);
  await expect(app.text(offer)).toBeHidden();
  // A purchase without the coupon looks like a new one; a single paid order shows that it was
  // recognised as the old.
  expect(await statesOf(app)).toEqual(['paid']);
});

test('a busy service doesn’t sell the membership again that coins have paid', async ({ app }) => {
  const { link, begin, offer, path } = COIN_SALES.会员!;
  await app.openSignedIn({ link });
  await begin?.(app);
  await app.trouble({ path, drop: true });
  await app.tap(offer);
  await app.sees(PENDING);
  await app.endTrouble();
  await reopen(app);
  await aMinuteLater(app);
  // One busy answer to the first tap after the restart. It must not make the app forget the
  // unconfirmed purchase, or the second tap would buy the membership anew.
  await app.trouble({ path, ...BUSY, times: 1 });
  await app.tap(offer);
  await app.sees('系统繁忙');
  await app.tap(offer);
  await app.sees('恭喜您购买成功');
  expect(await statesOf(app)).toEqual(['paid', 'paid']); // the coins, and the membership
});

test('coins that were to pay one membership don’t go when another one is bought', async ({
  app,
}) => {
  const { begin, offer } = COIN_SALES.会员!;
  await app.openSignedIn({ link: SALES.课程会员.link });
  await begin?.(app);
  // Requests that fail offline are logged by the browser as errors; they are expected here and
  // must not fail the test.
  app.tolerate(/Failed to load resource/);
  // Offline, the purchase with coins never leaves the page. The app can't tell this from a lost
  // reply and keeps it as pending.
  await app.page.context().setOffline(true);
  await app.tap(offer);
  await app.sees(PENDING);
  await app.page.context().setOffline(false);
  await app.happens('openLink', SALES.陪跑营.link);
  await SALES.陪跑营.pay(app, '微信');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  // The first order is the purchase of the coins in `begin`, and it is set aside.
  const [, ...memberships] = await app.orders();
  // `toMatchObject` also compares the length of arrays. If the pending purchase were sent after
  // the camp was paid, a second membership would stand here and the check would fail.
  expect(memberships).toMatchObject([{ goods_id: 1000, state: 'paid' }]);
});
