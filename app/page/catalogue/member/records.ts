import type { CoursePackRecord } from '@/page/college/records';
import type { ChildInfo, MemberTips } from '@/page/personal/records';

/** A class of course packs, with the classes within it. */
export type MemberCategory = {
  id: number;
  name: string;
  child?: { id: number; name: string }[];
};

export type MemberClassify = { list?: MemberCategory[] };

export type MemberPack = CoursePackRecord & {
  /** "1" up to six years, "2" older, anything else all ages. */
  age_groups: string;
  /** Two of them are shown. */
  recommend_reason?: string[];
};

/** The packs of a class within another one, in the order in which the classification names them. */
export type MemberCourseSection = {
  id: number;
  name: string;
  /** The class around it, and how many people learn there. */
  main_id: number;
  main_name: string;
  num: number;
  child?: MemberPack[];
};

export type MemberList = { list?: MemberCourseSection[] };

/** The banner of a member tab. */
export type MemberBanner = MemberTips & {
  avatar: string;
  /** What the button opens: 1 and 2 the memberships of camp and courses, 3 and 4 a personal guide. */
  button_action: number;
};

/** The current issue of the weekly answers for camp members. */
export type WeeklyQaTip = {
  ID: number;
  /** How far the user's own question is, as in `questionButtons`; 0 before questions, -1 hides the card. */
  status: number;
  /** The issue. */
  number: number;
  title: string;
  /** One phrase may stand between "<mark>" and "</mark>". */
  desc_s: string;
  /** The question's web page, with a query. */
  redirect: string;
};

export type MemberInfo = {
  member_tips?: MemberBanner;
  qa_tips?: WeeklyQaTip;
  /** The web page with the lectures of the year, without a query. */
  live_pre?: string;
};

/** A child whom a question may be about. */
export type QaChild = Omit<ChildInfo, 'age'> & {
  /** Enough is known about the child. */
  intact: boolean;
};
