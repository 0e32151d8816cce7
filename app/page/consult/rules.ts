/*
 * Turns the codes, amounts and moments of a consultation's order into texts, buttons and page
 * addresses. Most of it is plain lookup; the real decisions are in rowOf, which weighs payment,
 * questionnaire and acceptance together. The functions keep no state, but questionnairePage reads
 * the login token at the moment it is called, so its address belongs to the current login.
 */
import dayjs from 'dayjs';

import type { PayType } from '@/common/pay/records';
import { Money } from '@/common/util/Money';
import { H5_HOST } from '@/core/AppConfig';
import { LoginToken } from '@/core/stores/LoginToken';

import { Paid, Pattern } from './codes';
import type { ConsultOrder } from './records';

const Accepted = { waiting: -1, accepted: 0, refused: -2 } as const;

/**
 * The index is the weekday with Sunday as 0; a number outside 0 to 6 gives an empty text.
 */
const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];
export const weekdayText = (weekday: number) => WEEKDAYS[weekday] ?? '';

/** The service's days are Beijing's, wherever the phone is. */
export const dayText = (day: number) =>
  dayjs.unix(day + (480 - dayjs.unix(day).utcOffset()) * 60).format('YYYY.MM.DD');

/**
 * ProfileHead drops the first character of this text, so the sign has to stay a single character
 * in front.
 */
export const yuan = (amount: number) => `￥${Money.plain(amount)}`;

/**
 * An unpaid order has no entry, so payStateText gives an empty text for it.
 */
const STATES: Record<number, string | undefined> = {
  [Paid.paid]: '已支付',
  [Paid.done]: '已完成',
  [Paid.refunded]: '已退款',
  [Paid.cancelled]: '已取消',
  [Paid.partlyRefunded]: '部分退款',
};
export const payStateText = ({ p_status }: Pick<ConsultOrder, 'p_status'>) =>
  STATES[p_status] ?? '';

/**
 * An order refunded in part still shows its amount; the dash is for a full refund or a cancelled
 * order.
 */
export const paidText = ({ p_status, p_amount }: Pick<ConsultOrder, 'p_status' | 'p_amount'>) =>
  p_status === Paid.refunded || p_status === Paid.cancelled ? '--' : yuan(p_amount);

/**
 * Object keys are strings, and channelOf converts its argument, so 2 and '2' both find 'weixin'. A
 * kind that isn't listed gives undefined.
 */
const CHANNELS: Record<string, PayType | undefined> = {
  1: 'alipay',
  5: 'alipay',
  2: 'weixin',
  6: 'weixin',
};
/** How an order can be paid once more. */
export const channelOf = (kind: number | string) => CHANNELS[String(kind)];

type States = Pick<ConsultOrder, 'p_status' | 'z_status' | 'q_id' | 'q_status'>;

/**
 * A missing q_status counts as not filled in.
 */
const isFilledIn = ({ q_status }: States) => q_status === 0;

/** What the button of the questionnaire says, on the page of the order and in the bookings. */
export const questionnaireLabel = (order: Pick<ConsultOrder, 'q_id' | 'q_status'>) =>
  order.q_id !== 0 && order.q_status === 0 ? '查看问卷' : '填写问卷';

export type RowButton = '填写问卷' | '查看问卷' | '取消订单' | '删除订单' | '去支付' | '获取咨询室';

/** What the row of an order says and offers; nothing for one that is over. */
export function rowOf(order: States) {
  const { p_status: paid, z_status, q_id } = order;
  // An order refunded in part passes this line: it keeps its row, with an empty state.
  if (paid === Paid.refunded || paid === Paid.done) return undefined;
  const isPaid = paid === Paid.paid;
  const hasQuestionnaire = q_id !== 0;
  // Without a questionnaire z_status isn't consulted: a paid order then reads as waiting whatever
  // the counsellor's answer is.
  const isWaiting = !hasQuestionnaire || z_status === Accepted.waiting;
  const isAccepted = isPaid && hasQuestionnaire && z_status === Accepted.accepted;
  // Refused and finished consultations are left out, so a questionnaire that is filled in can no
  // longer be viewed from their rows.
  const isOpen = isPaid && hasQuestionnaire && (z_status === Accepted.waiting || isAccepted);
  // The order here is the order of the buttons. Paid, q_id 9, q_status 1 and z_status 0 give
  // '填写问卷' and '获取咨询室', with the state '已接受'.
  const offers: [RowButton, boolean][] = [
    ['填写问卷', (isPaid && !hasQuestionnaire) || ((q_id ?? 0) > 0 && !isFilledIn(order))],
    ['查看问卷', isOpen && isFilledIn(order)],
    ['取消订单', paid === Paid.unpaid],
    ['删除订单', paid === Paid.cancelled],
    ['去支付', paid === Paid.unpaid],
    ['获取咨询室', isAccepted],
  ];
  return {
    notice: isPaid
      ? !hasQuestionnaire
        ? ('questionnaire' as const)
        : z_status === Accepted.refused
          ? ('refused' as const)
          : undefined
      : undefined,
    state: isAccepted ? '已接受' : isPaid && isWaiting ? '待接受' : '',
    isAccepted,
    buttons: offers.flatMap(([label, isOffered]) => (isOffered ? [label] : [])),
  };
}

/** Where to go is told once the counsellor has accepted. */
export const showsAddress = ({ pattern, z_status, p_status }: ConsultOrder) =>
  pattern === Pattern.face && z_status === Accepted.accepted && p_status === Paid.paid;

/**
 * The route stands behind the #, so the page reads it itself and it isn't sent to the server with
 * the request.
 */
export const ASSISTANT_PAGE = `${H5_HOST}/#/consult/assistant`;
export const AGREEMENT_PAGE = `${H5_HOST}/#/consult/agreement`;

/** The questionnaire of an order; 0 for one that isn't begun. */
export const questionnairePage = (q_id: number, order_id: number | string) =>
  `${H5_HOST}/#/consult/survey?id=${q_id}&srb=${order_id}&u=${encodeURIComponent(LoginToken.getWebUS())}`;

/** Minutes and seconds. */
export function countdownText(seconds: number): string {
  // Hours aren't shown and minutes are taken within the hour, so this suits spans below 3600
  // seconds.
  const two = (number: number) => String(number).padStart(2, '0');
  return `${two(Math.floor(seconds / 60) % 60)}分${two(seconds % 60)}秒`;
}
