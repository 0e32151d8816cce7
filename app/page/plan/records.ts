/** A part of the study plan: some weeks about one subject. */
export type PlanModule = {
  id: number;
  name: string;
  num_week: number;
  /** The picture that introduces it. */
  img: string;
  /** 1 up to six years, other values older. */
  age_group: number;
  /** 1: every plan has it. */
  mark?: number;
  /** Its place in the user's plan, from 1. */
  hit_sort?: number;
  lock?: boolean;
};

/** The reply of "/accompany/list". */
export type PlanModuleList = {
  /** Up to six years, and older. */
  module_1?: PlanModule[];
  module_2?: PlanModule[];
  /** The user may open modules. */
  is_vip?: boolean;
};

export type PlanDay = {
  id: number;
  /** The module's. */
  m_id: number;
  /** Names the questions of a quiz. */
  num_sort_w: number;
  week_name: string;
  title: string;
  /** It isn't open yet. */
  lock?: boolean;
  /** Three digits: `dayTarget` reads them. */
  type: number;
  /** The course or lecture. */
  t_id: number;
  /** 1 questions are collected, 2 they are answered. */
  qa_day?: number;
};

export type PlanWeek = { title: string; lock?: boolean; days?: PlanDay[] };

/** The reply of "/accompany/module". */
export type PlanModuleDetail = {
  module: PlanModule;
  weeks?: PlanWeek[];
  /** Above 0: the membership ends soon. */
  vip_exp_rem?: number;
};

/** What belongs to a day of the plan, or to a lecture. An empty field leaves its block out. */
export type PlanMaterial = {
  /** The blocks in their order: "text,mp3,graphic,pdf". */
  template?: string;
  text?: string;
  /** Above 0, the sound has a heading. */
  mp3?: number;
  mp3_url?: string;
  /** Seconds. */
  mp3_duration?: number;
  /** HTML. */
  graphic?: string;
  /** A document's name and address. */
  pdf?: string;
  pdf_url?: string;
  /** The course (`type` 1) or lecture that it is about. */
  target?: { type: number; id: number; thumb: string; name: string; desc: string };
};
