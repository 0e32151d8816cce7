// Amounts are in thousandths of a yuan unless said otherwise; one unit of benefit value is one yuan.

/** Who recommends the service to others, and what that has earned. */
export type BlueSpiritMember = {
  id: number;
  name: string;
  /** 1 to 6. */
  level: number;
  /** Still missing to the next level. */
  next_level_need: number;
  /** All that was ever earned. */
  income: number;
  /** What is left of it. */
  balance: number;
  invite_num?: number | string;
};

/** What somebody bought through the member's invitation. */
export type BlueIncomeRecord = {
  id: number;
  avatar: string;
  buy_phone: string;
  buy_amount: number;
  /** What the member got for it. */
  income: number;
  /** Unix seconds. */
  create_time: number;
  /** 2 a camp, 3 a course membership; anything else is a senior membership. */
  type: number;
};

export type BlueHomeInfo = {
  blue: BlueSpiritMember;
  /** How many people the member has reached. */
  vip_yq_num: number;
  income_list?: BlueIncomeRecord[];
  /** The web pages about the programme, its benefits and what members ask. */
  blue_link: string;
  rights_link: string;
  qa_link: string;
};

/** What is printed on the posters of somebody who recommends the service. */
export type BlueShareInfo = {
  name: string;
  /** May be empty. */
  avatar?: string;
  level: number;
  wx_qr_code: string;
  blue: {
    /** The most that one invitation can earn, in yuan. */
    income: number;
    invite_num: number | string;
  };
};

/** From when on a level applies, and its share of each income. */
export type BlueRate = {
  /** All that was ever earned. */
  condition: number;
  /** 0.2 is 20%. */
  value: number;
};
