/** A notification of the service. */
export type SystemMessage = {
  message_id: number;
  read?: boolean | 0 | 1;
  content: {
    title: string;
    desc: string;
    img?: string;
    /** A scheme link. */
    action: string;
  };
};

/** What became of a question or an answer of the parent's. */
export type QaMessage = {
  message_id: number;
  /** Of the question; of the one to an expert when `type` is 3. */
  id: number;
  /** In seconds. */
  create_time: number;
  /** Who adopted, answered or replied. */
  name: string;
  avatar?: string;
  /** The question's. */
  title?: string;
  /** Among answers: 2 a reply to the parent, 3 an expert's answer, others another parent's. */
  type?: number;
  read?: boolean | 0 | 1;
};
