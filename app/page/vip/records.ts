import type { CouponRecord } from '@/core/types';

/** The reply of "/coupon/list": every coupon of the user. */
export type CouponReply = { coupon?: CouponRecord[] | null };
