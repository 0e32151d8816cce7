import { CouponModal, type CouponChoice } from '@/common/pay/CouponModal';

const yuan = (amount = 0) => Math.floor(amount / 1000);

/** The coupons for a special course, by what they take off. */
export class SpecialCouponModal extends CouponModal {
  protected override nameOf({ name, deduction_condition, deduction_price }: CouponChoice) {
    if (deduction_condition === undefined) return name;
    return `满${yuan(deduction_condition)}减${yuan(deduction_price)}元`;
  }
}
