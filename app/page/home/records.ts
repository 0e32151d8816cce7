import type { CourseEntry } from '@/common/util/courseEntry';
import type { CouponRecord, MembershipLevel } from '@/core/types';
import type { KitQuestion } from '@/page/kit/records';
import type { PreviewLecture } from '@/page/live/records';
import type { SpecialCourseRecord } from '@/page/special/records';

/** A top tab of Home. */
export type HomeTab = {
  name: string;
  /** Which page the tab shows: "home", "senior_vip", "course_vip" or "additional_pay". */
  redirect: string;
  icon?: string;
};

export type HomeFrame = { navigation: HomeTab[] };

export type HomeBannerEntry = {
  /** Also the id of the page's share setting. */
  id: number;
  /** Picture address. */
  url: string;
  /** Scheme text that a tap routes. */
  action: string;
};

export type HomeMenuEntry = {
  name: string;
  icon: string;
  /** Route name with an optional query, without the scheme. */
  redirect: string;
  sort: number;
};

export type HomeUser = {
  user_nick: string;
  vip: MembershipLevel;
  is_vip: boolean;
  /** Days since registration; above 7 the first week is over. */
  res_day: number;
  has_msg: boolean;
  /** The current web token, may be empty. */
  wap_us: string;
  /** End of the membership in Unix seconds while a reminder is due, else 0 or absent. */
  vip_exp_rem?: number;
};

/** `status` 1 invites to join, other values to renew. */
type HomeVipTip = { is_show: boolean; status: number };

/** The short video that Home shows. */
export type FeaturedTip = {
  id: number;
  name: string;
  thumb: string;
  seconds: number;
  /** Goes along to the videos that follow this one. */
  time_online: number;
};

/** The special course that Home recommends. */
export type FeaturedCourse = Pick<
  SpecialCourseRecord,
  'id' | 'url_img_list' | 'buy_num' | 'desc' | 'is_buy' | 'department_id' | 'occupation_status'
>;

type HotLecture = {
  id: number;
  name: string;
  img: string;
  /** A part of it can be watched before buying. */
  has_share_video: boolean;
};

/** The picture with a thought for one day. */
export type DayCard = {
  id: number;
  /** Its day, in Unix seconds. */
  date: number;
  title: string;
  /** 0: this user has it. */
  status: number;
};

/** The course that was watched last. */
type RecentCourse = { id: number; name: string; last_learn_time: number };

type Advertisement = {
  /** Picture address. */
  url: string;
  /** Address of the page behind it. */
  action: string;
};

/** The campaign picture that Home opens with. */
export type ActivityWindow = {
  is_show: boolean;
  app_link?: string | null;
  window_pic?: string;
  name?: string;
};

/** A pack of courses as its card on Home shows it. */
export type HotCoursePack = {
  id: number;
  name: string;
  desc: string;
  banner: string;
  buy_num: number;
  chapter_num: number;
  keyword?: string[];
  /** Some of its lessons can be tried. */
  is_trial?: boolean | number;
  /** -1 keeps the card away. */
  is_public?: number;
};

export type HomeFeed = {
  user_info: HomeUser;
  banner?: HomeBannerEntry[];
  menus?: HomeMenuEntry[];
  new_user_gift?: { is_show: boolean };
  vip_tip?: HomeVipTip;
  /** While this holds an entry, the member banner stays away. */
  ac_ad_op?: unknown[];
  preview_live?: PreviewLecture[];
  hot_course?: CourseEntry[];
  hot_coursePack?: HotCoursePack[];
  free_course?: CourseEntry[];
  day_sign?: DayCard;
  ad_bar?: Advertisement[];
  special_course?: FeaturedCourse;
  hot_live?: HotLecture[];
  tips?: FeaturedTip[];
  hot_silk?: KitQuestion[];
  /** The WeChat group of the parents, by its code. */
  other?: { communication_group?: { qrcode_url: string } };
  recent_course?: RecentCourse | null;
  window?: ActivityWindow;
  coupon_window?: CouponRecord | null;
};

/** The new parents' campaign: courses to receive, learn and be awarded for. */
export type RequiredCourseGift = {
  courses: {
    id: number;
    title: string;
    sub_title: string;
    thumb: string;
    /** 1 up to six years, other values older. */
    age_group: number;
    /** 0 learned, 1 learning, other values not learned. */
    status: number;
  }[];
  status: {
    /** 0 not received, 1 received, 2 award unlocked. */
    status: number;
    /** The received group; before that the one shown first. */
    age_group: number;
    /** 0: the received courses are not all learned. */
    status_learn: number;
    /** The user's day within the campaign. */
    days: number;
    /** Unix seconds. */
    end_time: number;
  };
  comments: { name: string; content: string }[];
};

/** What the campaign awards. */
export type RequiredCoursePrize = {
  coupons: {
    /** Thousandths of a yuan. */
    price: number;
    name: string;
    /** Unix seconds. */
    expired_time: number;
  }[];
  /** A download with its extraction code. */
  url?: { value: string; code: string };
};

/** The picture of the user's own QR code for the campaign. */
export type RequiredCourseShareInfo = { wx_qr_code: string };

/** The reply of "/newcourse/gift": courses that a friend gets too. */
export type GiftCourses = { gift?: CourseEntry[] };

export type ArticleEntry = {
  id: number;
  name: string;
  thumb: string;
  /** Address of the article's page. */
  content: string;
  /** Unix seconds. */
  create_time: number;
  /** How often it was read. */
  stats_learned: number;
};
