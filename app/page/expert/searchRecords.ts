type Flag = boolean | number;

/** A question that the experts were asked, as a search brings it. */
export type ExpertQuestionRecord = {
  id: number;
  qus_content?: string;
  child_age: number;
  /** Names. */
  tags?: string[];
  questioner_info?: { avatar: string; name: string };
  /** The answer to listen to; an empty text when it was written. */
  link: string;
  /** 0: answered. */
  status?: number;
  expert_name: string;
  /** Open to everybody for a while. */
  is_free?: Flag;
};
