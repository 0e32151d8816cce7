/** Credits that were earned or, below 0, spent. */
export type CreditRecord = {
  desc: string;
  grade: number;
  /** As it is shown. */
  time: string;
};

export type TaskButton = {
  active: boolean;
  text: string;
  action: 'day_sign' | 'week_share' | (string & {});
  /** The day card of "day_sign". */
  dest_id?: number | string;
};

/** Something by which credits can be earned now. */
export type CreditTask = { tag: string; img: string; grade: number; button: TaskButton };

export type CreditSummary = {
  /** What can be spent. */
  grade: number;
  list?: CreditTask[];
};
