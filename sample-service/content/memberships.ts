import { MembershipLevel } from '@/core/types';

/** The memberships on sale by their ids; amounts in thousandths of a yuan, for a year. */
export const MEMBERSHIPS = {
  1000: { name: '陪跑营', price: 1_980_000, vip: MembershipLevel.camp, referral: 100_000 },
  1001: { name: '课程会员', price: 365_000, vip: MembershipLevel.course, referral: 50_000 },
} as const;
