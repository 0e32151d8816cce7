import type { Trouble } from '../sample-service/troubles';
import { expect, test, type Client } from './harness';
import { chooseHour, SALES, vendorSays, type Method, type Sale } from './sales';

// A purchase ends once, and the parent is told the truth: each thing that is sold, with each way in which its
// payment can end. The next tap on "pay" never costs a second time.

type Ending = {
  method: Method;
  /** What happens at the vendor's. */
  vendor: string[];
  /** What becomes of the question whether the order is paid. */
  trouble?: Trouble;
  /** What the parent reads; nothing when the purchase is celebrated at once. */
  told?: string | RegExp;
  /** The parent tries again before anybody knows more, and reads the same. */
  isImpatient?: true;
  /** The parent leaves the screen, and comes back to pay. */
  leaves?: true;
  /** What the last tap on "pay" leads to: the vendor, where the order is paid, or the celebration. */
  next?: 'vendor' | 'celebration';
  /** Ends in the code of each screen, too. */
  isOwn?: true;
};

const PENDING = /支付结果同步中/;
const BUSY = { code: 2000, msg: '系统繁忙' };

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
    ...{ leaves: true, next: 'celebration', isOwn: true },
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
};

async function buy(app: Client, sale: Sale, ending: Ending, os?: 'ios') {
  const { method, vendor, trouble, told, isImpatient, leaves, next } = ending;
  /** Where the screen has learnt meanwhile that it is the parent's, nothing is left to tap. */
  const payAgain = async (leadsTo: string | RegExp) => {
    await app.requests();
    if (next === 'celebration' && (await app.text(sale.offer).isHidden())) return;
    await sale.pay(app, method);
    if (next === 'vendor') await vendorSays(app, sale, '已支付');
    await app.sees(leadsTo);
  };
  await app.openSignedIn({ link: sale.link, os });
  await sale.begin?.(app);
  await sale.pay(app, method);
  if (trouble) await app.trouble({ path: sale.asks, ...trouble });
  for (const answer of vendor) await vendorSays(app, sale, answer);
  if (told) await app.sees(told);
  else if (!next) await app.sees(sale.bought);
  if (told && isImpatient) {
    await expect(app.text(told)).toBeHidden();
    await payAgain(told);
  }
  await app.endTrouble();
  if (vendor.includes('处理中')) await app.paymentArrives();
  if (leaves) {
    await app.back();
    await app.happens('openLink', sale.link);
  }
  if (next) await payAgain(sale.bought);
}

const statesOf = async (app: Client) => (await app.orders()).map(({ state }) => state);

for (const [name, sale] of Object.entries<Sale>(SALES)) {
  const tried = (endings: Record<string, Ending>) =>
    Object.entries(endings).filter(([, { isOwn }]) => isOwn || !sale.isLike);
  for (const [end, ending] of tried(ENDINGS))
    test(`${name}: ${end}`, async ({ app }) => {
      await buy(app, sale, ending);
      const isWithdrawn = sale.isWithdrawn && ending.vendor.includes('取消');
      expect(await statesOf(app)).toEqual(isWithdrawn ? ['canceled', 'paid'] : ['paid']);
    });
  for (const [end, ending] of sale.hasWebPage ? tried(ENDINGS_ON_IPHONES) : [])
    test(`${name} on an iPhone: ${end}`, async ({ app }) => {
      await buy(app, sale, ending, 'ios');
      expect(await statesOf(app)).toEqual(['paid']);
    });
}

for (const name of ['成长币', '专栏'] as const)
  test(`${name} on an iPhone, which has no back key: the vendor never answers`, async ({ app }) => {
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
  expect(await statesOf(app)).toEqual(['canceled']);
});

test('an iPhone pays the course membership, and then the camp', async ({ app }) => {
  await buy(app, SALES.课程会员, ENDINGS_ON_IPHONES.paid!, 'ios');
  await app.happens('openLink', SALES.陪跑营.link);
  await SALES.陪跑营.pay(app, '微信');
  await vendorSays(app, SALES.陪跑营, '已支付');
  await expect(async () => expect(await statesOf(app)).toEqual(['paid', 'paid'])).toPass();
});

test('a consultation that was paid on an iPhone and given back is deleted', async ({ app }) => {
  await buy(app, SALES.咨询, ENDINGS_ON_IPHONES.paid!, 'ios');
  await app.paymentArrives('refunded');
  await app.trouble({ path: SALES.咨询.asks, data: { process: 'success' } });
  await app.happens('openLink', 'orlesk://Home');
  await app.happens('openLink', 'orlesk://MyConsultation');
  await app.tap('删除订单');
  await app.tap('确定');
  await expect(app.text('删除订单')).toBeHidden();
  await app.sees('我的咨询');
});

test('each recharge reports itself', async ({ app }) => {
  await app.openSignedIn({ link: SALES.成长币.link });
  await SALES.成长币.pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees(PENDING);
  await app.paymentArrives();
  await app.tap('998元');
  await app.tap('确认支付');
  await app.tap('微信');
  await app.sees('充值成功', '26.00 成长币');
  expect((await statesOf(app)).filter((state) => state === 'paid')).toHaveLength(1);
});

test('before another hour is paid, the service is asked about the first', async ({ app }) => {
  const { link, pay, asks, bought } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '微信');
  await app.trouble({ path: asks, ...BUSY });
  await app.vendorSays('已支付');
  await app.sees(/系统繁忙|支付结果同步中/);
  await app.endTrouble();
  await app.happens('openLink', link);
  await chooseHour(app, 'first');
  await pay(app, '微信');
  await app.sees(bought);
  expect(await statesOf(app)).toEqual(['paid']);
});

test('an hour that was paid when its screen had gone is not taken for the next one', async ({
  app,
}) => {
  const { link, pay, asks, bought } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.trouble({ path: asks, late: 3000, times: 1 });
  await app.vendorSays('已支付');
  await app.page.keyboard.press('Escape');
  await expect(app.text('交易进行中...')).toBeHidden();
  await app.page.keyboard.press('Escape');
  await app.sees('可约日期', '支付成功');
  await chooseHour(app, 'first');
  await pay(app, '支付宝');
  await app.vendorSays('已支付');
  await app.sees(bought);
  expect(await statesOf(app)).toEqual(['paid', 'paid']);
});

test('an hour that another one has replaced is no longer to be paid', async ({ app }) => {
  const { link, pay } = SALES.咨询;
  await app.openSignedIn({ link });
  await chooseHour(app, 'last');
  await pay(app, '支付宝');
  await app.vendorSays('未支付，无回应');
  await app.sees('我的咨询', '去支付');
  await app.happens('openLink', link);
  await chooseHour(app, 'first');
  await pay(app, '支付宝');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  await app.back();
  await app.sees('可约日期');
  await app.back();
  await app.sees('已取消');
  await expect(app.page.getByText('去支付').filter({ visible: true })).toHaveCount(1);
});

test('a special course is one order, whichever channel pays it', async ({ app }) => {
  const { link, pay, bought } = SALES.专项课;
  await app.openSignedIn({ link });
  await pay(app, '支付宝');
  await app.vendorSays('未支付，无回应');
  await app.sees(PENDING);
  await pay(app, '微信');
  await app.vendorSays('已支付');
  await app.sees(bought);
  expect(await statesOf(app)).toEqual(['paid']);
});

test('WeChat’s no is told after one question', async ({ app }) => {
  await app.openSignedIn({ link: SALES.专项课.link });
  await SALES.专项课.pay(app, '微信');
  await app.vendorSays('取消');
  await app.sees('支付失败');
  expect(await app.requests(SALES.专项课.asks)).toHaveLength(1);
});

test('who is signed out while a payment is asked about reads why', async ({ app }) => {
  await app.openSignedIn({ link: SALES.专项课.link });
  await SALES.专项课.pay(app, '支付宝');
  await app.trouble({ path: SALES.专项课.asks, code: 1050, msg: '请重新登录' });
  await app.vendorSays('已支付');
  await app.sees('检测到在另一台设备登录过，请重新登录', '登 录');
});
