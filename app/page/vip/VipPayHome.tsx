/*
 * Loads the membership offers, picks the one named by the page's parameters and lets the user
 * choose a coupon and a way to pay. Each draw derives goods and coupons from the reply before the
 * pay list, coupon pop-up and cashier are drawn, all of which get the page as `parent`. The coupon
 * pop-up opens after a delay, and not while the cashier is busy.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { CouponModal, offerCoupons, type CouponChoice } from '@/common/pay/CouponModal';
import { PAY_TYPES } from '@/common/pay/PayMethod';
import { renewPurchases } from '@/common/pay/renewPurchases';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Page } from '@/core/Page';
import type { CouponRecord } from '@/core/types';
import { tellUserType } from '@/core/userType';
import { Variable } from '@/design/Variable';

import type { MembershipGoods, MembershipPayInfo } from './records';
import { Tier, usableCoupons } from './rules';
import { VipPayList } from './sections/VipPayList';

type Param = { defaultVipIndex?: number | string; blueSpiritPhone?: number | string };

/** Pays the membership that was chosen. */
export class VipPayHome extends Page<Param, MembershipPayInfo> {
  static override navigationOptions = Page.NoneNaviHeader();

  readonly cashier = createRef<Cashier>();
  selectedGoods?: MembershipGoods;
  selectedCoupon: CouponChoice | null = null;
  coupons: CouponRecord[] = [];
  dedPrice = 0;
  private couponModal = createRef<CouponModal>();
  private couponTimer?: ReturnType<typeof setTimeout>;

  /**
   * The parameter may be a number or a string, hence `Number`. Whatever doesn't match the camp, a
   * missing value included, means the course membership.
   */
  get tier(): Tier {
    return Number(this.param.defaultVipIndex) === Tier.camp ? Tier.camp : Tier.course;
  }

  get bluePhone() {
    return this.param.blueSpiritPhone || 0;
  }

  /** A link may bring the other membership to the open page: the coupon was for the last one. */
  override _mergeParam(param: Partial<Param> = {}) {
    // Has to be read before the merge, because the getter works from the parameters that the merge
    // replaces. A link to the same tier leaves the coupon alone.
    const { tier } = this;
    super._mergeParam(param);
    if (this.tier !== tier) this.selectedCoupon = null;
  }

  protected override didMount() {
    renewPurchases(this);
    // Without this the pop-up's timer could still fire after the screen is gone.
    this.whenLeaving(() => clearTimeout(this.couponTimer));
  }

  override loadRemoteData() {
    const params = { blue_phone: this.bluePhone };
    return { req: this.query<MembershipPayInfo>('/pay/v1/pay_info', params), need: true };
  }

  private initData() {
    const { vips, coupon, user } = this.data;
    tellUserType(user?.vip, '陪跑营');
    // The reply lists the camp first and the course membership second, so the course tier takes
    // index 1.
    const goods = vips[this.tier === Tier.course ? 1 : 0];
    this.selectedGoods = goods;
    // The price decides which coupons are usable, so the goods must be picked first. With no goods
    // at that index the price counts as 0.
    offerCoupons(this, usableCoupons(coupon, goods?.price ?? 0));
  }

  onPaySuccess(): void {
    this.naviAndResetTo3('BuyVipSuccess');
  }

  /**
   * Refreshes the pop-up at once but shows it 800 ms later. Another call restarts the wait: calls
   * at 0 and 500 ms open it once, at 1300 ms.
   */
  onShowCouponModal(): void {
    this.couponModal.current?._refresh();
    clearTimeout(this.couponTimer);
    this.couponTimer = setTimeout(() => {
      // Asked when the timer fires and not at the tap, so a payment begun during the wait keeps
      // the pop-up closed.
      if (!this.cashier.current?.isBusy) this.couponModal.current?.show();
    }, 800);
  }

  /** The redrawn screen brings the coupon into the list. */
  onSelectCoupon(): void {}

  override renderPage() {
    // Comes first because the elements below read `selectedGoods`, which would otherwise be from
    // the draw before.
    this.initData();
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title="选择支付方式" />
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.goods}>{this.selectedGoods?.name}</Text>
          <VipPayList parent={this} root={this} data={PAY_TYPES} />
        </ScrollView>
        <CouponModal ref={this.couponModal} parent={this} />
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingHorizontal: 20 },
  goods: {
    marginTop: 16,
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_three,
  },
});
