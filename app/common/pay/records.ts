export type PayType = 'weixin' | 'alipay';

/** An order that was placed, with what its channel needs. */
export type PayOrder = {
  pay_type: PayType;
  /** Made for the channel: handed on as it is to Alipay, read by the WeChat channels. */
  pay_str?: string;
  recharge_id?: string | number;
  order_id?: string | number;
  /** iPhones pay WeChat orders in this page. */
  wx_web_pay_url?: string;
};

/** A request as the phone can keep it. */
export type KeptRequest = { path: string; params: object; timeout?: number };

/** An order that says itself how to go on with it: any screen can, also after the app was closed. */
export type PlacedOrder = Partial<PayOrder> & {
  /** Asks whether it is paid. What coins cover is bought by it: see `covered`. */
  sync: KeptRequest;
  /** Tells the service that nothing was paid. Some orders can't be cancelled. */
  cancel?: KeptRequest;
};

export type PayFailure = {
  error: true;
  /** What the user reads. Without it, the tap ends without a word. */
  msg?: string;
  /** Not settled yet: the money may be on its way, or nobody has said anything. */
  pending?: 'waiting' | 'unanswered';
};

/** How the vendor's app ended. Who has only looked in here may go back and pay: `later` waits for the next ending. */
export type PayChannelResult =
  | { error: false; msg: string; recharge_id?: string | number }
  | (PayFailure & {
      errMsg?: string;
      later?: () => Promise<PayChannelResult>;
      /** The user has closed the vendor's page, and waits for nothing. */
      isClosed?: true;
    });

/** The service has the money. */
export type Paid = {
  error?: undefined;
  process: 'success';
  /** Special courses: what their success screen shows. */
  help?: unknown;
};

/** What an operation gives when it went well, or why it didn't. */
export type OrFailure<T> = (T & { error?: undefined }) | PayFailure;

export const PENDING = '支付结果同步中，请耐心等待';
