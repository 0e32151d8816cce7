/*
 * Draws a tab at the screen's edge with the amount a coupon takes off, or nothing while the
 * parent's `dedPrice` is missing or zero.
 */
import { Money } from '@/common/util/Money';
import { EdgeTab } from '@/common/widgets/parts/EdgeTab';
import { Area } from '@/core/Area';

import type { VipHome } from '../VipHome';

/** Tells that a coupon is in the price. */
export class VipCouponAlert extends Area<{ parent: VipHome }> {
  override renderArea() {
    const { dedPrice } = this.props.parent;
    if (!dedPrice) return null;
    return <EdgeTab bottom={150} text={`已使用 ${Money.short(dedPrice)} 元 优惠劵 >`} />;
  }
}
