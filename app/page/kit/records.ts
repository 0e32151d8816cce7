/** A question of the parenting kits, as lists carry it. */
export type KitQuestion = {
  id: number;
  /** The child's, in whole years. */
  age: number;
  /** 1 a boy, 2 a girl, other values unknown. */
  sex?: number;
  summary: string;
  /** The case, as plain text. */
  episode: string;
};

/** What many kits are about. */
export type KitTopic = {
  id: number;
  name: string;
  image: string;
  introduction: string;
  views: number;
};

/** A kit in full. */
export type KitDetail = KitQuestion & {
  parent_worry: string;
  /** The expert's advice. */
  context: string;
  relation_silk_bag?: { id: number; name: string }[];
  /** Kits that the user may still open for nothing. */
  surplus_unlock_number: number;
  /** The user has opened this one. */
  is_authority?: boolean | number;
  /** The user's membership opens them all. */
  is_vip?: boolean | number;
};

export type KitList = { qes?: KitQuestion[] };
export type TopicList = { topic?: KitTopic[] };
