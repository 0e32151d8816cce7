/** Times in Unix seconds. Lists, the question's own page and "my questions" each bring a part of it. */
export type AskRecord = {
  id: number;
  title: string;
  /** HTML. */
  content: string;
  num_care: number;
  num_ans: number;
  /** In lists: the first picture, or an empty text. */
  thumb?: string;
  /** On the question's page: all of them. */
  thumbs?: string[];
  /** Names. */
  tag?: string[];
  /** 1 up to six years, 2 older. */
  age?: number;
  /** The user cares about it. */
  cared?: boolean | number;
  is_mine?: boolean | number;
  user_id?: number;
  /** Who asked, on the question's page … */
  auth?: Writer;
  /** … and in lists. */
  avatar?: string;
  name?: string;
  /** When it was asked, in the service's words. */
  format_time?: string;
  /** 1: chosen by the editors. */
  mark?: number;
  time_update?: number;
  time_create?: number;
};

export type Writer = {
  id?: number;
  name: string;
  avatar: string;
  /** 2 camp member, 3 instructor, 4 course member. */
  role?: number;
};

export type AnswerRecord = {
  id: number;
  /** HTML. */
  content: string;
  auth: Writer;
  format_time: string;
  /** 0: the asker has adopted it. */
  is_adopted?: number;
  is_mine?: boolean | number;
  like_num: number;
  liked?: boolean | number;
  /** What the writer suggests. */
  course: { id: number; name: string }[];
  reply?: ReplyRecord[];
};

export type ReplyRecord = {
  id: number;
  content: string;
  user_id: number;
  user_nick: string;
  to_user_nick: string;
  is_mine?: boolean | number;
};

/** An answer of the user, with its question. */
export type OwnAnswer = {
  ask_id: number;
  ans_id: number;
  ask_title: string;
  /** HTML. */
  ans_content: string;
  like_num: number;
  time_create: number;
};

/** A tag that a question can have. `age_group`: 1 up to six years, 2 older. */
export type QaTag = { id: number; name: string; age_group: number };

/** A tag that is much asked about, with its picture. */
export type HotTag = { id: number; name: string; img: string };

/** An entry of a question list; `ans`, the first answer, comes with search results only. */
export type QaListEntry = {
  ask: AskRecord;
  ans?: { auth?: Writer; content: string };
};

/** The reply of "/qanda/home". */
export type QaFeedPage = {
  list?: QaListEntry[];
  op?: QaOpBanner[];
  /** The banner of the tag that was asked for. */
  tag?: { img: string };
};

type QaOpBanner = { url: string; action: string };

/** The reply of "/qanda/askDetail". */
export type AskDetailReply = {
  ask: AskRecord;
  /** The user's id. */
  ut: number;
  /** The user is an instructor, whose answers have at least 50 characters. */
  is_inst?: boolean | number;
  /** Of the message that led here: 0 all is well, 1 the answer is gone, 2 the reply is, others: no longer adopted. */
  tip_error?: number;
};

/** The reply of "/qanda/v1/toAsk": the age proposed, and all tags. */
export type AskSettings = { age?: number; tag?: QaTag[] };

/** A question of the user in the camp's weekly service. */
export type QaServiceRecord = {
  id: number;
  fq_time: string;
  qa_name: string;
  fq_title: string;
  /** HTML. */
  fq_desc?: string;
};
