import type { MembershipLevel } from '@/core/types';
import type { WebPaySwitch } from '@/page/vip/records';

type Flag = boolean | number;

/** Who asked, or who shares. */
export type Person = { avatar: string; name: string };

type AskedQuestion = {
  /** One line; may be empty. */
  summary: string;
  child_age: number;
  /** An id of `Relation.CHILD_STAGE`; links and older records bring it as a text. */
  child_stage?: number | string;
  /** Names. */
  tags?: string[];
  questioner_info?: Person;
  /** The answer to listen to; an empty text when it was written. */
  link: string;
};

/** A question in a list: the feed, the user's own, search results. Times in Unix seconds. */
export type ExpertQuestionRecord = AskedQuestion & {
  id: number;
  qus_content?: string;
  expert_name: string;
  /** Open to everybody for a while. */
  is_free?: Flag;
  /** 0: answered. */
  status?: number;
  /** The latest time at which an open question is answered. */
  rank_ans_time?: number;
};

/** The reply of "/expert/v1/question_info": a question with its answer. */
export type ExpertQuestionDetailRecord = AskedQuestion & {
  content: string;
  /** Ids of `Relation.FAMILY_MEMBER`. */
  family_member?: (number | string)[];
  physical_environment?: string;
  cultural_environment?: string;
  psychological_environment?: string;
  respondent_info?: Pick<ExpertProfile, 'name' | 'level' | 'desc'> & { avatar: string };
  /** Seconds. */
  link_duration?: number;
  /** The user may hear and read the answer. */
  link_access?: Flag;
  /** HTML. */
  ans_content?: string;
  /** Sharing the poster may open the answer. */
  unlock_access?: Flag;
  /** 1 useful, 2 not useful, others: the user has not said. */
  appraise?: number;
};

/** A question that an expert has answered, as the expert's own list brings it. */
export type ExpertAnswerEntry = {
  qes: { id: number; content?: string; summary: string; child_age: number };
  ask?: Person;
  auth: Pick<ExpertQuestionRecord, 'link' | 'is_free'>;
  ans: { name: string };
};

/** With any other, the period hasn't begun. */
export const RoundStatus = { open: 2, over: 3 } as const;

/** A period in which members may ask. Times in Unix seconds. */
export type ExpertRound = {
  is_show?: Flag;
  /** Asks left to the user. */
  remain_num: number;
  /** A `RoundStatus`. */
  curr_status: number;
  /** Asking is open from here … */
  qus_time: number;
  /** … until here. */
  ans_time: number;
  /** Which period it is, counted from the first. */
  num: number;
  rank_id: number;
  /** The page of the rules. */
  desc_link: string;
};

/** A tag to choose by. The id -1 stands for what is most read. */
export type ExpertTag = { id: number; name: string };

/** The reply of "/expert/v1/top". */
export type ExpertTopData = {
  info?: ExpertRound;
  user_info?: { vip: MembershipLevel };
  /** Questions solved in all. */
  stat?: { all_num: number };
  expert_list?: ExpertProfile[];
  /** The age groups, 1 up to six years and 2 older, and where `options_two` keeps their tags. */
  options?: { id: number; key: string }[];
  options_two?: Record<string, ExpertTag[]>;
};

/** An expert. Each list and page brings a part of it. */
export type ExpertProfile = {
  id: number;
  name: string;
  level?: string;
  /** Round. */
  avatar?: string;
  /** Upright. */
  avatar2?: string;
  /** Up to two lines. */
  desc_l?: string[];
  desc?: string;
  expertise?: string[];
  belief?: string;
  /** Paragraphs. */
  profile?: string[];
  /** The ages of the children, in words. */
  age?: string;
  style?: string;
  experience?: string[];
  example?: AnsweredExample[];
};

/** A question that the expert's profile shows. No seconds: the answer was written. */
export type AnsweredExample = { id: number; summary: string; ans_audio_duration?: number };

/** What is printed on an answer's poster. */
export type ExpertShareInfo = {
  user: Person;
  /** May be empty. */
  qus_summary: string;
  qus_tags?: string[];
  wechat_qr_code: string;
  show_unlock_tip?: Flag;
};

/** What the forms know of the user before they ask. */
export type QuestionerInfo = {
  /** 1 boy, 2 girl. */
  child_sex?: number;
  /** Unix seconds; 0 when it is not known. */
  birth?: number;
  /** Up to six years, and older. */
  options_two?: { zero?: ExpertTag[]; six?: ExpertTag[] };
  srv_tip?: string;
  /** The user has asked in this period already. */
  curr_rank_asked?: Flag;
};

/** A question on its way to the experts. Each of the two forms fills a part of it. */
export type ExpertAskRequest = {
  rank_id: number | string;
  sex: number;
  /** YYYY-MM-DD */
  birth: string;
  summary: string;
  content: string;
  /** Joined by commas. */
  tag_ids: string;
  /** The county's code. */
  loc?: string;
  child_stage?: number;
  /** The class within the stage. */
  child_stage_summary?: number;
  /** Ids of `Relation.FAMILY_MEMBER`, joined by commas. */
  family_member?: string;
  family_member_summary?: string;
  physical_environment?: string;
  cultural_environment?: string;
  psychological_environment?: string;
};

/** Times in Unix seconds. */
export type ExpertAskResult = {
  /** 0 taken, -1 no right to ask, -2 the period is over, -3 no asks left. */
  status: number;
  /** The place in the queue. */
  batch_nums: string | number;
  expected_ans_time: number;
};

/** The reply of "/column/exDetail": an expert's column. */
export type ExpertColumnData = {
  /** `is_free` 0: for members only. */
  info: { app_url: string; is_free: number };
  is_vip?: Flag;
  /** The user's. */
  name: string;
  /** The WeChat account of the members' assistant. */
  sns_wx: string;
};

/** What "/newpersonal/info" tells of the user. */
export type MemberInfo = {
  is_vip?: Flag;
  /** Recommends the service to others. */
  is_blue?: Flag;
};

/** What a month of asking costs. Amounts in thousandths of a yuan. */
export type ExpertMonth = {
  price: number;
  /** The user's, which is taken off. */
  balance?: number;
  wap_pay?: WebPaySwitch;
};
