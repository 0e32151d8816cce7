/** Amounts in thousandths of a yuan, moments in Unix seconds, days and clock times as the service writes them. */
export type ConsultantRecord = {
  id: number;
  name: string;
  avatar: string;
  /** 1 trainee, 2 junior, 3 intermediate, 4 senior. */
  level: number;
  level_name: string;
  level_price: number;
  /** Where one meets: 1 by video, 2 face to face, 3 either. */
  pattern: number;
  pattern_name: string;
  loc_name?: string;
  certificate_name?: string[];
  training_name?: string[];
  /** What the counsellor is good at. */
  tag_name?: string[];
  /** HTML. */
  introduction?: string;
  /** For the card that is shared. */
  profile_img?: string;
};

export type ConsultDate = {
  /** The day in Unix seconds. */
  id: number;
  name: string;
  /** 0 is Sunday. */
  weekday: number;
  /** Places left; of a counsellor's own days. */
  num?: number;
  /** -1 can be chosen; of the days in the filter. */
  status?: number;
  list?: ConsultSlot[];
};

export type ConsultSlot = {
  id: number;
  /** -1 can be booked. */
  status: number;
  s_time: string;
  e_time: string;
  /** Minutes. */
  duration: number;
};

/** The reply of "/consult/v1/detail". */
export type ConsultantProfile = {
  info?: ConsultantRecord;
  date?: ConsultDate[];
  pay?: { method?: string[] };
};

export type ConsultOption = { id: number; name: string };
export type OptionGroup = 'age' | 'tag' | 'level' | 'pattern' | 'period';
export type ConsultOptions = Record<OptionGroup, ConsultOption[]> & { date: ConsultDate[] };

/** The reply of "/consult/v1/top". */
export type ConsultTop = { option?: Partial<ConsultOptions>; booking?: Booking[] };

/** What every list tells of an order. */
type OrderFacts = {
  id: number;
  c_name: string;
  pattern: number;
  /** The questionnaire; 0 for none yet. */
  q_id?: number;
  /** 0: filled in. */
  q_status?: number;
};

/** An order as the tab of the consultations shows it. */
export type Booking = OrderFacts & { c_avatar: string; c_level: number; date_format: string };

export type ConsultOrder = OrderFacts & {
  date: string;
  s_time: string;
  e_time: string;
  create_time: number;
  /** To pay, or paid. */
  p_amount: number;
  /** -1 unpaid, 0 paid, 1 done, -2 refunded, -3 cancelled, -4 refunded in part. */
  p_status: number;
  /** How it was to be paid: 2 and 6 by WeChat, 1 and 5 by Alipay. */
  p_kind: number | string;
  /** Seconds left to pay. */
  p_duration: number;
  /** -1 waits for the counsellor, 0 accepted, 1 done, -2 the counsellor can't. */
  z_status: number;
  /** 0: a complaint is open. */
  after?: number;
};

/** The order on its own page. */
export type ConsultOrderDetail = ConsultOrder & {
  c_avatar: string;
  c_level: number;
  c_level_name: string;
  pattern_name: string;
  duration: number;
  amount: number;
  /** Where to go for a meeting face to face. */
  z_address?: string;
};

/** What a parent has picked of a counsellor. */
export type BookingChoice = Pick<ConsultantRecord, 'id' | 'name' | 'level_name' | 'level_price'> & {
  pattern: number;
  selectDateID: number;
  selectTimeID: number;
  selectTimeText: string;
  duration: number;
  tags: string;
};
