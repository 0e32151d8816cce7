/*
 * Follows a member from a message to the earnings, through sharing a poster and copying the code
 * to an exchange, and checks how the posters and the sums fare on phones without WeChat or with
 * little room.
 */
import { expect, test } from './harness';

test('a member invites a friend by a poster and sees what invitations earned', async ({ app }) => {
  await app.openSignedIn({ kind: '107', link: 'orlesk://PersonalMessage' });
  await app.tap('您有新的权益值');
  await app.sees('二星传播大使', '1286.9', '686.9', '+249.90');

  await app.tap('立即分享赚取收益');
  await app.sees('第201天', /您最高可获得594元收益/);
  await app.tap('朋友圈');
  await app.vendorSays('已发送');
  await expect(app.text('分享至')).toBeHidden();
  // An array has to match in length too, so this also proves that the poster was shared just once.
  expect(await app.deeds('WeChat.share')).toMatchObject([
    { scene: 'timeline', content: { kind: 'image' } },
  ]);

  await app.tap('我的邀请码');
  await app.tap('点击复制');
  await app.sees('邀请码复制成功！');
  await app.back();

  await app.tap('兑换权益');
  await app.tap('立即兑换');
  await app.tap('确认兑换');
  await app.sees('兑换会员');
  await app.back();
  // The exchange took 365: 686.9 at the start less 365 leaves 321.9.
  await app.sees('321.9');
});

test('without WeChat the posters stay open', async ({ app }) => {
  await app.openSignedIn({ kind: '107', link: 'orlesk://LevelIntro' });
  await app.page.evaluate(() => {
    (window as unknown as { __phone: { hasWeChat: boolean } }).__phone.hasWeChat = false;
  });
  await app.tap('分享赚收益');
  await app.tap('微信好友');
  await app.sees('尚未安装应用', '分享至');
});

test('large sums keep their digits on the smallest phones', async ({ app }) => {
  await app.page.setViewportSize({ width: 320, height: 568 });
  // Sums come in thousandths: 123_456_780 is shown as 123456.78.
  const blue = { id: 7, name: '小满妈妈', level: 3, income: 123_456_780, balance: 10_234_560 };
  await app.trouble({ path: '/blue/home', data: { blue } });
  await app.openSignedIn({ kind: '107', link: 'orlesk://BlueSpiritHome' });
  for (const sum of ['123456.78', '10234.56']) {
    // Text wider than its box has a larger `scrollWidth`; the difference is the number of pixels
    // cut off.
    const missing = app.text(sum).evaluate((text) => text.scrollWidth - text.clientWidth);
    expect(await missing, sum).toBe(0);
  }
});
