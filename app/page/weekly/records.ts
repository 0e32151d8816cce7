/** What a parent does this week for credits: share a poster and prove it by a screenshot. */
export type WeeklyTask = {
  id: number;
  /** A picture of the steps. */
  banner: string;
  rule_url: string;
  /** Of this week's screenshot: 0 there is none, 1 in review, 2 passed, 3 rejected. */
  status: number;
  /** The screenshot; may be empty. */
  upload_image?: string;
  /** Why it was rejected. */
  notes?: string;
  reward_integral: number;
  activity_time: string;
  poster_image: string | string[];
  /** What the posters are about. */
  content_type?: unknown;
  content_id?: unknown;
  content_name?: unknown;
  /** Texts to post with a poster. */
  content_invite?: string[] | null;
  /** The parent's own lines on the posters. */
  user: PosterLines;
};

export type PosterLines = { nick_name: string; instruction: string; desc: string };

export type Goods = {
  id: number;
  image: string;
  name: string;
  desc: string;
  goods_price: string | number;
};

export type WeeklyShareInfo = {
  info: WeeklyTask;
  shop?: { goods_list?: Goods[] | null; h5_shop_url: string };
};

export type WeeklyShareUpload = {
  id: number;
  /** Of the week's task. */
  name: string;
  /** 0 passed, -2 rejected, others in review: not the numbers of the task. */
  status: number;
  activity_time: string;
  time_create: string;
  /** Why it was rejected. */
  notes?: string;
};
