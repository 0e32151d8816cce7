/** What an order is for, and how it was settled. Amounts in thousandths of a yuan. */
type Purchase = {
  /** Empty for none. */
  thumb: string;
  pay_price: number;
  /** 1 paid online, 3 opened by the service. */
  pay_type: number;
  /** 1 membership, 6 course pack, -99 special course; others lead nowhere. */
  goods_type: number;
  /** The membership, the pack, or the class of a special course. */
  goods_id: number;
  /** The special course itself. */
  goods_type_r?: number;
};

/** An order of a membership or of courses. */
export type PurchasedOrder = Purchase & {
  id: number;
  name: string;
  /** The state of the order, in the service's words. */
  status_str: string;
  /** Unix seconds. */
  create_time: number;
};

/** The reply of "/pay/v1/purchased_orders". */
export type PurchasedOrders = { list?: PurchasedOrder[] };

/** The reply of "/pay/v1/purchased_order_detail". */
export type PurchasedOrderDetail = Purchase & {
  goods_name: string;
  /** How long a membership lasts, or a course can be watched. */
  goods_term: string;
  goods_price: number;
  /** Unix seconds. */
  complete_time: number;
  /** The electronic contract; empty for none. */
  help_url: string;
  /** The payment, as the sign-up form names it. */
  pay_id_str: string;
  /** Of a membership: 0 nothing is sent by post, 1 the address may still be changed. */
  post_status?: number;
  /** By this the address of the gift pack is saved. */
  prime_key_id?: number | string;
  /** Where the gift pack goes or, of a special course that was paid online, who takes part. */
  post_detail?: GiftAddress | ClassSignupForm | null;
};

/** Who takes part in a class: what is asked for, in its order. */
export type ClassSignupForm = {
  list: { key: string; name: string; value: string }[];
  /** Shown while the form can be filled in. */
  add_note: string;
  /** Shown once it was sent. */
  up_note: string;
};

/** Where the gift pack of a membership is sent. */
export type GiftAddress = {
  name: string;
  phone: string;
  /** As in "北京市-北京市-海淀区"; -1 while none is chosen. */
  location: string | -1;
  /** The county's. */
  code: string;
  address: string;
};
