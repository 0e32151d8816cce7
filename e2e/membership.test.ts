/*
 * Tests the sales pages of the memberships and what a purchase opens. Prices are compared as
 * shown, payments end with the answer given through `app.vendorSays`, and `SALES` supplies the
 * link, the way to pay and the path that asks about the order. The last tests set a parent without
 * membership against a member at the same column.
 */
import { expect, test } from './harness';
import { SALES } from './sales';

test('a parent compares the memberships and is asked to stay', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipHome' });
  await app.sees('陪跑营权益', '价格:1910元', '1980元');
  await app.page.getByRole('tab', { name: '课程会员' }).tap();
  await app.sees('课程会员权益', '价格:295元', '已使用 50 元 优惠劵 >');
  await app.page.getByRole('button', { name: '返回' }).tap();
  await app.sees('确定要离开吗？');
  await app.tap('再看看');
  await expect(app.text('确定要离开吗？')).toBeHidden();
  await app.scrollTo('购买须知：');
});

test('the open page turns to the membership that is wished for next', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipHome?showCourseVip1=1' });
  await app.sees('陪跑营权益');
  await app.happens('openLink', 'orlesk://MyCoupon');
  await app.sees('我的优惠券');
  // The first link named `showCourseVip1` and showed the camp. This one must turn the page that
  // already lies below the coupons.
  await app.happens('openLink', 'orlesk://VipHome?showCourseVip=1');
  await app.sees('课程会员权益', '价格:295元');
});

test('a course member moves up to the camp', async ({ app }) => {
  await app.openSignedIn({ kind: '102', link: 'orlesk://VipHome?showCourseVip=1' });
  await app.sees('升级陪跑营');
});

test('a recommendation makes the yearly membership cheaper', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipNewHome' });
  await app.sees('Venlora会员￥ 1910.00');
  await app.scrollTo('温馨提示');
  await app.page.getByPlaceholder('输入Quillet推荐账号可享受优惠').fill('13800001234');
  // The recommendation takes 100 off: 1910 becomes 1810, and the same sum has to stand on the
  // payment screen.
  await app.sees('Quillet 13800001234  推荐，已优惠 100 元', 'Venlora会员￥ 1810.00');
  await app.tap('立即加入');
  await app.sees('￥1810.00');
  await app.tap('支付宝支付');
  await app.tap('立即支付');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  // A cancelled payment must leave the order usable, so the same button is pressed a second time.
  await app.tap('立即支付');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
});

test('a payment that is known late opens the course that the parent went back to', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://LearnDetail?courseID=2' });
  // The trial plays first, so the course already holds the short video when the purchase changes
  // what may be seen.
  await app.page.getByRole('button', { name: '播放', exact: true }).tap();
  await app.sees('开通会员看完整版 →', /^可试看/);
  await app.happens('openLink', SALES.陪跑营.link);
  await SALES.陪跑营.pay(app, '微信');
  // Has to be set before the vendor answers, as the question about the order follows then. A
  // single answer is 8 s late, which leaves time to go back.
  await app.trouble({ path: SALES.陪跑营.asks, late: 8000, times: 1 });
  await app.vendorSays('已支付');
  // The first Escape puts away the notice of the running payment, the second leaves the sales page
  // for the course.
  await app.page.keyboard.press('Escape');
  await expect(app.text('交易进行中...')).toBeHidden();
  await app.page.keyboard.press('Escape');
  await app.sees('课程列表');
  await expect(app.text('开通会员看完整版 →')).toBeHidden();
  const length = () =>
    app.page.locator('video').evaluate((video: HTMLVideoElement) => video.duration);
  // Over 400 seconds means the full video. Until the length is known it is `NaN`, which isn't
  // greater than anything, so the poll goes on.
  await expect.poll(length).toBeGreaterThan(400);
});

test('a column of the experts is closed to those alone who may not read it', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://VipNewHome' });
  await app.tap('孩子一写作业就磨蹭，怎么办？');
  await app.sees(/^本期专家陪伴为高级会员尊享/);
  await app.back();
  await app.tap('二胎来了，老大变得爱哭了');
  // Column 2 opens without a membership, so the notice above belongs to the column and not to the
  // parent's account as a whole.
  await expect(app.page.locator('iframe[src*="article?id=2"]')).toBeVisible();
});

test('a member reads the columns of the experts', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: 'orlesk://VipNewHome' });
  await app.tap('孩子一写作业就磨蹭，怎么办？');
  await expect(app.page.locator('iframe[src*="article?id=1"]')).toBeVisible();
});
