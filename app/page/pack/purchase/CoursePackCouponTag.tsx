import { Money } from '@/common/util/Money';
import { EdgeTab } from '@/common/widgets/parts/EdgeTab';
import { LoginState } from '@/core/stores/LoginState';

import type { SectionProps } from '../sections/SectionProps';

/** What the coupon takes off. A tap leads to the user's other coupons. */
export function CoursePackCouponTag({ parent }: SectionProps) {
  const { data, dedPrice, chooseCoupon } = parent;
  if (!dedPrice || data.is_authority || LoginState.getIOSCheckState()) return null;
  const text = `已使用 ${Money.short(dedPrice)} 元 优惠劵 >`;
  return <EdgeTab text={text} bottom={100} onPress={chooseCoupon} />;
}
