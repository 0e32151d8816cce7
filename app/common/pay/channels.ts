import { WECHAT_APPKEY } from '@/core/AppConfig';
import { WeChat } from '@/core/WeChat';
import { AlipayModule } from '@/platform/alipay';
import { WeChatSdk } from '@/platform/wechat';

import { followTrip } from './appTrip';
import { PENDING, type PayChannelResult, type PayOrder, type PayType } from './records';

type Channel = { buy(order: PayOrder): Promise<PayChannelResult> };

const failed = (msg: string): PayChannelResult => ({ error: true, msg });
const processing: PayChannelResult = { error: true, msg: PENDING, pending: 'waiting' };

/** Alipay's own codes. 6004 means that it doesn't know itself. */
const ALIPAY_ENDS: Record<string, PayChannelResult | undefined> = {
  8000: processing,
  6004: processing,
  6001: failed('交易取消'),
};

export class AliPay {
  static async buy({ pay_str, recharge_id }: PayOrder): Promise<PayChannelResult> {
    if (!pay_str) return failed('缺少必须参数');
    try {
      const { status, error } = await AlipayModule.pay(pay_str);
      if (status === '9000' && !error) return { error: false, msg: '支付成功', recharge_id };
      return ALIPAY_ENDS[status] ?? failed('支付失败');
    } catch (answer) {
      // Whoever can't read the answer doesn't know whether money was paid.
      return answer instanceof SyntaxError ? processing : failed('支付失败');
    }
  }
}

/** The pairs of a WeChat pay string. A value that isn't encoded as the service does it is left out. */
function readPairs(text: string): Record<string, string> {
  const pairs = text.split('&').map((pair) => pair.split('='));
  return Object.fromEntries(
    pairs.flatMap(([key, value, ...more]) =>
      key && value !== undefined && !more.length ? [[key, decodeURIComponent(value)]] : [],
    ),
  );
}

async function payWithWeChat(order: PayOrder, register: (appid?: string) => void) {
  if (!order.pay_str) return failed('缺少必须参数');
  try {
    const pairs = readPairs(order.pay_str);
    register(pairs.appid);
    const { errCode } = await WeChatSdk.pay({
      partnerId: pairs.partnerid ?? '',
      prepayId: pairs.prepayid ?? '',
      nonceStr: pairs.noncestr ?? '',
      timeStamp: pairs.timestamp ?? '',
      package: pairs.package ?? '',
      sign: pairs.sign ?? '',
    });
    return errCode === 0 ? ({ error: false, msg: '支付成功' } as const) : failed('支付失败');
  } catch {
    return failed('支付失败');
  }
}

/** For consultations and special courses. */
export class OrderWeChatPay {
  /** Set with the first payment, which registers the app with WeChat. */
  static appID = '';

  static init(): void {
    WeChat.init();
  }

  static buy(order: PayOrder): Promise<PayChannelResult> {
    return payWithWeChat(order, (appid = WECHAT_APPKEY) => {
      if (!this.appID) this.init();
      this.appID ||= appid;
    });
  }
}

/** For memberships, course packs, the expert month and growth coins: its result names the order. */
export class WeChatPay extends OrderWeChatPay {
  static override appID = '';

  static override async buy(order: PayOrder): Promise<PayChannelResult> {
    const result = await super.buy(order);
    return result.error ? result : { ...result, recharge_id: order.recharge_id };
  }
}

/**
 * Pays through the channel that the order names. A "no", like no answer at all, ends it soon after the user has come
 * back: by then the service knows better.
 */
export async function buyThrough(
  channels: Record<PayType, Channel>,
  order: PayOrder,
): Promise<PayChannelResult> {
  const trip = followTrip();
  try {
    return await hearFrom(channels[order.pay_type].buy(order), trip);
  } catch (failure) {
    return { error: true, msg: '购买失败', errMsg: asText(failure) };
  }
}

/** Who comes back may have paid, though the vendor may never say so. */
async function hearFrom(
  vendor: Promise<PayChannelResult>,
  trip = followTrip(),
): Promise<PayChannelResult> {
  const answer = await Promise.race([vendor, trip.back]);
  const later = () => hearFrom(vendor);
  if (!answer) return { error: true, msg: PENDING, pending: 'unanswered', later };
  if (answer.error && !answer.pending && trip.hasLeft) await trip.back;
  return answer;
}

function asText(failure: unknown): string {
  try {
    return JSON.stringify(failure) ?? '';
  } catch {
    return '';
  }
}
