import { AlipayModule } from './alipay';
import { InvokeMiniApp } from './miniProgram';
import { WeChatSdk } from './wechat';

// A release for phones that was built without the vendors' modules.
jest.mock('./standIns', () => ({ moduleOrStandIn: () => null }));

const order = { partnerId: '', prepayId: '', nonceStr: '', timeStamp: '', package: '', sign: '' };
const card = { appID: '', miniappID: '', title: '', desc: '', path: '', webpageUrl: '' };

test('a missing vendor never looks like a success', async () => {
  expect(await WeChatSdk.isInstalled()).toBe(false);
  expect(await WeChatSdk.openApp()).toBe(false);
  const answers = await Promise.all([
    WeChatSdk.authorize('snsapi_userinfo', ''),
    WeChatSdk.share('session', { kind: 'image', imageUrl: 'file:///poster.jpg' }),
    WeChatSdk.pay(order),
  ]);
  // WeChat reports failure as a negative code in a resolved promise, here -5, while the two calls
  // below reject; callers have to handle both ways.
  expect(answers.every(({ errCode }) => errCode < 0)).toBe(true);
  await expect(AlipayModule.pay('order')).rejects.toThrow();
  await expect(
    InvokeMiniApp.shareMiniImage({ ...card, thumbImage: '', hdImage: '' }),
  ).rejects.toThrow();
});
