import { amountDue, Money } from '@/common/util/Money';
import { trainingCentreOf } from '@/common/util/trainingCentre';
import type { CouponRecord, Target } from '@/core/types';

import type { CourseClass, SpecialCourseRecord } from '../records';
import type { SpecialOrderParams } from './records';

/** How a course is joined. */
export const ButtonStatus = { atOnce: 1, byClass: 2, joined: 3 } as const;

const thousandths = (yuan: number) => Math.round(yuan * 1000);

/** What is to pay, in yuan: that is how these courses are priced, while coupons come in thousandths. */
export function priceWith(price: number, deduction = 0): string {
  return deduction > 0 ? Money.short(amountDue(thousandths(price), deduction)) : String(price);
}

/** The user's coupons that may be used for a course of this price. */
export const usableCoupons = (coupons: CouponRecord[] | undefined, price: number) =>
  (coupons ?? []).filter(
    ({ status, deduction_condition }) => status === 0 && deduction_condition <= thousandths(price),
  );

/** The class that the chooser marks: the one chosen before, if it is still offered. */
export const markedClass = (classes: CourseClass[] = [], chosen?: number) =>
  classes.find(({ id }) => id === chosen) ?? classes[0];

const FOR_INSTRUCTORS = [44, 45];

/** The advanced trainings are open to instructors only. */
export const mayJoin = ({ id, occupation_status }: SpecialCourseRecord) =>
  !FOR_INSTRUCTORS.includes(id) || occupation_status === 1;

/** Where the studies begin after the payment; nowhere for a code that isn't known. */
export function studyScreen(order: SpecialOrderParams): Target | undefined {
  const { goods_type: id, goods_id: class_id } = order;
  const redirect = Number(order.redirect);
  const kind = Math.floor(redirect / 10);
  if (kind === 1) return ['SpecialDetail', { id, class_id, fromPage: '订单详情页' }];
  return kind === 2 ? [trainingCentreOf(redirect % 10) ?? 'EducatorHome'] : undefined;
}

/** A text without the marks that give parts of it a type of their own. */
export const withoutFonts = (html: string) => html.replace(/<\/?(span|font)(\s[^>]*)?>/gi, '');
