/*
 * Follows a parent through what comes after buying a membership: the address for the gift pack,
 * the contact of the service, and the way from the benefits to the purchase. Failures are answers
 * with an error code, given once, so that the same button or a reload succeeds the next time.
 */
import { expect, test } from './harness';

const INFO = '/pay/v1/customer_service_info';
const SAVE = '/promote/v1/purchased_post';

test('a new camp member says where the gift pack goes @submits', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://BuyVipSuccess' });
  await app.page.getByLabel('收货人姓名').fill('林晓雯');
  await app.page.getByLabel('收货人手机号').fill('13800001234');
  await app.page.getByLabel('详细地址').fill('中关村南大街5号');
  // Sent without a region on purpose: the form has to ask for it first.
  await app.tap('立即提交收货地址');
  await app.sees('请选择所在地区');
  await app.tap('地区信息');
  await app.tap('确定');
  await app.sees('北京市-北京市-海淀区');

  await app.trouble({ path: SAVE, times: 1, code: 1001, msg: '系统繁忙' });
  await app.tap('立即提交收货地址');
  await app.sees('保存失败，请重新提交');
  await app.tap('立即提交收货地址');
  await app.sees('提交地址成功', '扫码添加老师微信');
  const ids = (await app.requests(SAVE)).map(({ params }) => params.req_id);
  // The failed save and its repeat must carry different ids. A third id would mean that the form
  // without a region had been sent, too.
  expect(new Set(ids).size).toBe(2);
});

test('a purchase stays one when what follows it cannot be loaded', async ({ app }) => {
  // Set before the app opens, because the success page asks for this information as soon as it is
  // shown.
  await app.trouble({ path: INFO, times: 1, code: 1001, msg: '系统繁忙' });
  await app.openSignedIn({ kind: '102', link: 'orlesk://BuyVipSuccess' });
  await app.sees('恭喜您购买成功');
  await app.tap('重新加载');
  await app.sees('扫码添加专属客服微信');
  // Holding the button down for 800 ms makes the click a long press.
  await app.page.getByLabel('长按保存二维码').click({ delay: 800 });
  await app.sees('图片保存成功');
  await app.tap('点击这里');
  await expect(app.page.locator('iframe[src*="type=10002"]')).toBeVisible();
});

test('the benefits lead to the membership page', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipBenefits?naviBuyVip=1' });
  const join = app.page.getByText('立即加入享会员权益').filter({ visible: true });
  await join.first().click();
  // The locator is evaluated anew and counts visible matches, so zero means that the benefits page
  // no longer shows.
  await expect(join).toHaveCount(0);
});
