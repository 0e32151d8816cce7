/*
 * Answers the coupon list with the coupons in the account's purse.
 */
import type { CouponReply } from '@/page/wallet/records';

import { purseOf } from '../bank';
import type { Replies } from '../frame';

export const replies: Replies = {
  '/coupon/list': ({ account }): CouponReply => ({ coupon: purseOf(account).coupons }),
};
