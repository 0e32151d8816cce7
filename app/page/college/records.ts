import type { CourseEntry } from '@/common/util/courseEntry';
import type { AgeGroupCode } from '@/core/stores/AgeGroup';
import type { MembershipLevel } from '@/core/types';
import type { LectureEntry } from '@/page/live/records';
import type { CampRecord } from '@/page/personal/service/records';
import type { Images } from '@/res/images';

type Picture = (typeof Images)[keyof typeof Images];

/** An ability, or another hot topic, as lists carry it. */
export type AbilityTopic = {
  /** 100 to 114 are the abilities of `DevData`, 99 the set of the ten growth keys. */
  id: number;
  name: string;
  desc?: string;
  thumb?: string;
  course_num?: number;
  learned_num?: number;
  /** Learners, where an ability category is listed. */
  num?: number;
  /** Added by `DevData`. */
  img?: Picture;
};

export type AbilityList = { list?: AbilityTopic[]; curr_age_group: AgeGroupCode };

export type AbilityTopicDetail = {
  name: string;
  detail_thumb: string;
  /** What the topic is about, point by point. */
  detail_desc?: string[];
  courses?: CourseEntry[];
  relate_course_pack?: CoursePackRecord[];
  relate_live?: LectureEntry[];
  relate_college?: Pick<CollegeEntry, 'id' | 'name' | 'desc'>;
  /** A course for which there are other lectures in exchange. */
  info?: { course_id: number };
  user_info?: { vip: MembershipLevel };
};

/** What the poster of a topic is made of. */
export type AbilityShareInfo = {
  mod_info: { id: number; name: string; share_image: string };
  wx_qr_code: string;
  user_info: { avatar: string; name: string };
};

/** A pack of courses as cards show it; prices in thousandths of a yuan. */
export type CoursePackRecord = {
  id: number;
  name: string;
  desc: string;
  banner: string;
  /** -1 keeps the pack off the lists. */
  is_public?: number;
  chapter_num: number;
  buy_num: number;
  price: number;
  /** 0: members learn it for free. */
  vip_price: number;
};

/** A college as lists carry it. */
export type CollegeEntry = {
  /** 1 to 12, as in `DevData`. */
  id: number;
  name: string;
  desc: string;
  learned_num: number;
  /** Added by `DevData`. */
  img?: Picture;
};

export type RequiredCourse = {
  id: number;
  name: string;
  thumb: string;
  /** 1 a course, other values an ability topic. */
  ctype: number | string;
};

export type Colleges = {
  curr_age_group: AgeGroupCode;
  /** What the user has learned today, in minutes. */
  stat?: { is_show: boolean; video_time: number };
  required_course?: RequiredCourse[];
  college_list?: CollegeEntry[];
};

export type CollegeCourse = Pick<
  CourseEntry,
  'id' | 'name' | 'thumb' | 'duration' | 'learned_num' | 'learn_status'
>;

export type CollegeBlock = {
  name: string;
  desc?: string;
  course_list?: CollegeCourse[];
  module?: { name: string; course_list?: CollegeCourse[] }[];
};

/** A part of the college page that the service shows or hides. */
export type Section<Row> = { is_show?: boolean; list?: Row[] };

export type CollegeInfo = {
  name: string;
  desc?: string;
  /** 1 up to six years, 2 older. */
  age_group: number;
  point?: string[];
  describe?: string[];
  proposal?: string[];
};

export type CollegeDetailData = {
  info: CollegeInfo;
  part_course?: CollegeBlock[];
  growth_column?: Section<CoursePackRecord>;
  live?: Section<LectureEntry>;
  camp?: Section<CampRecord>;
  user_info?: { vip: MembershipLevel };
  /** Whether the page invites to the membership. */
  vip_tip?: { is_show: boolean };
};
