/*
 * Proposes a coupon for a purchase and lets the user pick another one, or none, in a sheet. The
 * state lives in the purchase screen, which is the sheet's parent: `offerCoupons` writes the list,
 * the choice and the deduction into it, and the sheet reads them when it draws. A tap on a row
 * writes the choice and its deduction back, and then calls the screen's `onSelectCoupon`.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Sheet } from '@/common/widgets/popups/Sheet';
import type { Page } from '@/core/Page';
import type { CouponRecord } from '@/core/types';
import { Variable } from '@/design/Variable';

import { Tick } from './PayRow';

/** A coupon, or the wish to use none. */
export type CouponChoice = Partial<CouponRecord> & Pick<CouponRecord, 'id' | 'name'>;

/**
 * It has no `deduction_price`, so choosing it brings `dedPrice` to 0. The id of -1 is what `order`
 * in Pay.ts takes for "none wanted".
 */
const NO_COUPON: CouponChoice = { id: -1, name: '不使用优惠券' };

/** What the purchase screen keeps; the pop-up reads it at each drawing and writes the choice into it. */
type Coupons = {
  coupons?: CouponRecord[] | null;
  selectedCoupon?: CouponChoice | null;
  /** What the coupon takes off, in thousandths of a yuan. */
  dedPrice?: number;
};
type CouponOwner = Page<never> & Coupons & { onSelectCoupon(choice: CouponChoice): void };

/** The choice stays while that coupon is there: another purchase may have used it. Else the first is proposed. */
export function offerCoupons(owner: Coupons, coupons: CouponRecord[]): void {
  // A refusal counts as a choice that is still there, so new coupons don't undo it. Before the
  // first choice the id is undefined and matches nothing.
  const isThere = [NO_COUPON, ...coupons].some(({ id }) => id === owner.selectedCoupon?.id);
  // With 9 chosen and coupons 4 and 9 offered, 9 stays; when only 4 is left, 4 is proposed. An
  // empty list without an earlier refusal gives null, and a deduction of 0.
  const selectedCoupon = (isThere ? owner.selectedCoupon : coupons[0]) ?? null;
  const dedPrice = selectedCoupon?.deduction_price ?? 0;
  Object.assign(owner, { coupons, selectedCoupon, dedPrice });
}

/** The coupons that a purchase offers. */
export class CouponModal extends Sheet {
  private get owner() {
    // The cast is unchecked: whoever opens the sheet must have these fields and `onSelectCoupon`.
    return this.parent as unknown as CouponOwner;
  }

  override selfProps() {
    return {
      ...super.selfProps(),
      backdropPressToClose: false,
      backButtonClose: false,
      style: { height: 420 },
    };
  }

  onSelectItem(choice: CouponChoice): void {
    const { owner } = this;
    // Choice and deduction change together, and before `onSelectCoupon`, so that the screen finds
    // both up to date when it is called.
    owner.selectedCoupon = choice;
    owner.dedPrice = choice.deduction_price ?? 0;
    this.hide();
    this._refresh();
    owner.onSelectCoupon(choice);
    owner.refreshNoData();
  }

  override title() {
    return '优惠券';
  }

  override buttons() {
    return [{ text: '关闭', outlined: true, onPress: () => this.hide() }];
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    // The row for "none" comes last, and is the only one while the coupons are null or not yet
    // set.
    return [...(this.owner.coupons ?? []), NO_COUPON].map((choice) => this.renderItem(choice));
  }

  protected nameOf(choice: CouponChoice): string {
    return choice.name;
  }

  renderItem(choice: CouponChoice) {
    // Compared by id, as the list may have been replaced by new records since the choice was made.
    const isChosen = choice.id === this.owner.selectedCoupon?.id;
    return (
      <TouchableOpacity
        key={choice.id}
        style={styles.row}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={() => this.onSelectItem(choice)}
      >
        <Text style={styles.name} numberOfLines={1}>
          {this.nameOf(choice)}
        </Text>
        {choice.expire_at ? (
          <Text style={styles.expiry}>
            {`有效期至${dayjs.unix(choice.expire_at).format('YYYY.MM.DD')}`}
          </Text>
        ) : null}
        <Tick isChosen={isChosen} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Variable.light_grey,
  },
  name: { flex: 1, fontSize: Variable.font15, color: Variable.black_five },
  expiry: { fontSize: Variable.font12, color: Variable.warm_grey },
});
