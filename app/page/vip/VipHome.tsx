import { createRef } from 'react';
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';

import { renewPurchases } from '@/common/pay/renewPurchases';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import type { CouponRecord, Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { hasNotch, isIOS } from '@/platform/system';
import { Images } from '@/res/images';

import { AD } from './membership/AD';
import { Benefits } from './membership/Benefits';
import { openingTier } from './membership/rules';
import { VipCardSwipe } from './membership/VipCardSwipe';
import { VipCouponAlert } from './membership/VipCouponAlert';
import { VipFooter } from './membership/VipFooter';
import { VipPurchaseNotes } from './membership/VipPurchaseNotes';
import { VipTierHeader } from './membership/VipTierHeader';
import { BuyVipModal } from './popups/BuyVipModal';
import type { MembershipGoods, MembershipPayInfo } from './records';
import { Tier, usableCoupons, type Offer } from './rules';

type Param = {
  /** Opens on the course membership; the camp is what else it opens on, … */
  showCourseVip?: boolean | string;
  /** … and wins when both are wished for. */
  showCourseVip1?: boolean | string;
  /** Members are led to the wished tier, too. */
  newTitle?: boolean | string;
  /** Who recommended the membership. */
  blueSpiritPhone?: number | string;
  /** Where the page was opened, as the analytics name it. */
  fromPage?: string;
};

/** The two memberships side by side, and the way to buy one. */
export class VipHome extends Page<Param, MembershipPayInfo> {
  static override navigationOptions = Page.NoneNaviHeader();

  /** Settled by the first reply, then by the cards. */
  defaultVipIndex?: Tier;
  selectedGoods?: MembershipGoods;
  coupons: CouponRecord[] = [];
  selectedCoupon: CouponRecord | null = null;
  /** What the coupon takes off, in thousandths. */
  dedPrice: number | null = null;
  readonly cards = createRef<VipCardSwipe>();
  readonly leaving = createRef<BuyVipModal>();
  private couponDefaultIndex: Tier = Tier.course;
  private header = createRef<VipTierHeader>();
  private banners = createRef<AD>();
  private benefits = createRef<Benefits>();
  private footer = createRef<VipFooter>();
  private couponAlert = createRef<VipCouponAlert>();

  get bluePhone() {
    return this.param.blueSpiritPhone || 0;
  }

  /** Whoever comes back to the open page from elsewhere may wish for the other tier. */
  override _mergeParam(param: Partial<Param> = {}) {
    if (param.showCourseVip || param.showCourseVip1) {
      this.defaultVipIndex = undefined;
      const lastWish = { showCourseVip: false, showCourseVip1: false, newTitle: false };
      this.param = { ...this.param, ...lastWish };
    }
    super._mergeParam(param);
  }

  protected override didMount() {
    renewPurchases(this);
  }

  override loadRemoteData() {
    const params = { blue_phone: this.bluePhone };
    return { req: this.query<MembershipPayInfo>('/pay/v1/pay_info', params), need: true };
  }

  get offer(): Offer {
    const { selectedGoods, dedPrice, defaultVipIndex: tier, data } = this;
    return { selectedGoods, dedPrice, tier, data };
  }

  /** Applies the first coupon that the tier allows; one that is applied stays while the tier does. */
  initData(): void {
    const tier = (this.defaultVipIndex ??= openingTier(this.param, this.data.user?.vip));
    this.selectedGoods = this.data.vips[tier === Tier.course ? 1 : 0];
    this.coupons = usableCoupons(this.data.coupon, this.selectedGoods?.price ?? 0);
    const kept =
      this.couponDefaultIndex === tier &&
      this.coupons.find(({ id }) => id === this.selectedCoupon?.id);
    this.selectedCoupon = kept || (this.coupons[0] ?? null);
    this.dedPrice = this.selectedCoupon?.deduction_price ?? null;
    this.couponDefaultIndex = tier;
    this.trackView();
  }

  /** What all events of this page tell about the offer. */
  offerFacts(goods = this.selectedGoods) {
    return {
      vip_name: goods?.name ?? '',
      vip_original_cost: (goods?.price ?? 0) / 1000,
      vip_coupon_name: this.selectedCoupon?.name ?? '',
      vip_coupon_amount: (this.selectedCoupon?.deduction_price ?? 0) / 1000,
      blue_demon_sale_amount: (this.data.blue?.blue_cash ?? 0) / 1000,
    };
  }

  trackView(changes: Params = {}): void {
    const source_page = this.param.fromPage ?? '';
    Analytics.track('view_vip_page', { ...this.offerFacts(), source_page, ...changes });
  }

  /** A card has come to rest. */
  onTier(tier: Tier): void {
    this.defaultVipIndex = tier;
    this.initData();
    const { header, couponAlert, benefits, banners, footer } = this;
    for (const section of [header, couponAlert, benefits, banners, footer])
      section.current?.refresh();
    if (!LoginState.getVisitorState())
      this.trackView(this.selectedCoupon ? {} : { vip_coupon_amount: '' });
  }

  onSubmit(): void {
    const { defaultVipIndex, bluePhone } = this;
    if (LoginState.getVisitorState()) {
      const showCourseVip = defaultVipIndex === Tier.course;
      const wish = { showCourseVip, showCourseVip1: !showCourseVip };
      this.showLogin({ name: 'VipHome', params: { ...this.props.route?.params, ...wish } });
      return;
    }
    this.naviTo('VipPayHome', {
      defaultVipIndex,
      ...(bluePhone ? { blueSpiritPhone: bluePhone } : {}),
    });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    this.initData();
    return this.renderNormal();
  }

  renderNormal() {
    return (
      <View style={styles.page}>
        <ScrollView
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.header.current?.follow(event)}
        >
          <ImageBackground source={Images.pic_vip_bg1} style={styles.top}>
            <VipCardSwipe ref={this.cards} parent={this} />
          </ImageBackground>
          <AD ref={this.banners} parent={this} />
          <Benefits ref={this.benefits} parent={this} />
          <VipPurchaseNotes parent={this} />
        </ScrollView>
        <VipTierHeader ref={this.header} parent={this} />
        <VipFooter ref={this.footer} parent={this} />
        <VipCouponAlert ref={this.couponAlert} parent={this} />
        <BuyVipModal ref={this.leaving} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 190 }, // the notes end above the coupon
  top: {
    width: Variable.wWdith,
    height: (Variable.wWdith * 208) / 375 + (isIOS && hasNotch() ? 20 : 0),
    justifyContent: 'flex-end',
  },
});
