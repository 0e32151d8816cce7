import type { CouponRecord, GiftCourseCard } from '../types';
import { today } from './today';
import { userValue } from './userValue';

type CommonRecord = {
  /** The coupon last offered to the user. */
  coupon: CouponRecord | null;
  /** Given away at sign-in; gone once its pop-up was shown. */
  course: GiftCourseCard | null;
  /** Asks the Q&A tab to open "ExpertHome" once. */
  naviExpert: boolean | null;
  /** The day of the last coupon pop-up of the Home tab. */
  date: string;
  note: boolean;
  /** Sharing a note first shows a reminder. */
  noteAlert: boolean;
  /** The search result tab to open next. */
  searchNavi: string | null;
  isRecommend: boolean;
  isSubscribe: boolean;
};

const common = userValue<CommonRecord>(
  'COMMON_DATA_T',
  {
    coupon: null,
    course: null,
    naviExpert: false,
    date: '',
    note: true,
    noteAlert: true,
    searchNavi: null,
    isRecommend: true,
    isSubscribe: true,
  },
  { asText: true, lacking: { isRecommend: false, isSubscribe: false } },
);

const DAY_MS = 24 * 60 * 60 * 1000;
const SOON_DAYS = 5;

/** Small things that several screens remember for the user. */
export class Common {
  /** The list of questions that last opened an answer; it refreshes when the user comes back. */
  private static AskRouteName = '';
  private static blueCode = '';

  static init = common.load;
  static get = common.get;
  static record = common.record;

  /** Whether the Home tab may offer a coupon today. */
  static isShow = (): boolean => common.value.date !== today();
  static update = (): void => common.record('date', today());

  /** Whether something that ends at this Unix time has at most 5 whole days left. */
  static checkExpire(seconds: number): boolean {
    return Math.trunc((seconds * 1000 - Date.now()) / DAY_MS) <= SOON_DAYS;
  }

  static getAskRouteName = (): string => this.AskRouteName;
  static setAskRouteName(routeName: string): void {
    this.AskRouteName = routeName;
  }

  static getBlueCode = (): string => this.blueCode;
  static setBlueCode(code: string): void {
    this.blueCode = code;
  }
}
