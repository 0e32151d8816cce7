import type { CouponRecord } from '../types';
import { today } from './today';
import { userValue } from './userValue';

type Announced = {
  /** The last one. */
  coupon: CouponRecord | null;
  /** The day on which its pop-up was last shown. */
  date: string;
  /** The ids of all of them, each followed by a comma. */
  id: string;
};

const announced = userValue<Announced>(
  'NewCoupon',
  { coupon: null, date: '', id: '' },
  { asText: true },
);

/** The coupons that the user was told of. */
export class NewCoupon {
  static init = announced.load;
  static get = announced.get;
  static record = announced.record;

  static isShow = (): boolean => announced.value.date !== today();
  static update = (): void => announced.record('date', today());
}
