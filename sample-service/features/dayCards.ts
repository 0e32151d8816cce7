import type { DayCardShareInfo } from '@/page/day/records';

import { dayCardOf, takeDayCard, thoughtOf, todaysCard } from '../content/dayCards';
import { type Call, Refusal, type Replies } from '../frame';
import { familyOf } from './personal';

/** So many days back there are cards. */
const KEPT = 36;

function cardNamed(call: Call): number {
  const id = call.number('id');
  if (id < 1 || id > todaysCard()) throw new Refusal('没有找到这张日签');
  return id;
}

/** A thought for every day. */
export const replies: Replies = {
  '/column/v1/daySign_list': (call) => {
    const ids = Array.from({ length: KEPT }, (_, day) => todaysCard() - day);
    return { list: call.pageOf(ids, 10).map((id) => dayCardOf(call.account, id)) };
  },

  '/column/v1/daySign_share_info': (call): DayCardShareInfo => {
    const { avatar, name } = familyOf(call.account).parent;
    const link = encodeURIComponent(call.address('/wap/'));
    return {
      user: { avatar, nick: name, days: call.account.kind.days },
      sign: thoughtOf(cardNamed(call)),
      other: { qr_code: call.address(`/media/qr/day.png?text=${link}`) },
    };
  },

  '/column/v1/daySign_share_do': (call) => ({ grade: takeDayCard(call.account, cardNamed(call)) }),
};
