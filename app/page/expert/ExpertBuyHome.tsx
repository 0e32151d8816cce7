/*
 * Shows the offer of a month with the experts and takes the order for it. The price and balance
 * come in with the screen's parameters, and the amount due from them decides both the figure in
 * the footer and the way of paying. onSubmit picks one of three ways: a covered order, the iOS
 * payment page or the payment pop-up. The covered order goes through pay, which adds what happens
 * after payment and hands the purchase to the Cashier mounted at the end of the page.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import type { Purchase } from '@/common/pay/Checkout';
import type { PlacedOrder } from '@/common/pay/records';
import { covered } from '@/common/pay/requests';
import { amountDue, Money } from '@/common/util/Money';
import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';
import { Images } from '@/res/images';

import { ExpertPayModal } from './buy/ExpertPayModal';
import type { ExpertMonth } from './records';

/** What its payment is remembered by. */
const MONTH = 'expert month';

/** Sells a month in which the experts can be asked. */
export class ExpertBuyHome extends Page<{ expertData?: ExpertMonth }> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private bar = createRef<PullTitleBar>();
  private payModal = createRef<ExpertPayModal>();
  private cashier = createRef<Cashier>();

  /** Without a known price nothing is sold: a link's text would make it free. */
  protected override lacksParams() {
    const { expertData } = this.param;
    // A null passes the typeof test, but its price is then undefined and fails the second one.
    // Number.isFinite doesn't convert, so the text '99' is turned away as well as NaN.
    return typeof expertData !== 'object' || !Number.isFinite(expertData?.price);
  }

  /**
   * The `!` here and in onSubmit leans on lacksParams, which reports a missing expertData or
   * price.
   */
  get due() {
    const { price, balance } = this.param.expertData!;
    return amountDue(price, balance);
  }

  /** Less than a cent is nothing. */
  private get isFree() {
    return Number(Money.exact(this.due)) === 0;
  }

  /**
   * The free case must come first: with nothing left to pay, the other two ways would still ask
   * for a payment. On iOS the web payment is taken only if wap_pay says to show it; otherwise iOS
   * gets the pop-up like the rest.
   */
  onSubmit = async (): Promise<void> => {
    const { wap_pay } = this.param.expertData!;
    if (this.isFree)
      await this.pay(covered('/wallet/buy_expert_month', { pay_type: '' }), '支付成功');
    else if (isIOS && wap_pay?.show) this.naviTo('IosPay', { url: wap_pay.pay_url ?? '' });
    else this.payModal.current?.show();
  };

  /**
   * Callers leave out onPaid, because this method supplies it. Without thanks, showMsg is called
   * with undefined.
   */
  async pay<Order extends PlacedOrder>(
    purchase: Omit<Purchase<Order>, 'onPaid'>,
    thanks?: string,
  ): Promise<void> {
    // ExpertHome is told to refresh before isHere is looked at, so that it learns of the purchase
    // even when this screen is no longer the one to react. Only when isHere is true do the message
    // and the change of screen follow, and true is returned.
    const onPaid = (isHere: boolean) => {
      this.noticePageRefresh('ExpertHome');
      if (!isHere) return false;
      this.showMsg(thanks);
      this.replaceScreen('BuyCourseSuccess');
      return true;
    };
    // onPaid stands after the spread, so it wins over one that a purchase might carry. Before the
    // Cashier is mounted its ref is null, and the call ends without a payment.
    await this.cashier.current?.pay(MONTH, { ...purchase, onPaid });
  }

  override renderPage() {
    return (
      <View style={styles.page}>
        <ScrollView scrollEventThrottle={16} onScroll={(event) => this.bar.current?.follow(event)}>
          <Image source={Images.pic_expert_month} style={styles.banner} />
          <Image source={Images.pic_expert_monthdetail} style={styles.detail} />
          <View style={styles.end} />
        </ScrollView>
        <PullTitleBar ref={this.bar} parent={this} title="专家支招" />
        <View style={[styles.footer, this.isIPhoneX() && styles.notch]}>
          <Text style={styles.label}>
            价格:<Text style={styles.amount}>{this.isFree ? 0 : Money.tidy(this.due)}</Text>元
          </Text>
          <Button text="立即购买" style={styles.button} onPress={this.onSubmit} />
        </View>
        <ExpertPayModal ref={this.payModal} parent={this} />
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }
}

const WIDTH = Variable.wWdith;

/**
 * The picture heights follow from the width: at 375 the banner is 220 and the detail 1324 high.
 * The footer lies over the scrolled content, so `end` adds 76 of empty room to let the last of the
 * picture be scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  banner: { width: WIDTH, height: (WIDTH * 220) / 375 },
  detail: { width: WIDTH, height: (WIDTH * 2648) / 750 },
  end: { height: 76 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.08)',
  },
  notch: { paddingBottom: 30 },
  label: { fontSize: Variable.font14, color: Variable.dark_grey },
  amount: { fontSize: Variable.font24, fontWeight: '600', color: '#f77969' },
  button: { width: 150 },
});
