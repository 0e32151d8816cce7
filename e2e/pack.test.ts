/*
 * Buys course packs by several routes and follows what a purchase changes: the catalogue, the
 * coupon count and the screens below. Payment runs from the price button through a confirmation to
 * the simulated vendor, except where coins cover the price. Other tests study lessons until the
 * progress moves, and share posters and cards. Prices on the buttons double as locators, so a
 * changed discount breaks the tap itself.
 */
import { expect, test } from './harness';

const link = (id: number) => `orlesk://CourseBagDetail?courseBagId=${id}`;
const orders = '/wallet/buycoursepack';

test('a pack is paid after a cancelled try, and studied', async ({ app }) => {
  await app.openSignedIn({ link: link(1) });
  await app.sees('成长币抵扣20元');
  await app.tap('194元立即购买');
  await app.tap('支付宝支付');
  await app.tap('确定');
  await app.vendorSays('取消');
  await app.sees('交易取消');
  await app.tap('194元立即购买');
  await app.tap('确定');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  await app.tap('立即去学习');
  await expect(app.text('194元立即购买')).toBeHidden();
  // The cancelled try and the paid one each placed an order request.
  expect(await app.requests(orders)).toHaveLength(2);
  await app.page.waitForTimeout(500); // the screen is deaf until it has moved in
  await app.tap('先看懂孩子');
  await expect(app.text('认识情绪小怪兽')).toBeHidden();
  await app.tap('好好说话：让孩子愿意听的沟通课');
  await app.sees('查看专栏');
  await app.page.getByLabel('返回').last().tap();
  await app.sees('课程目录');
  await expect(app.text('认识情绪小怪兽')).toBeHidden();
});

test('a pack that was found is bought with a coupon, and what lies below knows it', async ({
  app,
}) => {
  await app.openSignedIn({ link: 'orlesk://PersonalHome' });
  // Three coupons before and two at the end show that the purchase used one up and that the screen
  // at the bottom learned of it without being opened anew.
  await app.sees('3张');
  await app.happens('openLink', 'orlesk://Search?type=search&keyword=管教');
  await app.tap(/^正面管教：/);
  await app.tap('194元立即购买');
  await app.tap('确定');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
  await app.back();
  await app.back();
  await app.sees('立即学习');
  await app.back();
  await app.sees('2张');
});

test('a pack can be bought though its chosen coupon went into a course', async ({ app }) => {
  await app.openSignedIn({ link: link(1) });
  await app.tap(/^已使用 5 元 优惠劵/);
  await app.tap('学习券');
  await app.sees('194元立即购买');
  // The course opens above the pack and takes the coupon, while the pack below still counts on it.
  await app.happens('openLink', 'orlesk://LearnBuyCourse?courseID=2');
  await app.tap(/成长币  确认支付$/);
  await app.sees('支付成功');
  await app.tap('194元立即购买');
  await app.tap('确定');
  await app.sees('优惠券不可用');
  // Without the 5 yuan coupon the price rises from 194 to 199. The refusal must update the button,
  // so that the second try can go through.
  await app.tap('199元立即购买');
  await app.tap('确定');
  await app.vendorSays('已支付');
  await app.sees('恭喜您购买成功');
});

test('a pack is found, bought and begun, and its first lesson counts', async ({ app }) => {
  const COURSE = '孩子发脾气时，先做这三件事';
  await app.openSignedIn({ link: 'orlesk://Search?type=search&keyword=管教' });
  await app.tap(/^正面管教：/);
  await app.tap('194元立即购买');
  await app.tap('确定');
  await app.vendorSays('已支付');
  await app.tap('立即去学习');
  await app.sees(/^已学完1\/12节课程/);
  await app.page.waitForTimeout(500); // the screen is deaf until it has moved in
  await app.tap(COURSE);
  await app.page.getByRole('button', { name: '播放', exact: true }).last().tap();
  const lessons = ['哭闹是一种语言', '三句能让孩子停下来的话', '公共场合怎么办', '事后怎么聊'];
  for (const [seen, lesson] of [COURSE, ...lessons].entries()) {
    // The first lesson is already playing when the loop starts, at index 0, so just the later ones
    // are tapped.
    if (seen) await app.tap(lesson);
    await app.sees(/^00:0[1-9]$/);
    await app.page.locator('video').evaluate((video: HTMLVideoElement) => {
      // Jumping to 98 percent saves the wait: a video of 100 seconds would go on from second 98.
      video.currentTime = video.duration * 0.98;
    });
    // The report of a lesson must be in before the next one is tapped. The index starts at 0, so
    // one report is due after the first lesson and five after the last.
    await expect.poll(() => app.requests('/video/v1/seen')).toHaveLength(seen + 1);
  }
  await app.back();
  await app.sees(/^已学完2\/12节课程/);
});

test('coins cover the price of a member, whose coupon must fit it @submits', async ({ app }) => {
  await app.openSignedIn({ kind: '101', link: link(4) });
  await app.sees('99.5元', '陪跑营专享4.9元');
  // The coupon list is opened and a choice is tried there. The one shown needs a purchase of 1000
  // yuan, far above the 4.9 yuan of this price.
  await app.tap(/已使用 5 元/);
  await app.tap('立即使用');
  await app.sees('满1000元可用');
  // No vendor answers in this test, because the coins pay the whole price and success follows at
  // once.
  await app.tap('陪跑营专享4.9元');
  await app.sees('恭喜您购买成功');
});

test('the catalogue opens where the user left off', async ({ app }) => {
  const courses = Array.from({ length: 12 }, (_, index) => ({
    sub_id: index + 1,
    type: 1,
    desc: `第${index + 1}课`,
    stats_learned: 1,
    start_learn: index < 10,
    done: index < 9,
    is_trial: 1,
  }));
  await app.trouble({ path: '/course_pack/detail', data: { courses } });
  await app.openSignedIn({ link: link(4) });
  await expect(app.text('第10课')).toBeInViewport();
  await app.sees('专栏介绍');
});

test('a poster of the pack is saved and shared', async ({ app }) => {
  await app.openSignedIn({ kind: '107', link: link(1) });
  await app.page.getByLabel('分享').last().tap();
  await app.sees('邀请好友一起学习', /您最高可获得58元收益/);
  await app.tap('保存图片');
  await app.sees('海报已保存到相册，快去分享给好友吧');
  await app.page.getByLabel('分享').last().tap();
  await app.tap('朋友圈');
  await app.vendorSays('已发送');
  const tracked = JSON.stringify(await app.deeds('track'));
  for (const channel of ['保存图片', '朋友圈'])
    expect(tracked).toContain(`"share_channel_name":"${channel}"`);
});

test('a subject is found, and shared as a card of the mini program', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://Subject' });
  await app.scrollTo('两个孩子一样爱');
  await app.tap('两个孩子一样爱');
  await app.sees('你将收获', '课程推荐');
  await app.page.getByLabel('分享').last().tap();
  await app.tap('微信好友');
  await app.vendorSays('已发送');
  await app.sees('分享成功');
  await app.tap('二胎家庭的公平课');
  await app.sees('课程列表');
});
