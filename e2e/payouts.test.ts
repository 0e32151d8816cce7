/*
 * Withdraws and exchanges benefits, and follows an invitation page that lives in a frame. The
 * withdrawals start from the same balance of 686.90 and differ in how the service answers:
 * promptly, not at all, or late while the parent is elsewhere. In each case the balance has to end
 * up right. A shared helper fills in the form and stops short of sending it, so that a test can
 * bend the answer first.
 */
import { expect, test, type Client } from './harness';

async function fillIn(app: Client, cash: string) {
  await app.page.getByLabel('提现金额').fill(cash);
  await app.page.getByLabel('姓名').fill('王小满');
  // The code has to be requested before it is entered, and the notice shows that the request went
  // through.
  await app.tap('验证码');
  await app.sees('验证码发送成功');
  await app.page.getByPlaceholder('请输入验证码').fill('2468');
}

test('a parent takes money out; the balance and the records tell of it', async ({ app }) => {
  await app.openSignedIn({ kind: '107', link: 'orlesk://ExchangeBenefits' });
  await app.tap('立即提现');
  await fillIn(app, '686.91');
  await app.sees('请输入正确的提现金额', '最多可提现686.9元');
  // The screen below has a button of the same name, hence the last one. The sum is one cent above
  // the 686.90 that can be withdrawn, so the button must stay disabled.
  await expect(app.page.getByRole('button', { name: '立即提现' }).last()).toBeDisabled();

  await app.page.getByLabel('提现金额').fill('120.50');
  await app.tap('立即提现');
  await app.sees('您申请的提现信息为', '120.50元');
  await app.tap('确认提现');
  await app.sees('兑换记录', /^申请提现/, '120.50元');
  await app.back();
  // 686.90 less 120.50.
  await app.sees('566.40 (1 权益值 = 1 元)');
});

test('a withdrawal whose answer is lost is looked up, not made again', async ({ app }) => {
  await app.openSignedIn({ kind: '107', link: 'orlesk://ExchangeBenefits' });
  await app.tap('立即提现');
  await fillIn(app, '200');
  // The answer is dropped, so the app cannot tell success from failure. It must consult the
  // records, since a repeated request could pay out twice.
  await app.trouble({ path: '/blue/pay', drop: true });
  await app.tap('立即提现');
  await app.tap('确认提现');
  await app.sees('结果确认中，请以兑换记录为准', /^申请提现/, '200.00元');
  await app.back();
  // 686.90 less a single 200. A second withdrawal would show 286.90.
  await app.sees('486.90 (1 权益值 = 1 元)');
});

test('a parent exchanges benefits for a year of membership', async ({ app }) => {
  // A locator is looked up anew at each use, so this one serves both before the exchange and after
  // it.
  const invitation = app.page.getByLabel('加入陪跑营');
  await app.openSignedIn({ kind: '104' });
  await app.page.getByRole('button', { name: '关闭' }).tap();
  await expect(invitation).toBeVisible();
  await app.happens('openLink', 'orlesk://LearnDetail?courseID=2');
  await app.sees('开通会员看完整版 →');
  await app.happens('openLink', 'orlesk://ExchangeBenefits');
  await app.sees('(权益值不足)');
  await app.tap('立即兑换');
  await app.sees('您正在申请兑换课程会员', '365.00');
  await app.tap('确认兑换');
  await app.sees('恭喜您，成功兑换课程会员', '兑换记录');
  await app.back();
  await app.sees('课程列表');
  await expect(app.text('开通会员看完整版 →')).toBeHidden();
  await app.back();
  await app.sees('直播预告');
  // A count of zero demands that the invitation is gone from the page. A check for hidden would
  // also pass while it is merely covered up in the tree.
  await expect(invitation).toHaveCount(0);
});

test('the invitation page: posters for friends, and no second payment on the way back', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://InviteBrowser?fromPage=test' });
  // Resolved at each use, and strict: it needs a single frame on the page. It can be used again
  // once the second page has been left.
  const page = app.page.frameLocator('iframe');
  await page.getByText('生成邀请海报').tap();
  await app.tap('微信好友');
  await app.vendorSays('已发送');
  expect(await app.deeds('track')).toContainEqual(
    expect.objectContaining({
      event: 'invite_click_share_channel',
      properties: expect.objectContaining({
        share_pic_location: '第1张',
        share_channel_name: '微信好友',
      }),
    }),
  );

  await page.getByText('加入家长群').tap();
  // The group page opens in a second frame above the first, so the last one is meant.
  await expect(app.page.frameLocator('iframe').last().getByText('写在前面')).toBeVisible();
  await app.back();

  await page.getByText('支付成功的页面').tap();
  await app.sees('支付成功');
  await app.back();
  await page.getByText('生成邀请海报').waitFor();
  expect(await app.requests('/promote/v1/invite')).toHaveLength(2);
});

// The delay gives the link time to put the live screen on top. The result must then replace the
// form underneath rather than push itself over what the parent is looking at.
test('a withdrawal that ends under another screen leaves the records in its place', async ({
  app,
}) => {
  await app.openSignedIn({ kind: '107', link: 'orlesk://ExchangeBenefits' });
  await app.tap('立即提现');
  await fillIn(app, '200');
  await app.trouble({ path: '/blue/pay', late: 3000 });
  await app.tap('立即提现');
  await app.tap('确认提现');
  await app.happens('openLink', 'orlesk://LiveHome');
  await app.sees('直播讲座', '提现申请已提交');
  await app.back();
  await app.sees('兑换记录', /^申请提现/, '200.00元');
  await app.back();
  await app.sees('486.90 (1 权益值 = 1 元)');
});

test('who leaves a withdrawal before its answer finds the new balance', async ({ app }) => {
  await app.openSignedIn({ kind: '107', link: 'orlesk://ExchangeBenefits' });
  await app.tap('立即提现');
  await fillIn(app, '200');
  // Six seconds keep the answer open while the parent goes back, so the balance below cannot rely
  // on the form to report the result.
  await app.trouble({ path: '/blue/pay', late: 6000 });
  await app.tap('立即提现');
  await app.tap('确认提现');
  await app.back();
  await app.sees('486.90 (1 权益值 = 1 元)');
});
