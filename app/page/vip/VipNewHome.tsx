import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { CouponModal, offerCoupons, type CouponChoice } from '@/common/pay/CouponModal';
import { PAY_TYPES } from '@/common/pay/PayMethod';
import { renewPurchases } from '@/common/pay/renewPurchases';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { LoginState } from '@/core/stores/LoginState';
import type { CouponRecord } from '@/core/types';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';
import { Images } from '@/res/images';

import { NonNaviBrowserHasAlert } from './NonNaviBrowserHasAlert';
import { BuyVipModal } from './popups/BuyVipModal';
import { VipPayModal } from './popups/VipPayModal';
import type { MembershipGoods } from './records';
import { membershipDue, usableCoupons } from './rules';
import { buyCovered, MEMBERSHIP, onPaid } from './seller';
import { VipAbilitySection, VipQuestionSection } from './single/courseSections';
import {
  VipAD,
  VipCampSection,
  VipInstructorSection,
  VipLiveSection,
  VipNewTopImages,
} from './single/pictureSections';
import { BlueAlert, VipNewCouponAlert, VipNewFooter } from './single/PriceParts';
import type { NewVipInfo } from './single/records';
import { goodsOnSale, webPayAddress } from './single/rules';
import { Vip } from './single/Vip';
import { VipExpertSection } from './single/VipExpertSection';
import { VipBuy } from './VipBuy';

type Param = {
  /** Who recommended the membership. */
  blueSpiritPhone?: string;
  /** For the web page that sells on iPhones. */
  isRenew?: string;
};

/** Sells the yearly membership on one long page. Banners and messages lead here. */
export class VipNewHome extends Page<Param, NewVipInfo> {
  static override navigationOptions = Page.NoneNaviHeader();

  readonly cashier = createRef<Cashier>();
  selectedGoods?: MembershipGoods;
  coupons?: CouponRecord[];
  selectedCoupon: CouponChoice | null = null;
  dedPrice = 0;
  readonly payModal = createRef<VipPayModal>();
  /** Drawn by the web page, which asks whoever goes back there to stay. */
  readonly buyVipIos = createRef<BuyVipModal>();
  /** The service sells in its own web page here, from the next tap on. */
  private isIosCustom = false;
  private isSubmit = false;
  private leaving = createRef<BuyVipModal>();
  private couponModal = createRef<CouponModal>();

  get bluePhone() {
    return this.param.blueSpiritPhone || 0;
  }

  protected override didMount() {
    renewPurchases(this);
    this.listen('PaymentBegan', this.closeShop);
  }

  private closeShop = () => {
    this.isSubmit = false;
    this._refresh();
  };

  override loadRemoteData() {
    const req = this.query<NewVipInfo>('/wallet/buynewvip', {
      action: 'info',
      age_group: AgeGroup.getAgeGroupID(),
      blue_phone: this.bluePhone,
    });
    return { req, need: true };
  }

  private initData(): void {
    this.selectedGoods = goodsOnSale(this.data.goods_vip);
    offerCoupons(this, usableCoupons(this.data.coupon, this.selectedGoods?.price ?? 0));
  }

  /** What another recommendation saved is no longer good. */
  onReferrer(phone: string): void {
    this.data = { ...this.data, blue: null };
    this._refresh();
    this.refreshNoLoading({ blueSpiritPhone: phone });
  }

  onSubmit = async (): Promise<void> => {
    if (LoginState.getVisitorState()) return this.showLogin();
    if (this.isIosCustom) return this.sellInPage();
    if (!this.selectedGoods) return this.showMsg('暂无可购买的会员');
    if (membershipDue(this) > 0) return this.payModal.current?.show();
    await buyCovered(this);
  };

  /**
   * The service places the order itself, there. The `Cashier` only sees to it that nothing is sold twice: once no
   * other order is in the way, `order` opens the page. It always fails, on purpose, as nothing is left to pay here.
   */
  private async sellInPage() {
    if (this.isSubmit) return; // it is on its way
    const order = async () => {
      this.isSubmit = true;
      this.refreshNoLoading();
      return { error: true } as const;
    };
    const sale = { goods: this.selectedGoods?.id, terms: 'page', order, onPaid: onPaid(this) };
    await this.cashier.current?.pay(MEMBERSHIP, sale);
  }

  /** The purchase stands, whatever becomes of the report. */
  onPaySuccess(): void {
    void this.query('/wallet/buynewvip', { action: 'success' });
    this.giveWayTo('BuyVipSuccess');
  }

  onShowCouponModal(): void {
    this.couponModal.current?.show();
  }

  /** The redrawn screen brings the coupon into the price. */
  onSelectCoupon(): void {}

  onPayModalClose(): void {}

  private askToStay = () => {
    if (VipBuy.isShow()) this.leaving.current?.show();
    else this.naviBack();
  };

  override renderPage() {
    this.statusBarBlackWhite();
    this.isIosCustom ||= isIOS && !!this.data.wap_pay?.show && !LoginState.getVisitorState();
    return this.isIosCustom && this.isSubmit ? this.renderBrowser() : this.renderNormal();
  }

  renderNormal() {
    this.initData();
    return (
      <View style={styles.page}>
        <PlainTitleBar title="会员权益" onBack={this.askToStay} />
        <ScrollView
          contentContainerStyle={styles.content}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
        >
          <VipNewTopImages />
          <VipAD parent={this} data={this.data} />
          <VipQuestionSection parent={this} />
          <VipAbilitySection parent={this} />
          <VipCampSection parent={this} />
          <VipExpertSection parent={this} />
          <VipLiveSection parent={this} />
          <VipInstructorSection parent={this} />
          <Vip parent={this} />
          <Image source={Images.vip_banner_static} style={styles.banner} />
        </ScrollView>
        <VipNewFooter parent={this} />
        <BlueAlert parent={this} />
        <VipNewCouponAlert parent={this} />
        <CouponModal ref={this.couponModal} parent={this} />
        <VipPayModal
          ref={this.payModal}
          parent={this}
          data={PAY_TYPES}
          onClose={this.onPayModalClose}
        />
        <Cashier ref={this.cashier} parent={this} />
        <BuyVipModal ref={this.leaving} parent={this} />
      </View>
    );
  }

  renderBrowser() {
    const url = webPayAddress(this.data, this.bluePhone, this.param.isRenew);
    return (
      <NonNaviBrowserHasAlert key={url} parent={this} url={url}>
        <BuyVipModal ref={this.buyVipIos} parent={this} />
      </NonNaviBrowserHasAlert>
    );
  }
}

const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  /** Footer and price tabs lie over the end. */
  content: { paddingBottom: 170 },
  banner: { width: WIDTH, height: (WIDTH * 132) / 686, marginTop: 24, alignSelf: 'center' },
});
