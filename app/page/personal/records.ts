import type { MembershipLevel } from '@/core/types';

/** The signed-in parent. Of the choices, 0 and -1 stand for none. */
export type UserProfile = {
  avatar: string;
  name: string;
  /** Who the parent is to the child: a place in `Relation.RELATION_ARRAY`, counted from 1. */
  sex?: number;
  /** The code of the county. */
  loc?: string;
  /** "YYYY-MM-DD"; empty for none. */
  birth?: string;
  /** An id of `Relation.WORKID`. */
  industry?: number;
  /** An id of `Relation.EDUCATIONID`. */
  education?: number;
};

export type ChildInfo = {
  id: number | string;
  name: string;
  /** 1 for a boy, 2 for a girl. */
  sex: number;
  /** In years. */
  age: number;
  avatar: string;
  /** "YYYY-MM-DD". */
  birth: string;
};

/** The personal page. */
export type PersonalProfile = {
  myself?: Pick<UserProfile, 'avatar' | 'name'>;
  children?: ChildInfo[];
  /** The service misses something in the profile. */
  report_tip?: boolean;
};

/** Something about a child's growth that parents care about. */
export type ChildTag = { id: number; name: string; img: string };

/** Leads to the page from which a parent invites friends. */
export type InviteInfo = {
  /** The banner; empty for none. */
  img_url: string;
  link_url: string;
  /** The user's token for that page. */
  wap_us: string;
  /** A query for both addresses. */
  invite_params: string;
  /** What a friend opens. */
  invite_url: string;
};

/** The card that invites to a membership or to prolong it. */
export type MemberTips = {
  avatar_icon: string;
  title: string;
  title_sub: string;
  /** The text of the button. */
  button: string;
  vip_type: MembershipLevel;
};

/** The tab "我的". */
export type PersonalHomeSummary = {
  user_info: { avatar: string; name: string; vip_type: MembershipLevel };
  member_tips: MemberTips;
  /** Minutes of today and this week, and lessons of this week. */
  learn_info: { today: number; week: number; week_count: number };
  medal_num: number;
  coupon_num: number;
  /** The credits. */
  grade: number;
  vip: { is_vip: boolean };
  /** The service misses something in the profile. */
  report_tip?: boolean;
  h5_ad_info?: InviteInfo;
};
