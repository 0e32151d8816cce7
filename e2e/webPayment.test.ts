import { expect, test } from './harness';
import { lookAway } from './sales';

test('an iPhone pays a membership in a web page, and never twice', async ({ app }) => {
  await app.openSignedIn();
  const link = encodeURIComponent('orlesk://VipPayHome?defaultVipIndex=1');
  await app.page.goto(`/?os=ios&link=${link}`);
  const web = app.page.frameLocator('iframe');
  await app.tap('立即支付');
  await web.getByText('支付失败').tap();
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  const paid = app.page.waitForResponse('**/bank');
  await web.getByText('已支付，无回应').tap();
  await paid;
  await app.back();
  await app.sees('恭喜您购买成功');
  const placed = (await app.requests('/wallet/buynewvip')).filter(
    ({ params }) => params.action === 'buy',
  );
  expect(placed).toHaveLength(2);
});

test('a page that sells a membership leads to its end', async ({ app }) => {
  const page = encodeURIComponent(`${process.env.SERVICE_ADDRESS}/wap/vip?us=`);
  await app.openSignedIn({ link: `orlesk://NonNaviBrowserHasAlert?url=${page}` });
  const web = app.page.frameLocator('iframe');
  await web.getByText('支付 1980 元').tap();
  await expect(web.getByText('会员已生效')).toBeVisible();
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
  await web.getByText('返回').tap();
  await app.tap('再看看');
  await web.getByText('支付 1980 元').tap();
  await web.getByText('完成').tap();
  await app.sees('恭喜您购买成功');
});

test('an iPhone that looks into another app goes on paying in the page', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipPayHome?defaultVipIndex=1', os: 'ios' });
  await app.tap('立即支付');
  const web = app.page.frameLocator('iframe');
  await expect(web.getByText('已支付', { exact: true })).toBeVisible();
  await lookAway(app);
  await app.page.waitForTimeout(2500); // a vendor's app would have been given up by now
  await expect(app.text(/支付结果同步中/)).toBeHidden();
  await web.getByText('已支付', { exact: true }).tap();
  await app.sees('恭喜您购买成功');
});
