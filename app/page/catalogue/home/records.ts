import type { CourseEntry } from '@/common/util/courseEntry';
import type { AbilityTopic } from '@/page/college/records';
import type { HotCoursePack } from '@/page/home/records';
import type { SeriesEpisode } from '@/page/live/series/records';

/** A collection that grows week by week and can be subscribed to. */
export type WeeklyForum = {
  is_show?: boolean;
  repertoire_name: string;
  repertoire_id: number;
  is_subscribe: boolean;
  list?: { id: number; name: string; thumb: string }[];
};

/** The answers to one kind of worry. */
export type FaqColumn = { ccate: string; c_cate_no: number; courses?: CourseEntry[] };

/** The courses published last, by age; other keys are no ages. */
export type LatestCourses = {
  /** In Unix seconds. */
  online_time: number;
  '0-6'?: CourseEntry[];
  '6p'?: CourseEntry[];
};

export type TopicBlock = {
  /** The collection with all courses of the topic. */
  cate: number;
  courses?: CourseEntry[];
};

/** An episode of the video series with its length. */
export type NewEpisode = SeriesEpisode & { time_desc?: string };

export type CourseHomeData = {
  hot_coursePack?: HotCoursePack[];
  weekly_forum?: WeeklyForum;
  new_faq?: FaqColumn[];
  key_course?: (CourseEntry & { detail?: string })[];
  dev_ccate?: (AbilityTopic & { onlyTime?: unknown })[];
  latest?: LatestCourses;
  other_cate_one?: TopicBlock;
  other_cate_two?: TopicBlock;
  other_cate_third?: TopicBlock;
  column_grow?: NewEpisode[];
  /** The picture and the scheme text that it opens. */
  parents_grow?: { url: string; action?: string };
};
