import { expect, type Client } from './harness';

export type Method = '微信' | '支付宝';

/** One thing that is sold, and the way to pay it. */
export type MoneySale = {
  link: string;
  /** From the screen that the link opens to the one that sells it. */
  begin?(app: Client): Promise<void>;
  /** The taps up to the vendor, from wherever an earlier try has left the parent. */
  pay(app: Client, method: Method): Promise<void>;
  /** The button that sells it. */
  offer: string | RegExp;
  /** What celebrates the purchase. */
  bought: string | RegExp;
  /** Where the client asks whether an order is paid. */
  asks: string;
  /** What the vendor refuses is withdrawn, and ordered anew. */
  isWithdrawn?: true;
  /** A toast is all that has to be seen of a late payment. */
  endsInToast?: true;
  /** iPhones pay it in a web page of the service. */
  hasWebPage?: true;
  /** Most of it is another sale's code. */
  isLike?: string;
};

/** Chooses how a visit to the vendor's app ends, or to the web page where iPhones pay. */
export async function vendorSays(app: Client, sale: MoneySale, outcome: string) {
  const isWeb = sale.hasWebPage && app.page.url().includes('os=ios');
  const page = app.page.frameLocator('iframe').last();
  if (isWeb) await page.getByRole('button', { name: outcome, exact: true }).tap();
  else await app.vendorSays(outcome);
}

/** Looks into another app and comes back. */
export async function lookAway(app: Client, meanwhile?: () => Promise<void>) {
  await app.happens('setAppState', 'background');
  await meanwhile?.();
  await app.happens('setAppState', 'active');
}

/** On a busy machine a tap on a sheet that still rises meets what follows below: its last button comes last. */
const hasRisen = (app: Client, last: string) => expect(app.text(last)).toBeInViewport({ ratio: 1 });

const WALLET = '/wallet/buynewvip';
const ORDERS = '/global/pay/payAsk';

async function payBelow(app: Client, method: Method) {
  await app.tap(`${method}支付`);
  await app.tap('立即支付');
}

const membership = (tier: 0 | 1): MoneySale => ({
  link: `orlesk://VipPayHome?defaultVipIndex=${tier}`,
  pay: payBelow,
  offer: '立即支付',
  bought: '恭喜您购买成功',
  asks: WALLET,
  isWithdrawn: true,
  hasWebPage: true,
});

/** Goes from a counsellor's page to the order for an hour of the first free day. */
export async function chooseHour(app: Client, which: 'first' | 'last') {
  await app.tap('可约日期');
  await app.tap('立即预约');
  await app.sees('请选择预约时段');
  const hours = app.page.getByText(/^\d\d:00-\d\d:50$/).filter({ visible: true });
  await hours[which]().tap();
  await app.tap('视频咨询');
  await app.tap('立即预约');
  await app.page.getByRole('checkbox', { name: '同意协议' }).tap();
}

const PAY_CONSULTATION = /^(￥800立即支付|去支付)$/;

/** Pays where the hour was chosen or, once that screen has gone, in the list of orders. */
async function payConsultation(app: Client, method: Method) {
  await app.sees(PAY_CONSULTATION);
  if (await app.text('支付方式').isVisible()) await app.tap(`${method}支付`);
  await app.tap(PAY_CONSULTATION);
}

const consultation: MoneySale = {
  link: 'orlesk://ConsultantDetail?id=1',
  begin: (app) => chooseHour(app, 'last'),
  pay: payConsultation,
  offer: PAY_CONSULTATION,
  bought: '支付成功',
  asks: ORDERS,
  endsInToast: true,
  hasWebPage: true,
};

export const SALES = {
  课程会员: membership(0),
  陪跑营: { ...membership(1), isLike: '课程会员' },
  年度会员: {
    link: 'orlesk://VipNewHome',
    async pay(app, method) {
      if (await app.text('立即支付').isHidden()) await app.tap('立即加入');
      await hasRisen(app, '立即支付');
      await payBelow(app, method);
    },
    offer: /^立即(加入|支付)$/,
    bought: '恭喜您购买成功',
    asks: WALLET,
    isWithdrawn: true,
    isLike: '课程会员',
  },
  成长币: {
    link: 'orlesk://PersonalAccount',
    async pay(app, method) {
      await app.tap('6元');
      await app.tap('确认支付');
      await hasRisen(app, '取消');
      await app.tap(method);
    },
    offer: '确认支付',
    bought: '26.00 成长币',
    asks: '/wallet/recharge',
    isWithdrawn: true,
    endsInToast: true,
  },
  专栏: {
    link: 'orlesk://CourseBagDetail?courseBagId=1',
    async pay(app, method) {
      await app.tap(/元立即购买$/);
      await hasRisen(app, '确定');
      await app.tap(`${method}支付`);
      await app.tap('确定');
    },
    offer: /元立即购买$/,
    bought: '恭喜您购买成功',
    asks: WALLET,
    isWithdrawn: true,
  },
  专项课: {
    link: 'orlesk://SpecialDetail?id=2',
    async pay(app, method) {
      if (await app.text('支付方式').isHidden()) await app.tap('立即报名');
      await payBelow(app, method);
    },
    offer: /^立即(报名|支付)$/,
    bought: '支付成功',
    asks: ORDERS,
    hasWebPage: true,
  },
  咨询: consultation,
  以后支付的咨询: {
    ...consultation,
    async begin(app) {
      await chooseHour(app, 'last');
      await payConsultation(app, '支付宝');
      await vendorSays(app, consultation, '支付失败');
      await app.happens('openLink', 'orlesk://MyConsultation');
      await app.sees('去支付');
    },
    isLike: '咨询',
  },
} satisfies Record<string, MoneySale>;

/** One thing that growth coins pay, and the request that buys it. */
type CoinSale = {
  link: string;
  kind?: string;
  begin?(app: Client): Promise<void>;
  offer: string | RegExp;
  path: string;
};

export const COIN_SALES: Record<string, CoinSale> = {
  课程: {
    link: 'orlesk://LearnBuyCourse?courseID=2',
    offer: /成长币  确认支付$/,
    path: '/wallet/buycourse',
  },
  讲座: {
    link: 'orlesk://BuyLive?liveID=9',
    offer: /成长币  确认支付$/,
    path: '/wallet/buylive',
  },
  专栏: {
    link: 'orlesk://CourseBagDetail?courseBagId=4',
    kind: '101',
    offer: '陪跑营专享4.9元',
    path: '/wallet/buycoursepack',
  },
  会员: {
    link: SALES.课程会员.link,
    async begin(app) {
      await app.sees('立即支付');
      await app.happens('openLink', SALES.成长币.link);
      await app.tap('648元');
      await app.tap('确认支付');
      await hasRisen(app, '取消');
      await app.tap('微信');
      await app.vendorSays('已支付');
      await app.sees('668.00 成长币');
      await app.happens('openLink', SALES.课程会员.link);
      await app.sees('￥0.00');
    },
    offer: '立即支付',
    path: '/wallet/buyvip',
  },
};
