import type { PayFailure, PayType, PlacedOrder } from './records';

/** What a tap on "pay" wants. */
export type Wish = {
  /** Which of the things that are sold under one name: a membership, an hour, an amount. */
  goods?: string | number;
  /** What needs another order when it changes: coupon, price, channel. Without them, the one that stands will do. */
  terms?: string;
  /** Named where the pay string is made for each visit: there any channel pays the same order. */
  channel?: PayType;
  /** Orders for other goods stay as they are, and are paid another time. */
  leavesOthers?: boolean;
  /** The very order to pay: the service has it, though this phone may not know it. */
  placed?: PlacedOrder;
};

/** The money was asked for at a vendor's, or from the coins, and may have been taken. */
export type Visit = {
  /** Where the money may be. Coins have none. */
  channel?: PayType;
  /** When the parent came back. Missing until somebody notices: the app may be closed meanwhile. */
  endedAt?: number;
  /** "refused" is said of coins only, after an answer that was lost: it counts when it lasts a minute. */
  says?: 'processing' | 'paid' | 'refused';
};

/** An order that stands: it may still have to be paid, or nobody has seen that it is. */
export type Standing = Pick<Wish, 'goods' | 'terms'> & {
  placedAt: number;
  /** The name under which its goods are sold. */
  what: string;
  order: PlacedOrder;
  /** Those that may have paid it. A vendor's "no" takes out the one that it is about. */
  visits: Visit[];
  /** Its goods were to be ordered anew, and no vendor has its money. */
  isReplaced?: boolean;
};

/** By then the service has heard of a payment, if there was one. */
const MINUTE_MS = 60_000;

export const isRecent = ({ endedAt = Infinity }: Visit): boolean =>
  Date.now() - endedAt < MINUTE_MS;

export const hasId = ({ order }: Standing, id: PlacedOrder['order_id']): boolean =>
  String(order.order_id) === String(id);

/** Whether an order is for the very goods that are wanted. */
export const isFor = (standing: Standing, { placed, goods }: Wish): boolean =>
  placed ? hasId(standing, placed.order_id) : standing.goods === goods;

/**
 * What a tap on "pay" does about an order that stands. `status` is what the service has just said of it: why it isn't
 * paid, or nothing when it is.
 *
 * | the service …       | the goods that were tapped      | other goods                |
 * | ------------------- | ------------------------------- | -------------------------- |
 * | has the money       | end: their success screen opens | end: the parent reads that |
 * | has cancelled it    | go on: they are ordered anew    | go on                      |
 * | says nothing        | end: nothing is sold            | end: nothing is sold       |
 * | waits for the money | see below                       | see below                  |
 *
 * An order that waits may be paid all the same. That depends on the vendors that were visited for it; the first line
 * that fits one of them counts:
 *
 * | a vendor …                              | the same terms | other terms        | other goods      |
 * | --------------------------------------- | -------------- | ------------------ | ---------------- |
 * | said "paid" or "processing" just now    | end            | end                | end              |
 * | said "paid" earlier                     | go on: pay it  | end                | end              |
 * | said "processing" earlier, or is silent | go on: pay it  | cancel, or end     | cancel, or end   |
 * | said "no"                               | go on: pay it  | cancel, or replace | cancel, or go on |
 *
 * "Just now" ends a minute after the return. What follows "or" is for an order that the service was told to cancel, and
 * still waits for (`isKept`): it doesn't cancel what is being paid.
 *
 * - Hours with counsellors don't wait for each other (`leavesOthers`): other goods end the tap only when they are paid.
 * - Special courses can't be cancelled: the "or" holds at once, but a vendor who is silent for a minute counts as a "no".
 *   The old order goes on standing (`isReplaced`), as the parent may still pay it.
 * - Both are paid through any `channel`. Another one than a vendor's that was visited waits a minute, and for as long as
 *   that vendor's word is "paid" or "processing"; then it pays the same order.
 * - What coins may have bought is asked about for the same goods only, as that buys it. A "no" after an answer that was
 *   lost ends the tap for a minute; then a vendor's order replaces it.
 */
export function stepFor(
  standing: Standing,
  wish: Wish,
  status: PayFailure | undefined,
  isKept = false,
): 'end' | 'go on' | 'cancel' | 'replace' {
  const { order, terms, visits } = standing;
  const isOwn = isFor(standing, wish);
  if (!status) return 'end';
  if (!status.pending || (!isOwn && wish.leavesOthers)) return 'go on';
  if (status.pending === 'unanswered') return 'end';

  if (visits.some((visit) => visit.says && isRecent(visit))) return 'end';
  const isWished = isOwn && (wish.terms ?? terms) === terms;
  // Who pays the same once more, by the same channel, can't pay twice.
  const rivals = visits.filter(
    ({ channel }) => !isWished || (wish.channel && wish.channel !== channel),
  );
  const hasSaid = (word: Visit['says']) => rivals.some(({ says }) => says === word);
  if (hasSaid('paid')) return 'end';
  if (!isWished && order.cancel && !isKept) return 'cancel';
  if (hasSaid('processing') || rivals.some((visit) => isKept || isRecent(visit))) return 'end';
  return isOwn && !isWished ? 'replace' : 'go on';
}
