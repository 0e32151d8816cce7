/** One of the three trainings, as the educator centre shows it. */
export type Track = {
  /** The user is enrolled. */
  has: boolean;
  /** The web page that introduces the training. */
  link: string;
};

/** The reply of "/qanda/educator". */
export type EducatorTracks = { instructor?: Track; trainer?: Track; advisory?: Track };

/** What every centre tells of its trainee. */
export type TraineeInfo = {
  name: string;
  /** The number of the trainee's papers, shown as it comes. */
  id_card: string;
  avatar: string;
  /** Of the exam; empty or 0 until it is published. */
  score?: number | string;
  /** Days until the lessons open; 0 or less: they are open. */
  learn_limit_days?: number;
};

/** The reply of "/qanda/trainer" and "/qanda/advisory". */
export type TraineeReply = { info?: TraineeInfo };

/** The reply of "/qanda/instructor". */
export type InstructorProfile = TraineeInfo & {
  city?: string;
  /** The number of the class, which began at `time` (Unix seconds). */
  num?: number | string;
  time?: number;
  /** -1: there are lessons for this trainee. */
  co_work: number;
  /** One entry to the lesson plan in place of the two subjects. */
  show_learn_entry?: boolean;
  /** The lessons can't be watched any more. */
  learn_overdue?: boolean;
  show_practice?: boolean;
};

/** A lesson or a test of a training. */
export type LessonPlanEntry = {
  /** Its number in the plan. */
  id: number | string;
  /** 1 a lesson, anything else a test. */
  type: number;
  course_id: number | string;
  thumb: string;
  name: string;
  age_group_new: string;
  time_desc: string;
  /** 0 learned, 1 begun, anything else not begun. */
  status: number;
  detail: string;
  /** Homework or test: a web address, or a page of the mini program; empty for none. */
  link_url: string;
};

/** The reply of "/qanda/trCourses", "/qanda/adCourses" and, with a heading, "/qanda/inscourses". */
export type LessonPlanReply = {
  list?: LessonPlanEntry[];
  info?: { name: string; desc: string };
  /** Whose name the title bar shows in place of the plan's. */
  subject?: { name: string };
};

/** What an instructor has earned or lost in practice. */
export type PracticeCredit = {
  id: number;
  /** 2 an adopted answer, 5 to 9 consultations, 50 and above deductions, anything else an answer. */
  type: number;
  title: string;
  content: string;
  /** Without a sign. */
  grade: number;
  format_time: string;
  /** Where `format_time` is empty. */
  time: string | number;
};
