/*
 * Loads one course with its coupons, then sends the purchase to the same endpoint under another
 * action. Before each draw the reply is copied into fields of the page, and the sections and the
 * coupon pop-up are handed the page itself as `parent`. The error code of the purchase settles
 * which other pages are notified and whether this one closes.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PENDING } from '@/common/pay/records';
import { mayBeDone } from '@/common/pay/requests';
import { Page } from '@/core/Page';
import type { CouponRecord } from '@/core/types';
import { Variable } from '@/design/Variable';

import { CouponModal, type CouponChoice } from './popups/CouponModal';
import type { CoinPurchaseInfo } from './records';
import { CoinGoods, CoinPayFooter, PayList, VipList } from './sections/CoinPurchase';

/** Buys one course with growth coins. */
export class LearnBuyCourse extends Page<{ courseID?: number | string }, CoinPurchaseInfo> {
  static override navigationOptions = Page.SubNaviHeader('确认支付');

  protected override readonly neededParams = ['courseID'];
  selectedGoods?: CoinPurchaseInfo['course'];
  selectedCoupon: CouponChoice | null = null;
  coupons?: CouponRecord[] | null;
  /** What the coupon takes off, in thousandths; null until one was proposed or chosen. */
  dedPrice: number | null = null;
  private payList = createRef<PayList>();
  private footer = createRef<CoinPayFooter>();
  private couponModal = createRef<CouponModal>();

  protected override didMount() {
    this.noticePageRefresh('PersonalHome');
  }

  override loadRemoteData() {
    const params = { action: 'info', course_id: this.param.courseID };
    return { req: this.query<CoinPurchaseInfo>('/wallet/buycourse', params), need: true };
  }

  /** Proposes the first coupon until the user has chosen. */
  private initData() {
    const { course, coupon } = this.data;
    this.selectedGoods = course;
    this.coupons = coupon;
    // The `?? []` lets a missing or null coupon list end at the return below, with no coupon
    // selected and `dedPrice` still null.
    const [first] = coupon ?? [];
    if (!first) return;
    // This runs on every draw, so `??=` is what keeps a choice from being overwritten by the first
    // coupon. A deduction of 0 counts as set, too: a coupon without `deduction_price` stores 0,
    // and later draws leave it there.
    this.selectedCoupon ??= first;
    this.dedPrice ??= first.deduction_price ?? 0;
  }

  onShowCouponModal = () => this.couponModal.current?.show();

  /**
   * Redraws two sections through their refs and not the page, so `initData` doesn't run again
   * here. Before the first draw the refs are empty and nothing happens.
   */
  onSelectCoupon(): void {
    this.payList.current?._refresh();
    this.footer.current?._refresh();
  }

  onSubmit = async () => {
    const { result } = await this.submit('/wallet/buycourse', {
      action: 'buy',
      course_id: this.param.courseID,
      coupon_id: this.selectedCoupon?.id ?? '',
    });
    const error = result?.error ?? 0;
    const isPaid = error === 0;
    // An answer that never came may have been a yes: the course page shows what is true.
    const isUnknown = mayBeDone(error);
    if (isPaid || isUnknown) {
      const { courseID } = this.param;
      // `isPay` goes along when the purchase is certain; otherwise the course page gets just the
      // ID.
      this.noticePageRefresh('LearnDetail', isPaid ? { isPay: true, courseID } : { courseID });
      this.noticePageRefresh('Search', { reload: true });
    }
    if (isUnknown) this.showMsg(PENDING);
    // With an unknown outcome the page stays open under the message. The `hasLeft` check matters
    // because the user may go back while the request runs, and a second step back would then close
    // another screen.
    if (isPaid && !this.hasLeft) this.naviBack();
  };

  override renderPage() {
    this.initData();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <CoinGoods parent={this} data={this.data.course} />
          <PayList ref={this.payList} parent={this} />
          <VipList parent={this} />
        </ScrollView>
        <CoinPayFooter ref={this.footer} parent={this} />
        <CouponModal ref={this.couponModal} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 40 },
});
