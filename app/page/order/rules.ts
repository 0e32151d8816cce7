/*
 * Holds the decisions behind the order screens as plain functions without state. The first part
 * turns the numbers of an order into a label, an amount and a target screen. The second part
 * serves the sign-up form: missingEntry is asked first, and filledForm is used once nothing is
 * missing.
 */
import { Money } from '@/common/util/Money';
import type { Target } from '@/core/types';

import type { ClassSignupForm, PurchasedOrder, PurchasedOrderDetail } from './records';

type Purchase = PurchasedOrder | PurchasedOrderDetail;

export const MEMBERSHIP = 1;
export const SPECIAL_COURSE = -99;
/**
 * A value of pay_type; MEMBERSHIP is also 1 but belongs to goods_type, so the two must not be
 * swapped.
 */
export const PAID_ONLINE = 1;
const CAMP = 1000;

const PAY_TYPES: Record<number, string> = { [PAID_ONLINE]: '在线支付', 3: '系统开通' };

export const payTypeLabel = (payType: number) => PAY_TYPES[payType] ?? '';

/** What was paid, in yuan. */
export function paidAmount({ pay_type, pay_price }: Purchase, write = Money.tidy): string {
  return pay_type === PAID_ONLINE && pay_price > 0 ? write(pay_price) : '--';
}

/** The screen of what was bought, if it has one. */
export function goodsScreen(order: Purchase, fromPage: string): Target | undefined {
  const { goods_type, goods_id, goods_type_r } = order;
  switch (goods_type) {
    case MEMBERSHIP: {
      // Number lets an id that arrives as the text "1000" match too.
      const isCamp = Number(goods_id) === CAMP;
      const tier = isCamp ? { showCourseVip1: true } : { showCourseVip: true };
      return ['VipHome', { ...tier, newTitle: true }];
    }
    case 6:
      return ['CourseBagDetail', { courseBagId: goods_id }];
    case SPECIAL_COURSE:
      // For a special course goods_id is the class, and the course itself is in goods_type_r.
      return ['SpecialDetail', { id: goods_type_r ?? '', class_id: goods_id, fromPage }];
    default:
      return undefined;
  }
}

export const REGION = 'receiver_location';
export const REGION_CODE = 'receiver_loc_code';

/** What to say about the first entry that is still to be filled in. */
export function missingEntry({ list }: ClassSignupForm, location: string | -1): string | undefined {
  for (const { key, name, value } of list) {
    // The code has no row of its own; it comes with the region, so asking for it would leave the
    // user stuck.
    if (key === REGION_CODE) continue;
    if (key === REGION && location === -1) return `请选择${name}`;
    if (key !== REGION && !value) return `请填写${name}`;
  }
  return undefined;
}

/** The form with the region that was chosen. */
export function filledForm(form: ClassSignupForm, location: string, code: string): ClassSignupForm {
  // Other keys aren't found here and keep their value. The entries are copied, so the form passed
  // in stays unchanged.
  const chosen: Record<string, string> = { [REGION]: location, [REGION_CODE]: code };
  const list = form.list.map((entry) => ({ ...entry, value: chosen[entry.key] ?? entry.value }));
  return { ...form, list };
}
