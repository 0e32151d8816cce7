/*
 * Shows the coin balance and sells more coins. `RechargeGoods` writes the tapped offer into
 * `selectedGoods`, the footer's button calls `onPaySubmit`, and that opens the sheet of payment
 * methods, whose list pays through this page's `cashier`. Where the service asks for it on iOS, a
 * web page takes the place of all this.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { Browser } from '@/common/web/Browser';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';

import type { RechargeInfo, RechargeOffer } from './records';
import { RechargePayModal } from './sections/RechargePayModal';
import { RechargeDesc, RechargeFooter, RechargeGoods, WalletHeader } from './sections/Wallet';

/** The balance, or what it leaves to pay. */
const SHOWS_BALANCE = [
  'VipHome',
  'VipNewHome',
  'VipPayHome',
  'CourseBagDetail',
  'LearnBuyCourse',
  'BuyLive',
  'PersonalHome',
] as const;

/** The growth coins of the user, and how to get more. */
export class PersonalAccount extends Page<Params, RechargeInfo> {
  static override navigationOptions = Page.SubNaviHeader('我的账户');

  /** The tapped tile; it stays chosen when the balance is loaded again. */
  selectedGoods: RechargeOffer | null = null;
  /**
   * Readable from outside because the payment list calls it after its own sheet has been told to
   * hide.
   */
  readonly cashier = createRef<Cashier>();
  private payModal = createRef<RechargePayModal>();

  protected override didMount() {
    // Sent on mounting, not after a payment, so the notices don't depend on `onPaySuccess`.
    for (const screen of SHOWS_BALANCE) this.noticePageRefresh(screen);
  }

  override loadRemoteData() {
    const req = this.query<RechargeInfo>('/wallet/recharge', { action: 'info' });
    return { req, need: true };
  }

  onPaySubmit = () => {
    // The sheet opens only with an amount chosen; otherwise a message asks for one.
    if (this.selectedGoods) this.payModal.current?.show();
    else this.showMsg('请选择充值金额');
  };

  onPaySuccess(): void {
    this.showMsg('充值成功');
  }

  override renderPage() {
    const { wap_pay, pay_method } = this.data;
    // This comes first, so neither the cashier nor the sheet is mounted beside the web page.
    if (isIOS && wap_pay?.show) return this.renderBrowser(wap_pay.pay_url);
    return (
      <View style={styles.page}>
        <ScrollView>
          <WalletHeader parent={this} />
          <RechargeGoods parent={this} />
          <RechargeDesc />
        </ScrollView>
        <RechargeFooter parent={this} />
        <Cashier ref={this.cashier} parent={this} />
        <RechargePayModal ref={this.payModal} parent={this} data={pay_method} />
      </View>
    );
  }

  renderBrowser(url = '') {
    return <Browser parent={this} hideBar {...{ url }} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
