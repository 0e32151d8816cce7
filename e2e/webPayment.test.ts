/*
 * Sells memberships through web pages inside the client, chiefly as on an iPhone, where the
 * payment itself runs in an iframe. The tests tap inside that frame and then check the client
 * around it: whether it congratulates, asks before leaving or offers a way back. Where `os` is
 * given, it makes the client behave as on iOS.
 */
import { expect, test } from './harness';
import { lookAway } from './sales';

test('an iPhone pays a membership in a web page, and never twice', async ({ app }) => {
  await app.openSignedIn();
  const link = encodeURIComponent('orlesk://VipPayHome?defaultVipIndex=1');
  // The sign-in is kept in the browser's storage and so survives this second opening, now as an
  // iPhone. The link has a query of its own and must be encoded.
  await app.page.goto(`/?os=ios&link=${link}`);
  const web = app.page.frameLocator('iframe');
  await app.tap('立即支付');
  await web.getByText('支付失败').tap();
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  // The page gives no sign of this payment, so the bank's answer is awaited instead. Going back
  // earlier could overtake the payment.
  const paid = app.page.waitForResponse('**/bank');
  await web.getByText('已支付，无回应').tap();
  await paid;
  await app.back();
  await app.sees('恭喜您购买成功');
  // The same path serves other actions too, so just the purchases are counted.
  const placed = (await app.requests('/wallet/buynewvip')).filter(
    ({ params }) => params.action === 'buy',
  );
  // One order belongs to the failed payment and one to Alipay. Coming back from the paid page must
  // not place a third.
  expect(placed).toHaveLength(2);
});

test('a page that sells a membership leads to its end', async ({ app }) => {
  const page = encodeURIComponent(`${process.env.SERVICE_ADDRESS}/wap/vip?us=`);
  await app.openSignedIn({ link: `orlesk://NonNaviBrowserHasAlert?url=${page}` });
  const web = app.page.frameLocator('iframe');
  await web.getByText('支付 1980 元').tap();
  await expect(web.getByText('会员已生效')).toBeVisible();
  // Back moves within the web page here and not out of the browser: its button to pay is there
  // again.
  await app.back();
  await web.getByText('支付 1980 元').tap();
  await web.getByText('完成').tap();
  await app.sees('恭喜您购买成功');
});

test('an iPhone is asked to stay in the page that sells the yearly membership', async ({ app }) => {
  await app.openSignedIn();
  await app.page.goto(`/?os=ios&link=${encodeURIComponent('orlesk://VipNewHome')}`);
  await app.tap('立即加入');
  const web = app.page.frameLocator('iframe');
  // The page's own way back makes the client ask first. After 再看看 the page must still be there and
  // able to sell.
  await web.getByText('返回').tap();
  await app.tap('再看看');
  await web.getByText('支付 1980 元').tap();
  await expect(web.getByText('会员已生效')).toBeVisible();
  await app.page.getByRole('button', { name: '返回' }).tap();
  await web.getByText('续费 1980 元').tap(); // the page knows that the parent is a member now
  await web.getByText('完成').tap();
  await app.sees('恭喜您购买成功');
});

test('the page that sells on an iPhone hears of a membership from another phone', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://VipNewHome', os: 'ios' });
  await app.tap('立即加入');
  const web = app.page.frameLocator('iframe');
  await expect(web.getByText('支付 1980 元')).toBeVisible();
  // The purchase goes to the service directly, past the page in view, which therefore still offers
  // the first payment until the parent returns to it.
  await app.page.request.post(app.page.frames()[1]!.url());
  await app.happens('openLink', 'orlesk://VipHome');
  await app.sees('陪跑营权益');
  await app.back();
  await expect(web.getByText('续费 1980 元')).toBeVisible();
});

test('an iPhone that looks into another app goes on paying in the page', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipPayHome?defaultVipIndex=1', os: 'ios' });
  await app.tap('立即支付');
  const web = app.page.frameLocator('iframe');
  // `exact` is needed because 已支付，无回应 begins with the same words.
  await expect(web.getByText('已支付', { exact: true })).toBeVisible();
  await lookAway(app);
  // A text that never came counts as hidden at once, so without this wait the check below would
  // prove nothing.
  await app.page.waitForTimeout(2500); // a vendor's app would have been given up by now
  await expect(app.text(/支付结果同步中/)).toBeHidden();
  await web.getByText('已支付', { exact: true }).tap();
  await app.sees('恭喜您购买成功');
});

test('who waits in vain for a page without a title bar goes back', async ({ app }) => {
  const wayBack = app.page.getByRole('button', { name: '返回' });
  await app.openSignedIn({ link: 'orlesk://VipPayHome?defaultVipIndex=1', os: 'ios' });
  // The payment page never arrives, so it can offer no way back of its own and the client has to
  // show one.
  await app.trouble({ path: '/wap/pay', silent: true });
  await app.tap('立即支付');
  await expect(app.page.locator('iframe')).toBeVisible();
  await wayBack.tap();
  await app.sees('立即支付');

  await app.trouble({ path: '/wap/article', status: 500 });
  const page = encodeURIComponent(`${process.env.SERVICE_ADDRESS}/wap/article?id=1`);
  await app.happens('openLink', `orlesk://NonNaviBrowser?url=${page}`);
  await app.sees('点击重新加载');
  await expect(wayBack).toBeVisible();
  await app.endTrouble();
  await app.tap('点击重新加载');
  // The content is awaited first, since the client's button is expected to go only when the page
  // has arrived.
  await expect(app.page.frameLocator('iframe').getByText('记住这三点')).toBeVisible();
  await expect(wayBack).toBeHidden(); // the page has one of its own
});
