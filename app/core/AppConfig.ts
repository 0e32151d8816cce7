import { pageOrigin } from '@/platform/pageOrigin';
import { hasNotch, isAndroid, statusBarHeight } from '@/platform/system';
import { Images } from '@/res/images';

// The settings are read by their full names: the bundler puts the values of .env in their place.

const address = (setting: string | undefined) =>
  setting?.startsWith('/') ? pageOrigin + setting : setting!;

export const DEBUG = false;

/** Every server path is appended to it. */
export const SERVER_HOST = address(process.env.EXPO_PUBLIC_SERVER_HOST);
export const SERVER_REQUEST_TIMEOUT_MILLS = 3000;
/** The service's mobile web site. */
export const WAP_HOST = address(process.env.EXPO_PUBLIC_WAP_HOST);
/** The service's web pages for the app, whose routes follow "/#/". */
export const H5_HOST = address(process.env.EXPO_PUBLIC_H5_HOST);

/** Pictures that the service keeps at fixed addresses. */
export const IMAGE_HOST = address(process.env.EXPO_PUBLIC_IMAGE_HOST);

/** Usage analytics. */
export const SENSORS_URL = address(process.env.EXPO_PUBLIC_SENSORS_URL);
/** The map service's reverse geocoding. */
export const GEO_URL = address(process.env.EXPO_PUBLIC_GEO_URL);
export const GEO_KEY = process.env.EXPO_PUBLIC_GEO_KEY!;
/** The feedback form of an outside form service. */
export const VUZUR_FORM = address(process.env.EXPO_PUBLIC_FEEDBACK_FORM);
export const APP_STORE_URL = address(process.env.EXPO_PUBLIC_APP_STORE_URL);

export const ACCOUNT_CIPHER_KEY = process.env.EXPO_PUBLIC_ACCOUNT_KEY!;
export const BLUE_SPIRIT_ENCRYPTION_KEY = process.env.EXPO_PUBLIC_INVITE_KEY!;

export const JPUSH_APPKEY = process.env.EXPO_PUBLIC_JPUSH_APPKEY!;
export const WECHAT_APPKEY = process.env.EXPO_PUBLIC_WECHAT_APPKEY!;
/** Where WeChat hands iPhone users back to the app. */
export const DEEP_LINK_WECHAT = process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK!;
export const MINI_CARD_KEY = process.env.EXPO_PUBLIC_MINI_CARD_KEY!;
/** The mini program that share cards open. */
export const MINI_APP_KEY = process.env.EXPO_PUBLIC_MINI_APP_KEY!;
export const MINI_CAMP_KEY = process.env.EXPO_PUBLIC_MINI_CAMP_KEY!;
export const MINI_SHOP_KEY = process.env.EXPO_PUBLIC_MINI_SHOP_KEY!;

/** Customer service in WeChat: its account, and what the QR code says that leads there. */
export const SERVICE_WECHAT = process.env.EXPO_PUBLIC_SERVICE_WECHAT!;
export const SERVICE_WECHAT_CODE = process.env.EXPO_PUBLIC_SERVICE_WECHAT_CODE!;
/** Who asks about the professional trainings calls it. */
export const COURSE_PHONE = process.env.EXPO_PUBLIC_COURSE_PHONE!;

/** Where the privacy policy says that the company is reached. */
export const COMPANY_ADDRESS = process.env.EXPO_PUBLIC_COMPANY_ADDRESS!;
export const COMPANY_PHONE = process.env.EXPO_PUBLIC_COMPANY_PHONE!;
export const COMPANY_POSTCODE = process.env.EXPO_PUBLIC_COMPANY_POSTCODE!;

/** Mini programs by the kind that links and pages name. */
export const MINI = {
  mini_card: MINI_CARD_KEY,
  mini_app: MINI_APP_KEY,
  mini_camp: MINI_CAMP_KEY,
  mini_shop: MINI_SHOP_KEY,
};

/** The default thumbnail of shared pages. */
export const SHARE_ICON = `${WAP_HOST}/icon.jpg`;

/** The pay channels by the ids that the server names. */
export const PAY_METHODS = {
  alipay: { uri: Images['pay-alipay'], name: '支付宝', id: 'alipay', icon: 'AliPay' },
  weixin: { uri: Images['pay-wechat'], name: '微信', id: 'weixin', icon: 'WeiPay' },
} as const;

const headerHeight = (android: number, iPhoneX: number, iPhone: number) =>
  isAndroid ? android : hasNotch() ? iPhoneX : iPhone;

export const TAB_LOGIN_HEADER_HEIGHT = headerHeight(88, 43, 64);
/** Status bar included. */
export const TAB_HEADER_HEIGHT = headerHeight(statusBarHeight() + 44, 88, 64);
/** The newer, flatter header. */
export const TAB_HEADER_HEIGHT_NEW = headerHeight(68, 43, 40);

const hostOf = (url: string) => new URL(url).host;

const ownHosts = new Set([
  ...[SERVER_HOST, WAP_HOST, H5_HOST].map(hostOf),
  ...(process.env.EXPO_PUBLIC_OWN_HOSTS ?? '')
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean),
]);

/**
 * Whether an address leads to the service itself. Only such an address may be told who is signed in.
 * Whatever stands before the host or hides it ("user@", "\\", blanks) makes an address foreign: not
 * everybody reads it alike.
 */
export function isOwnAddress(url: string): boolean {
  if (!/^https?:\/\/[\w.:[\]-]+([/?#]|$)/i.test(url)) return false;
  try {
    return ownHosts.has(hostOf(url));
  } catch {
    return false; // no address after all, as in "http://a:b"
  }
}
