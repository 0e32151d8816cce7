/*
 * Serves the daily cards: the list of recent ones, the data for sharing one, and the credits for
 * having shared it. A card's status is not stored as such but read from the account's history,
 * where the share handler records a 'card' deed. So sharing a card changes what the list shows for
 * it afterwards. Requests that name a card pass through one range check first.
 */
import type { DayCardShareInfo } from '@/page/day/records';
import type { DayCard } from '@/page/home/records';

import type { Account } from '../accounts';
import { cardOfDay, thoughtOf } from '../content/dayCards';
import { DAY_CARD } from '../content/rewards';
import { type Call, Refusal, type Replies } from '../frame';
import { deedsOf, did, learningDay } from '../history';

/** So many days back there are cards. */
const KEPT = 36;

/**
 * Ids run from 1 up to today's card, so a card of a coming day is refused like an id below 1.
 */
function cardNamed(call: Call): number {
  const id = call.number('id');
  if (id < 1 || id > cardOfDay()) throw new Refusal('没有找到这张日签');
  return id;
}

export const hasDayCard = (account: Account, id: number): boolean =>
  deedsOf(account, 'card', id).length > 0;

/**
 * Status 0 marks a card that the account has shared, 1 one that it has not.
 */
export function dayCardOf(account: Account, id: number): DayCard {
  const { date, title } = thoughtOf(id);
  return { id, date, title, status: hasDayCard(account, id) ? 0 : 1 };
}

/** Answers with the credits for sharing a card: today's brings some, once. */
function share(call: Call) {
  const id = cardNamed(call);
  // This must stand before the deed is recorded: a second share then adds no deed and brings
  // nothing.
  if (hasDayCard(call.account, id)) return { grade: 0 };
  did(call.account, { what: 'card', id });
  // Sharing an older card is recorded too, but brings 0.
  return { grade: id === cardOfDay() ? DAY_CARD : 0 };
}

/** A thought for every day. */
export const replies: Replies = {
  '/column/v1/daySign_list': (call) => {
    // Counts down from today's card: if that is 100, the ids are 100 to 65.
    const ids = Array.from({ length: KEPT }, (_, day) => cardOfDay() - day);
    return { list: call.pageOf(ids, 10).map((id) => dayCardOf(call.account, id)) };
  },

  '/column/v1/daySign_share_info': (call): DayCardShareInfo => {
    const { nick } = call.account;
    const link = encodeURIComponent(call.address('/wap/'));
    return {
      user: { avatar: call.avatar(), nick, days: learningDay(call.account) },
      sign: thoughtOf(cardNamed(call)),
      other: { qr_code: call.address(`/media/qr/day.png?text=${link}`) },
    };
  },

  '/column/v1/daySign_share_do': share,
};
