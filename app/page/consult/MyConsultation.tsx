/*
 * Lists the booked consultations and lets an order be paid or cancelled from there. The list gets
 * this page as its parent; onPay and onCancel add the tracking and leave the work to payAgain and
 * cancel, inherited from ConsultPay. A refreshV1Order event renews the list through its ref.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { Analytics } from '@/platform/analytics';

import { confirmChange } from './orders/confirmChange';
import { ConsultOrderList } from './orders/ConsultOrderList';
import { ConsultPay } from './orders/ConsultPay';
import type { ConsultOrder } from './records';

/** The consultations that the parent has booked. */
export class MyConsultation extends ConsultPay<{ fromPage?: string }> {
  static override navigationOptions = Page.SubNaviHeader('我的咨询');

  private orders = createRef<ConsultOrderList>();

  protected override didMount() {
    // With `||` an empty string falls back to the default text, too, not just a missing one.
    const entry = this.param.fromPage || '用户支付成功或支付失败后跳转';
    Analytics.track('browse_advisory_order_list_page', { advisory_order_list_page_entry: entry });
    this.listen('refreshV1Order', () => this.orders.current?.renew());
  }

  onPay = (order: ConsultOrder): Promise<void> => {
    Analytics.track('chick_advisory_order_list_page_pay_button');
    return this.payAgain(order);
  };

  onCancel = ({ id }: ConsultOrder): void =>
    confirmChange('取消', () => {
      // Both steps sit in the callback, so nothing is tracked or cancelled until confirmChange
      // calls it.
      Analytics.track('chick_advisory_order_list_page_cancel_button');
      void this.cancel(id);
    });

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ConsultOrderList ref={this.orders} parent={this} />
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colour.page } });
