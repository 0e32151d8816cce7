import type { CreditSummary } from '@/page/personal/credits/records';
import type { MedalDetail, MedalInfo, MedalPoster, MedalWall } from '@/page/personal/medal/records';

import { cardOfDay } from '../content/dayCards';
import {
  creditBook,
  creditsOf,
  DAY_CARD,
  GROWTH_MEDALS,
  type Medal,
  MEDALS,
  SPECIAL_MEDALS,
  WEEK_POSTER,
} from '../content/rewards';
import { type Call, Refusal, type Replies } from '../frame';
import { hasDayCard } from './dayCards';
import { myselfOf } from './personal';

const pictureOf = (call: Call, { sign, levels }: Medal, level: number, isEarned: boolean) =>
  call.address(
    `/media/medal/${sign}-${levels.length > 1 ? level : 0}${isEarned ? '' : '-off'}.png`,
  );

const onWall =
  (call: Call) =>
  (medal: Medal): MedalInfo => {
    const level = medal.reached(call.account);
    const thumb = pictureOf(call, medal, Math.max(level, 1), level > 0);
    return { id: medal.id, name: medal.name, thumb };
  };

function medalNamed(id: number): Medal {
  const medal = MEDALS.find((one) => one.id === id);
  if (!medal) throw new Refusal('没有找到这枚勋章');
  return medal;
}

/** Medals and credits. */
export const replies: Replies = {
  '/user/v1/medal': (call): MedalWall => ({
    user: myselfOf(call),
    grow: GROWTH_MEDALS.map(onWall(call)),
    special: SPECIAL_MEDALS.map(onWall(call)),
  }),

  '/user/v1/medal_detail': (call): MedalDetail => {
    const medal = medalNamed(call.number('id'));
    const level = medal.reached(call.account);
    const medals = medal.levels.map((desc, step) => ({
      desc,
      thumb: pictureOf(call, medal, step + 1, step < level),
    }));
    return { id: medal.id, name: medal.name, level, medals };
  },

  '/user/v1/medal_share': (call): MedalPoster => {
    const medal = medalNamed(call.number('mid'));
    const level = call.number('level');
    const desc = medal.levels[level - 1];
    if (!desc || level > medal.reached(call.account)) throw new Refusal('这枚勋章还没有点亮');
    const link = encodeURIComponent(call.address('/wap/'));
    return {
      user: myselfOf(call),
      info: { name: medal.name, thumb: pictureOf(call, medal, level, true), level, desc },
      wx_qr_code: call.address(`/media/qr/medal.png?text=${link}`),
    };
  },

  '/personal/gradeList': (call) => ({ list: call.pageOf(creditBook(call.account), 10) }),

  '/qanda/grade': (call): CreditSummary => {
    const hasCard = hasDayCard(call.account, cardOfDay());
    return {
      grade: creditsOf(call.account),
      list: [
        {
          tag: '每日一签',
          img: call.address('/media/menu/plan.png'),
          grade: DAY_CARD,
          button: {
            active: !hasCard,
            text: hasCard ? '已完成' : '去分享',
            action: 'day_sign',
            dest_id: cardOfDay(),
          },
        },
        {
          tag: '周周分享',
          img: call.address('/media/menu/special.png'),
          grade: WEEK_POSTER,
          button: { active: true, text: '去参加', action: 'week_share' },
        },
      ],
    };
  },
};
