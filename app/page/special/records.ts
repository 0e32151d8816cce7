import type { CouponRecord } from '@/core/types';

/** Those who begin a special course on the same day. */
export type CourseClass = {
  id: number;
  /** Its first day, as it is shown. */
  name: string;
  tips: string;
  city: string;
  /** The WeChat code of the class's teacher, and the words above it. */
  qr_code_tc?: string;
  qr_code_tc_desc?: string;
  url_e_contract?: string;
};

/** A course that is sold by classes. Its prices are in yuan, unlike all others. */
export type SpecialCourseRecord = {
  id: number;
  title: string;
  sub_title: string;
  /** Why it is recommended. */
  desc: string;
  /** The first day of the user's class; empty for none. */
  date_format: string;
  /** The picture above the page, 1125 by 714. */
  url_img: string;
  /** What introduces the course, as pictures. */
  url_imgs?: string[];
  /** The picture in lists, and the one of shares and orders. */
  url_img_list: string;
  url_img_list_o: string;
  /** The page that is shared. */
  url: string;
  buy_num: number;
  chapter_num: number;
  /** 1 joined at once, 2 by choosing a class, 3 the user has joined. */
  button_status: number;
  button_name: string;
  button_tips: string;
  price: number;
  /** Before the discount. */
  price_value: number;
  /** The one that the service proposes. */
  coupon?: CouponRecord;
  /** Those that can be joined, the next one first. */
  child?: CourseClass[];
  /** -1: there are no classes to choose from. */
  class_fixed: number;
  /** Other than 0: some lessons are free. */
  is_trial: number;
  /** The WeChat code of who advises before the course. */
  qr_code_zx?: string;
  /** The same of the user's teacher, with the words above it and those on its button. */
  qr_code_tc?: string;
  qr_code_tc_desc?: string;
  qr_code_tc_group_desc?: string;
  /** How the user did in the exam, as HTML. */
  score?: string;
  /** 2: the professional trainings. */
  department_id: number;
  /** The user's role in them: 1 instructor, 2 counsellor, 3 trainer. */
  occupation_status?: number;
  /** The kind of order that the course makes. */
  goods_type: number;
  /** The user has joined; only in the rows of Home. */
  is_buy?: boolean;
};
