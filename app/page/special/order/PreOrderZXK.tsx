/*
 * Lets the user check a course order, change the coupon and the way of paying, and then pay. The
 * selected coupon and its deduction start with what the course proposes, and the sums on the
 * footer, for the cashier and for analytics are computed from that deduction. onPay() hands the
 * cashier a function that creates the order, and onPaid() decides which screen follows. The user's
 * own coupons are loaded beside this and don't hold the payment back in onPay().
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { offerCoupons, type CouponChoice } from '@/common/pay/CouponModal';
import { OrderPay, type UnifiedOrder } from '@/common/pay/OrderPay';
import { PAY_TYPES, PayMethod } from '@/common/pay/PayMethod';
import type { Paid, PayType } from '@/common/pay/records';
import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import type { CouponRecord } from '@/core/types';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';
import { dismissKeyboard } from '@/platform/keyboard';

import type { CourseClass, SpecialCourseRecord } from '../records';
import { OrderedCourse } from './OrderedCourse';
import type { OwnCoupons, SpecialOrderParams } from './records';
import { ButtonStatus, priceWith, usableCoupons } from './rules';
import { SpecialCouponModal } from './SpecialCouponModal';

type Params = {
  data: SpecialCourseRecord;
  /** The chosen class; empty for a course that has just one. */
  date?: CourseClass | '';
};

/**
 * Reported to analytics in place of a class name.
 */
const NO_CLASS = '无班期';

/** Confirms and pays the order of a special course. */
export class PreOrderZXK extends OrderPay<Params, OwnCoupons> {
  static override navigationOptions = OrderPay.SubNaviHeader('确认支付');

  coupons: CouponRecord[] = [];
  /**
   * Must stand above dedPrice, whose initial value reads it. Initialisers run while the page is
   * constructed, so missing data has to be tolerated here, too.
   */
  selectedCoupon: CouponChoice | null = this.param.data?.coupon ?? null;
  /** What the coupon takes off, in thousandths. */
  dedPrice = this.selectedCoupon?.deduction_price ?? 0;
  private method: PayType = 'weixin';
  private couponModal = createRef<SpecialCouponModal>();

  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  override loadRemoteData() {
    return {
      req: this.query<OwnCoupons>('/coupon/list'),
      need: true,
      callback: () => {
        // Example: coupon 7 is proposed. Listed with status 1, it counts as gone and the choice is
        // offered anew; listed with status 0, or not listed at all, it stays selected.
        const { coupon: own = [] } = this.data;
        this.coupons = usableCoupons(own, this.param.data.price);
        // The one that the service has proposed may be missing there, and is in the price all the same.
        const isGone = own.some(({ id, status }) => id === this.selectedCoupon?.id && status !== 0);
        if (isGone) offerCoupons(this, this.coupons);
      },
    };
  }

  /** The list of coupons has noted the choice and draws the screen anew. */
  onSelectCoupon(): void {}

  /**
   * The method is a plain field, so the redraw has to be asked for.
   */
  private onSelect = (method: PayType): void => {
    this.method = method;
    this._refresh();
  };

  /**
   * Used for the footer, the terms and the tracking, which keeps the sum on the screen equal to
   * the one passed on.
   */
  _getPrice(price: number): string {
    return priceWith(price, this.dedPrice);
  }

  /** The class that is paid for. */
  private get chosenClass(): CourseClass | undefined {
    const { data, date } = this.param;
    // A course that is bought at once takes its first class, whatever date says. Otherwise date
    // counts, and its empty string becomes undefined, just like a missing first class, so onPay()
    // has a single case to refuse.
    return (data.button_status === ButtonStatus.atOnce ? data.child?.[0] : date) || undefined;
  }

  onPay = async (): Promise<void> => {
    dismissKeyboard();
    // Read once before anything is awaited. The order function below uses these values, so a later
    // tap on another coupon or method doesn't change an order under way.
    const { chosenClass, method, couponId } = this;
    const { id, goods_type, price } = this.param.data;
    if (!chosenClass) {
      this.showMsg('暂未开启报名，请咨询课程老师');
      return;
    }
    // Whatever becomes of the payment, the page of the course must know.
    this.noticePageRefresh('SpecialDetail');
    // The cashier is mounted in the same render as the pay button, hence the assertion. The terms
    // change with the coupon and the price: coupon 7 and a price of "99" give "7,99", and no
    // coupon gives ",99".
    const end = await this.cashier.current!.pay<UnifiedOrder>(`special course ${id}`, {
      ...this.payment(goods_type, method, 'action=zxk&action1=repay_zxk'),
      goods: chosenClass.id,
      terms: [couponId, this._getPrice(price)].join(),
      // The attempt is tracked before the order is requested, so it counts even if that fails. An
      // order with an error is returned as it is, because the sync needs the order_id of a
      // successful one.
      order: async () => {
        this.trackOrder(chosenClass.city);
        const order = await this.order_zxk(chosenClass.id, goods_type, couponId);
        if (order.error) return order;
        return { ...order, pay_type: method, sync: this.sync_zxk(order.order_id, goods_type) };
      },
      onPaid: this.onPaid,
    });
    // Goes back only when the end has both by and msg and is not pending. The check for the top
    // screen keeps it from closing a page that has opened above this one.
    const hasFailed = end.by && end.msg && !end.pending;
    if (hasFailed && this.isOnTop()) this.naviBack();
  };

  /**
   * The id -1 stands for the choice to use no coupon. It is sent as an empty string, the same as
   * when nothing was selected: 7 stays 7, -1 and null become "".
   */
  private get couponId() {
    const id = this.selectedCoupon?.id ?? '';
    return id === -1 ? '' : id;
  }

  /**
   * The event goes out in both cases, since the course has been paid for either way. For this
   * class, the order parameters in help are what the success page needs to load.
   */
  private onPaid = (isHere: boolean, { help }: Paid): boolean => {
    emit('RefreshSpecialCourse');
    if (isHere) this.naviAndResetTo1('BuyZXKSuccess', { orderParams: help as SpecialOrderParams });
    else if (this.isOnTop()) this.naviBack(); // it was another class: nobody needs two
    return isHere;
  };

  private trackOrder(city: string): void {
    const { data, date } = this.param;
    Analytics.track('special_course_submit_order', {
      special_course_name: data.title,
      special_course_id: data.id,
      special_course_city: city,
      special_course_num: (data.class_fixed !== -1 && date && date.name) || NO_CLASS,
      special_course_original_cost: this._getPrice(data.price),
    });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { data, date } = this.param;
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <OrderedCourse course={data} date={date} />
          {this.selectedCoupon && this.renderCoupon(this.selectedCoupon)}
          <View style={[styles.card, styles.methods]}>
            <Text style={styles.title}>支付方式</Text>
            <PayMethod offered={PAY_TYPES} chosen={this.method} onChoose={this.onSelect} />
          </View>
        </ScrollView>
        {this.renderFooter()}
        <SpecialCouponModal ref={this.couponModal} parent={this} />
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }

  /**
   * Choosing no coupon leaves an object with id -1 and not null, so this row stays and the list
   * can be opened again.
   */
  private renderCoupon({ id }: CouponChoice) {
    const text = id === -1 ? '不使用优惠券' : `-¥${Money.plain(this.dedPrice)}`;
    return (
      <TouchableOpacity
        style={[styles.card, styles.coupon]}
        accessibilityRole="button"
        onPress={() => this.couponModal.current?.show()}
      >
        <Text style={styles.title}>优惠券</Text>
        <Text style={id === -1 ? styles.none : styles.off}>{text}</Text>
        <IconFont name="ViewMore" size={14} color={Variable.pinkish_grey} />
      </TouchableOpacity>
    );
  }

  private renderFooter() {
    const { price, price_value } = this.param.data;
    return (
      <View style={[styles.footer, this.isIPhoneX() && styles.notch]}>
        <View style={styles.sum}>
          <Text style={styles.label}>
            实付<Text style={styles.due}>{this._getPrice(price)}</Text>元
          </Text>
          <Text style={styles.struck}>{`¥${price_value}`}</Text>
        </View>
        <Button text="立即支付" style={styles.pay} onPress={this.onPay} />
      </View>
    );
  }
}

/**
 * The notched footer is 82 high with 22 of padding below, which leaves the same 60 for its content
 * as on other phones.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  content: { padding: 12, gap: 12 },
  card: { paddingHorizontal: 15, borderRadius: 10, backgroundColor: Variable.white },
  struck: {
    fontSize: Variable.font12,
    color: Variable.warm_grey,
    textDecorationLine: 'line-through',
  },
  coupon: { height: 54, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    flex: 1,
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_three,
  },
  off: { fontSize: Variable.font15, color: Variable.light_oragge },
  none: { fontSize: Variable.font14, color: Variable.warm_grey },
  methods: { paddingTop: 15, paddingBottom: 10 },
  footer: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.08)',
  },
  notch: { height: 82, paddingBottom: 22 },
  sum: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  label: { fontSize: Variable.font13, color: Variable.black_five },
  due: { fontSize: Variable.font24, fontWeight: '600', color: Variable.light_oragge },
  pay: { width: 136, height: 42 },
});
