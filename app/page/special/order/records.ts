import type { Page } from '@/core/Page';
import type { CouponRecord } from '@/core/types';

import type { CourseClass, SpecialCourseRecord } from '../records';

/** The page of a special course, as its price bar and pop-ups see it. */
export type SpecialSeller = Page<object, SpecialCourseRecord> & {
  /** The price bar was tapped. */
  onSubmit(): void;
  /** Opens the order, for a class where one was chosen. */
  _goPreOrderZXK(date?: CourseClass): void;
};

/** The reply of "/coupon/list". */
export type OwnCoupons = { coupon?: CouponRecord[] };

/** What the service tells of a paid special course. */
export type SpecialOrderParams = {
  order_id: number | string;
  /** The class. */
  goods_id: number;
  /** The special course. */
  goods_type: number;
  /** Where the studies begin: 10 to 19 on the course's page, 20 to 29 in a training centre. */
  redirect: number | string;
};
