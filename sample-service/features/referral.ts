import type { BlueHomeInfo, BlueRate, BlueShareInfo } from '@/page/referral/records';

import type { Replies } from '../frame';
import { earningsOf, LEVELS, levelOf } from '../referral';

/** The programme that rewards whoever recommends the service. */
export const replies: Replies = {
  '/blue/home': ({ account, address }): BlueHomeInfo => {
    const { total, balance, incomes } = earningsOf(account);
    const level = levelOf(account);
    return {
      blue: {
        id: account.id,
        name: account.nick,
        level,
        next_level_need: Math.max(0, (LEVELS[level]?.condition ?? 0) - total),
        income: total,
        balance,
        invite_num: account.id,
      },
      vip_yq_num: incomes.length * 7,
      income_list: incomes.map((income) => ({
        ...income,
        avatar: address(`/media/avatar/${income.id + 20}.png`),
      })),
      blue_link: address('/wap/quillet'),
      rights_link: address('/wap/quillet/rights'),
      qa_link: address('/wap/quillet/questions'),
    };
  },

  '/newshare/blue': ({ account, address, avatar }): BlueShareInfo => ({
    name: account.nick,
    avatar: avatar(),
    level: levelOf(account),
    wx_qr_code: address(
      `/media/qr/blue.png?text=${encodeURIComponent(address(`/wap/?ut=${account.id}`))}`,
    ),
    blue: { income: 594, invite_num: account.id },
  }),

  '/blue/rateinfo': (): { list: BlueRate[] } => ({ list: LEVELS }),
};
