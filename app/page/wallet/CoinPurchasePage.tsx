import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { CouponModal, offerCoupons, type CouponChoice } from '@/common/pay/CouponModal';
import { covered } from '@/common/pay/requests';
import { Page } from '@/core/Page';
import type { CouponRecord } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { CoinOffer } from './records';
import { CoinPayFooter, PayList, VipList } from './sections/CoinPurchase';

/** Buys one thing with growth coins. Subclasses say which. */
export abstract class CoinPurchasePage<Param extends object, Data extends CoinOffer> extends Page<
  Param,
  Data
> {
  static override navigationOptions = Page.SubNaviHeader('确认支付');

  selectedGoods?: { price?: number };
  selectedCoupon: CouponChoice | null = null;
  coupons?: CouponRecord[] | null;
  dedPrice = 0;
  private payList = createRef<PayList>();
  private footer = createRef<CoinPayFooter>();
  private couponModal = createRef<CouponModal>();
  private cashier = createRef<Cashier>();

  /** Where the service sells it, and the parameters that name it there. */
  protected abstract readonly path: string;
  protected abstract goodsParams(): object;
  protected abstract goodsOf(offer: Data): { price?: number };
  protected abstract renderGoods(): ReactNode;
  /** Screens that show what the user has are told; `isPaid` is false where the answer never came. */
  protected abstract onBought(isPaid: boolean, bought: Param): void;

  protected override didMount() {
    this.noticePageRefresh('PersonalHome');
  }

  override loadRemoteData() {
    const params = { action: 'info', ...this.goodsParams() };
    return { req: this.query<Data>(this.path, params), need: true };
  }

  private initData() {
    this.selectedGoods = this.goodsOf(this.data);
    offerCoupons(this, this.data.coupon ?? []);
  }

  /** Whether the button takes a press. */
  get enableSubmit(): boolean {
    return true;
  }

  onShowCouponModal = () => this.couponModal.current?.show();

  onSelectCoupon(): void {
    this.payList.current?._refresh();
    this.footer.current?._refresh();
  }

  onSubmit = async () => {
    const { param } = this; // a link may turn this screen to something else before the answer
    const goods = this.goodsParams();
    const params = { action: 'buy', ...goods, coupon_id: this.selectedCoupon?.id ?? '' };
    const { pending } = await this.cashier.current!.pay(Object.entries(goods).join(), {
      ...covered(this.path, params),
      onPaid: (isHere) => this.onPaid(isHere, param),
    });
    // An answer that never came may have been a yes: the screens show what is true.
    if (pending) this.onBought(false, param);
  };

  /** The user may have gone on to the memberships: then this screen closes under them. */
  private onPaid(isHere: boolean, bought: Param): boolean {
    if (isHere) this.showMsg('支付成功');
    this.onBought(true, bought);
    if (!this.namesOther(bought)) this.closeScreen();
    return isHere;
  }

  override renderPage() {
    this.initData();
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          {this.renderGoods()}
          <PayList ref={this.payList} parent={this} />
          <VipList parent={this} />
        </ScrollView>
        <CoinPayFooter ref={this.footer} parent={this} />
        <CouponModal ref={this.couponModal} parent={this} />
        <Cashier ref={this.cashier} parent={this} isBare />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 40 },
});
