import type { CoursePackLesson, CoursePackPart } from '@/common/util/lessonPlan';
import type { CouponRecord, MembershipLevel } from '@/core/types';
import type { CoursePackRecord as CoursePackCard } from '@/page/college/records';
import type { WebPaySwitch } from '@/page/vip/records';

type Flag = boolean | number;

/** A course pack as its own page shows it. Amounts in thousandths of a yuan. */
export type CoursePackRecord = CoursePackCard & {
  /** 1 up to six years, 2 older, other values all ages. */
  age_group: number | string;
  /** What a course member pays; `vip_price` is for members of the camp. */
  course_vip_price: number;
  /** 1: not sold alone, but free with a membership. */
  is_vip_free: number;
  /** 0: its lessons stand alone, otherwise in parts. */
  is_part: number;
  /** What introduces the pack, as pictures. */
  thumbs?: string[];
  banner_detail: string;
  /** Lessons so far, of `chapter_num`. */
  now_c_num: number;
  learned_num: number;
  /** 0: hot. */
  is_hot: number;
};

export type CatalogueEntry = CoursePackPart | CoursePackLesson;

/** The reply of "/course_pack/detail". */
export type CoursePackDetail = {
  course_pack: CoursePackRecord;
  courses?: CatalogueEntry[];
  /** A member of either tier. */
  is_vip?: Flag;
  is_buy?: Flag;
  /** All lessons are open to the user, who has nothing to buy. */
  is_authority?: Flag;
  user_info?: { vip?: MembershipLevel };
  /** Those offered for this purchase. */
  coupon?: CouponRecord[] | null;
  /** Growth coins, which pay first. */
  balance?: number;
  wap_pay?: WebPaySwitch;
  /** 3: no lesson is marked as learned. */
  type?: number;
};

/** The reply of "/newshare/coursepack". */
export type CoursePackShareInfo = {
  img_list?: { url: string }[];
  /** The QR code that invites, for every poster. */
  wx_qr_code: string;
  /** The user recommends the service. */
  is_blue?: Flag;
  /** What that may earn at most, in yuan. */
  blue?: { income?: number | string } | null;
};
