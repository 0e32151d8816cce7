import type { CourseEntry } from '@/common/util/courseEntry';
import type { RelatedLecture } from '@/page/live/records';
import type { DefinitionOption } from '@/page/player/records';

/** 0 finished, 1 started, -1 never started. */
export type LessonStatus = 0 | 1 | -1;

/** One lesson after the main video. */
export type CourseScene = {
  /** Above 0; the main video goes by -1 on the page and in stream addresses. */
  id: number;
  name: string;
  status: LessonStatus;
  /** Seconds. */
  duration: number;
  defi: DefinitionOption[];
  /** Megabytes. */
  size: number;
};

/** A lesson of the course, or its main video. */
export type Lesson = Omit<CourseScene, 'id'>;

/** The main video and the lessons after it. */
export type CourseVideo = Lesson & { scene_video?: CourseScene[] };

/** The course itself. Flags, here and below, come as booleans or as 0 and 1. */
export type CourseInfo = {
  course_id: number;
  name: string;
  thumb: string;
  /** 1 parent course, 2 professional course, 3 paid special course. */
  ctype: number;
  /** 2: an audio course. */
  c_kind: number;
  /** Second category. */
  ccate: string;
  age_group_new: string;
  age_group: number;
  is_free: boolean;
  /** On sale to this user, who therefore has no full access. */
  is_show_sell: boolean;
  /** Give one, get one. */
  is_gift: boolean;
  /** 1: only camp members get full access; 0: a course membership is enough. */
  only_senior: number;
  /** Seconds. */
  total_duration: number;
  stats_learned: number;
  stats_shared: number;
  /** Selling points, separated by ",". */
  desc?: string;
  /** HTML texts; an empty one leaves its block or tab out. */
  summary: string;
  detail: string;
  graphic: string;
  material: string;
  point: string[];
  courseware_urls: CourseFile[];
  show_eval: boolean;
  eval_num: number;
  eval_remain: number;
};

/** A picture that goes with the course, such as a chart to print. */
export type CourseFile = { name: string; url: string };

/** How many gifts of courses the user has. */
export type GiftQuota = {
  /** Left this month; -1: no right to gifts. */
  c_lave: number;
  c_used: number;
  /** Days for which a friend may watch. */
  r_days: number;
  /** Address of the page where a friend claims the gift. */
  invite: string;
};

/** The reply of "/newcourse/detail". */
export type CourseDetailData = {
  info: CourseInfo;
  video: CourseVideo;
  /** A trial video exists for users without access. */
  has_share_video: boolean;
  is_vip: boolean;
  /** A member of the referral programme. */
  is_blue: boolean;
  blue_level: number;
  user_nick: string;
  user_info?: { vip: number } | null;
  /** -1: not a favourite. */
  collect_status: number;
  /** `id` 0 or less: no next course. */
  next_course: { id: number };
  relate_course: CourseEntry[];
  relate_live: RelatedLecture[];
  course_packs?: {
    id: number;
    banner: string;
    name: string;
    chapter_num: number;
    buy_num: number;
  };
  /** None for users who have nothing to give. */
  vip_give?: GiftQuota | null;
  style: { px_button: boolean };
  special_column_name: string;
  special_column_id: number | string;
};

export type CourseNoteRow = {
  user?: { avatar: string; nick: string };
  note: { id: number; content: string; thumbs: string[]; like_num: number };
  /** The viewer likes it. */
  like: boolean;
};

/** The reply of "/column/v1/notes_related". */
export type NoteRelatedPage = {
  list: CourseNoteRow[];
  /** How many notes a user without access may see; all of them when it is missing. */
  num?: number;
};

/** What a course poster shows. */
export type CourseShareInfo = {
  /** Address of the share page, with the sharer's code as `ut`. */
  url: string;
  name: string;
  age_group_new: string;
  thumb: string;
  avatar: string;
  wx_qr_code: string;
  user?: { days: number };
  /** What a member of the referral programme may earn. */
  blue?: { income: number };
  /** Not sent: the page adds it. */
  courseID?: number | string;
};

/** The card of a gift course: what "/newshare/coursegift" tells. */
export type GiftShareInfo = {
  info: Pick<CourseEntry, 'name' | 'thumb' | 'desc' | 'age_group_new' | 'time_desc'> & {
    /** Address of the page that the card opens. */
    url: string;
  };
  /** The giver. Roles 1 to 3 have a badge. */
  user_info: { avatar: string; role: number };
};

/** A course that the user was given. */
export type ReceivedGift = {
  course_id: number;
  course: CourseEntry;
  /** Until when it may be watched, in Unix seconds. */
  receive: { expire: number };
};

/** A course that the user gave away. */
export type GiftRecord = {
  name: string;
  /** Who claimed it, and when, in Unix seconds. */
  phone: string;
  time: number;
};
