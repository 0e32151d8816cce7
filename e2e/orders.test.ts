/*
 * Checks the list of orders and what can be done from it: filling in the enrolment form, changing
 * an address, seeing a pending payment settle and leaving the embedded shop. The forms are first
 * sent without a region, to see that they ask for it, and then completed. The payment test borrows
 * its sale and its way of leaving the app for a while from the sales helpers.
 */
import { expect, test } from './harness';
import { lookAway, SALES } from './sales';

test('a parent finds an order again and sees how it was paid @submits', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalPurchasedCourse' });
  await app.sees('正面管教父母特训班', '支付金额：￥1299.50');
  // nth counts from zero, so this opens the second order.
  await app.page.getByText('订单详情').nth(1).tap();
  await app.sees('总价', '在线支付', '专属电子合同', '学后感受');
  await app.page.getByPlaceholder('请输入学员姓名').fill('林小满');
  await app.page.getByPlaceholder('请输入联系电话').fill('13800001234');
  await app.page.getByPlaceholder('请输入详细地址').fill('中关村大街1号');
  await app.tap('提交');
  await app.sees('请选择所在地区');
  await app.tap('地区信息');
  await app.tap('确定');
  await app.sees('北京市-北京市-海淀区');
  await app.tap('提交');
  await app.sees('报名信息已提交，如需修改请联系班主任');
  await app.back();
  await app.sees('我的订单');
});

test('who waits in the list of orders sees that one is paid', async ({ app }) => {
  await app.openSignedIn({ link: SALES.专栏.link });
  await SALES.专栏.pay(app, '支付宝');
  await app.vendorSays('处理中');
  await app.sees(/支付结果同步中/);
  await app.happens('openLink', 'orlesk://PersonalPurchasedCourse');
  await app.sees('支付处理中');
  // The money arrives during the absence, so it is the return that has to bring the news and clear
  // the pending mark.
  await lookAway(app, () => app.paymentArrives());
  await app.sees('您之前的订单已支付成功');
  await expect(app.text('支付处理中')).toBeHidden();
});

test('a camp member changes where the gift pack goes @submits', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://PersonalPurchasedCourse' });
  await app.scrollTo('陪跑营');
  await app.page.getByText('订单详情').nth(2).tap();
  await app.tap('修改地址');
  await app.page.getByPlaceholder('请输入收货人姓名').fill('林小满');
  await app.page.getByPlaceholder('请输入收货人手机号').fill('13800001234');
  await app.page.getByPlaceholder('请输入收货人地址').fill('中关村大街1号');
  await app.tap('确认提交');
  await app.sees('请选择所在地区');
  await app.tap('地区信息');
  await app.tap('确定');
  await app.tap('确认提交');
  await app.sees('修改地址', '北京市-北京市-海淀区');
  // The address sits in an input, where a search for text would not find it, so its value is
  // compared.
  await expect(app.page.getByPlaceholder('请输入收货人地址')).toHaveValue('中关村大街1号');
  await app.back();
  await app.sees('我的订单');
});

test('the back key leaves the orders, whatever the shop behind them shows', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://PersonalPurchasedCourse' });
  await app.tap('商城订单');
  await expect(app.page.frameLocator('iframe').getByText('示例页面')).toBeVisible();
  // Frame 0 is the main page and frame 1 the shop. The new hash adds a step to the shop's own
  // history, which the back key must not follow once the other tab is shown.
  await app.page.frames()[1]!.evaluate(() => void (location.hash = '#/sc_detail'));
  await app.tap('会员及课程订单');
  await app.sees('青春期沟通密码');
  await app.back();
  await expect(app.text('我的订单')).toBeHidden();
});
