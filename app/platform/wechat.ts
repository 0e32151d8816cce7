import { askPayment } from './standInBank';
import { moduleOrStandIn, phone, record } from './standIns';
import { askOutcome, type Outcome } from './standInSheet';

/** A chat or Moments. */
type WeChatScene = 'session' | 'timeline';
/** errCode: 0 sent, -2 cancelled by the user, other values failed. `msg` is a text for the user. */
export type WeChatResult = { errCode: number; msg?: string; stack?: string };

type WeChatShare =
  | { kind: 'web'; title: string; description: string; thumbUrl: string; webpageUrl: string }
  /** The address of a local picture, as `captureView` gives it. */
  | { kind: 'image'; imageUrl: string };

type WeChatPayOrder = {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
};

/** What the build's native module `WeChatSdk` offers. Its calls answer with a code and never fail. */
type WeChat = {
  registerApp(appId: string, universalLink?: string): Promise<boolean>;
  isInstalled(): Promise<boolean>;
  /** Asks for a sign-in code. */
  authorize(scope: string, state: string): Promise<WeChatResult & { code?: string }>;
  share(scene: WeChatScene, content: WeChatShare): Promise<WeChatResult>;
  openApp(): Promise<boolean>;
  pay(order: WeChatPayOrder): Promise<{ errCode: number }>;
};

const CANCELLED = { errCode: -2, msg: '已取消' };
/**
 * Shared by both kinds of share. Cancelling stands last because the back key takes the last
 * outcome.
 */
const sent: Outcome<WeChatResult>[] = [
  { label: '已发送', answer: { errCode: 0 } },
  { label: '发送失败', answer: { errCode: -3, msg: '分享失败' } },
  { label: '取消', answer: { errCode: -2, msg: '取消分享' } },
];

const standIn: WeChat = {
  async registerApp(appId, universalLink) {
    record('WeChat.registerApp', { appId, universalLink });
    return true;
  },
  // Read at each call, so a change to `phone.hasWeChat` counts at once.
  isInstalled: async () => phone.hasWeChat,
  authorize(scope, state) {
    // Noted before the sheet opens, so the request can be read while the answer is still open.
    record('WeChat.authorize', { scope, state });
    return askOutcome<WeChatResult & { code?: string }>({
      title: '微信授权登录',
      outcomes: [
        { label: '允许', answer: { errCode: 0, code: phone.weChatCode } },
        { label: '拒绝', answer: { errCode: -4, msg: '用户拒绝授权' } },
        { label: '取消', answer: CANCELLED },
      ],
    });
  },
  share(scene, content) {
    record('WeChat.share', { scene, content });
    const title = scene === 'session' ? '分享给微信好友' : '分享到朋友圈';
    return askOutcome(
      content.kind === 'image'
        ? { title, picture: content.imageUrl, lines: ['图片'], outcomes: sent }
        : {
            title,
            picture: content.thumbUrl,
            lines: [content.title, content.description, content.webpageUrl],
            outcomes: sent,
          },
    );
  },
  async openApp() {
    record('WeChat.openApp');
    // Not awaited: the caller hears true at once, while the sheet stays until it is dismissed.
    void askOutcome({ title: '打开微信', outcomes: [{ label: '返回应用', answer: null }] });
    return true;
  },
  pay(order) {
    record('WeChat.pay', order);
    // The prepay id serves as the order's id at the bank. Endings without an answer leave the
    // promise pending for good, yet a paid one is still reported to the bank. For an order already
    // paid, `askPayment` keeps only the ending labelled 支付失败, so that label must match the text
    // there.
    return askPayment('微信支付', `预支付单 ${order.prepayId}`, order.prepayId, [
      { label: '已支付', fate: 'paid', answer: { errCode: 0 } },
      { label: '支付失败', fate: 'unpaid', answer: { errCode: -1 } },
      { label: '已支付，无回应', fate: 'paid' },
      { label: '未支付，无回应', fate: 'unpaid' },
      { label: '取消', fate: 'unpaid', answer: { errCode: -2 } },
    ]);
  },
};

const NOT_AVAILABLE = { errCode: -5, msg: '微信不可用' };
const missing: WeChat = {
  registerApp: async () => false,
  isInstalled: async () => false,
  authorize: async () => NOT_AVAILABLE,
  share: async () => NOT_AVAILABLE,
  openApp: async () => false,
  pay: async () => NOT_AVAILABLE,
};

export const WeChatSdk = moduleOrStandIn('WeChatSdk', standIn) ?? missing;
