import type { HomeFeed, RequiredCourseGift } from '../records';
import type { Recommend } from '../Recommend';

/** What every section of the feed is given. It draws nothing when its own entry is missing. */
export type SectionProps = {
  /** The feed page, which can load anew and opens what the service links to. */
  parent: Recommend;
  feed: HomeFeed;
  /** How far the user has come in the campaign for new parents, for the section that leads there. */
  newPeopleGift?: RequiredCourseGift | null;
};
