import { MembershipLevel, type ScreenParams } from '@/core/types';

import { Tier } from '../rules';

export const isMember = (vip?: MembershipLevel): boolean =>
  vip === MembershipLevel.camp || vip === MembershipLevel.course;

/** The tier that the page opens on: the opener's wish, but members see the camp unless `newTitle`. */
export function openingTier(param: ScreenParams['VipHome'], vip?: MembershipLevel): Tier {
  if (isMember(vip) && !param.newTitle) return Tier.camp;
  return param.showCourseVip && !param.showCourseVip1 ? Tier.course : Tier.camp;
}
