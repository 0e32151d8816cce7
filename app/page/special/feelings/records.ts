/** What a learner wrote about a special course. */
export type StudyFeelNote = {
  id: number | string;
  avatar: string;
  user_name: string;
  date: string;
  /** Empty for a note of pictures only. */
  content: string;
  thumb?: string[];
  /** 1: the user's own. */
  is_self: number;
};

export type StudyFeelPage = { list?: StudyFeelNote[] };

/** 0 all notes, 1 the user's own. */
export type StudyFeelFilter = 0 | 1;
