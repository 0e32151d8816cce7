import type { MembershipGoods } from '../records';
import type { NewVipInfo } from './records';

const YEAR_CARD = 3;

/** What the page sells: the last year card, or the first membership at all. */
export const goodsOnSale = (offered: MembershipGoods[] = []): MembershipGoods | undefined =>
  offered.findLast(({ type }) => Number(type) === YEAR_CARD) ?? offered[0];

/** The service's page that sells the membership on iPhones, told who buys. */
export function webPayAddress(
  { wap_pay, user_info, vip }: NewVipInfo,
  bluePhone: string | number,
  isRenew: string | undefined = '',
): string {
  const facts = [
    `loc=${user_info?.loc ?? ''}`,
    `user_name=${encodeURIComponent(user_info?.name ?? '')}`,
    `avatar=${encodeURIComponent(user_info?.avatar ?? '')}`,
    `is_vip=${vip?.is_vip ? 1 : ''}`,
    `expire_at=${vip?.expire_at ?? ''}`,
    `blue=${bluePhone}`,
    `is_renew=${isRenew}`,
  ];
  return [wap_pay?.pay_url ?? '', ...facts].join('&');
}
