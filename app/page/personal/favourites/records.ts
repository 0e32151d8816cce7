/** A course or an episode of a video series that the user keeps. */
export type FavoriteRecord = {
  target_id: number;
  /** 2 for an episode; anything else, or none, for a course. */
  type?: number;
  name: string;
  thumb: string;
  /** How long it is. */
  desc?: string;
  age_group_new?: string;
  /** When it was added, in Unix seconds. */
  date: number;
};

/** A question of a parent that the user cares about. */
export type AskRecord = {
  id: number;
  ask_user_id: number;
  title: string;
  /** HTML. */
  content: string;
  /** Empty for none. */
  thumb: string;
  num_care: number;
  num_ans: number;
};
