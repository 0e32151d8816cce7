export type ChallengeCourse = {
  id: number;
  thumb: string;
  name: string;
  sub_name: string;
  /** Why it belongs to the challenge. */
  desc: string;
  /** 2 in progress, 3 learned, other values not begun. */
  learn_status: number;
};

/** The reply of "/course/v1/challenge_list". */
export type ChallengeInfo = {
  courses?: ChallengeCourse[];
  /** All of them are learned. */
  is_done?: boolean;
  /** The reward was claimed before. */
  received?: boolean;
};

/** The reply of "/course/v1/challenge_recv"; `status` 0 grants the reward. */
export type ChallengeReward = { status: number; user: { vip: number }; gift_link: string };
