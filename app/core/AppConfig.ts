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

/** What visitors may ask for, to the letter; any other path opens sign-in. */
export const LOGIN_PATH: readonly string[] = [
  '/home/v2/frame?methodGet=get',
  '/course/v2/memberClassify?methodGet=get',
  '/home/v2/home?methodGet=get',
  '/course_pack/v2/specialCourseList?methodGet=get',
  '/course_pack/v2/specialCourseDetail?methodGet=get',
  '/course_pack/v2/specialCourseSchedule?methodGet=get',
  '/course_pack/v2/specialCourseNoteList?methodGet=get',
  '/course_pack/v2/specialOrderPostInfo?methodGet=get',
  '/home/v2/memberInfo?methodGet=get',
  '/column/v1/weekly_share_home',
  '/course/v2/memberList',
  '/silk_bag/v1/search',
  '/feedback/v1/info',
  '/column/v1/silk_topic_info',
  '/column/v1/silk_topic_list',
  '/column/v1/silk_hot_topic',
  '/column/v1/silk_qes_list',
  '/consult/v1/detail',
  '/consult/v1/top',
  '/consult/v1/list',
  '/video/v1/start',
  '/column/v1/tip',
  '/column/v1/tips',
  '/video/v1/seen',
  '/promote/v1/share',
  '/promote/v1/invite',
  '/live/v1/search',
  '/qanda/v1/tags',
  '/column/v1/notes_related',
  '/course/v1/challenge_list',
  '/expert/v1/expertAns',
  '/expert/v1/experts',
  '/expert/v1/expert',
  '/course/v2/college',
  '/course/v1/question_courses',
  '/course/v1/ability_list',
  '/course/v1/ability_detail',
  '/course/v1/ability_switch',
  '/user/v1/config',
  '/qanda/askDetail',
  '/search/v1/hot',
  '/course/v1/search',
  '/search/v1/lenovo',
  '/column/v1/daySign_list',
  '/live/v1/column_info',
  '/expert/v2/put_question',
  '/expert/v2/follow_qus',
  '/live/live_detail_v2',
  '/course/v2/college_detail',
  '/qanda/v1/search',
  '/expert/v1/search',
  '/course/v1/ccate',
  '/course/v1/list',
  '/course/v1/college_course_list',
  '/course/v1/college',
  '/course/v1/college_detail',
  '/course/v1/required_course',
  '/expert/v1/questions',
  '/expert/v1/top',
  '/pay/v1/pay_info',
  '/live/v1/list',
  '/course/v1/expert_list',
  '/course_pack/list',
  '/course_pack/detail',
  '/qanda/home',
  '/live/list_v2',
  '/column/experts',
  '/newhome/courses',
  '/searcher/hot',
  '/searcher/more',
  '/searcher/scan',
  '/newlearn/course',
  '/column/learn',
  '/wallet/viprights',
  '/account/login',
  '/account/sendsmscode',
  '/account/register',
  '/account/checksmscode',
  '/account/resetpwd',
  '/version/check',
  '/newhome/home',
  '/newcourse/home',
  '/newcourse/list',
  '/newcourse/detail',
  '/repertoire/detail',
  '/newcourse/allview',
  '/newcourse/free',
  '/subject/list',
  '/subject/detail',
  '/column/home',
  '/column/detail',
  '/article/list',
  '/camp/home',
  '/newpersonal/home',
  '/wallet/buynewvip',
  '/newcourse/gift',
  '/article/stats',
  '/newlearn/course',
  '/accompany/index',
  '/live/v1/kinds',
  '/course_pack/v1/search',
  '/course_pack/kinds',
];
