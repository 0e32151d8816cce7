/*
 * Thanks the buyer of a membership and then shows the next step, which depends on the load: a
 * spinner, a retry button, the address form or the teacher's code. All of these go through
 * renderPurchase, so the success card stays on top in every case. The address is collected in
 * `gift`, checked, and posted with the order id of the loaded info; once saved, `showAddress`
 * switches the card's text and replaces the form.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { SuccessCard } from '@/common/pay/SuccessCard';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { isRefused } from '@/core/replies';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { GiftAddressForm } from '@/page/order/form/GiftAddressForm';
import { missingInAddress } from '@/page/order/giftRules';
import type { GiftAddress } from '@/page/order/records';
import { dismissKeyboard } from '@/platform/keyboard';

import type { CustomerServiceInfo } from './records';
import { TeacherCode } from './sections/TeacherCode';

/** Follows the purchase of a membership: where the gift pack goes, and whom to add in WeChat. */
export class BuyVipSuccess extends Page<Params, CustomerServiceInfo | undefined> {
  static override navigationOptions = Page.SubNaviHeader('成功购买');

  /**
   * Changed in place by the form, and kept outside the loaded data, so a reload does not lose what
   * was typed.
   */
  private gift: GiftAddress = { name: '', phone: '', location: -1, code: '', address: '' };
  /** The address was saved, and the thanks for it are shown. */
  private showAddress = false;

  override loadRemoteData() {
    return {
      req: this.query<CustomerServiceInfo>('/pay/v1/customer_service_info'),
      need: true,
    };
  }

  /**
   * True while an entered address is still unsaved. `location` is left out because it starts at
   * -1, which is truthy and would make an untouched form count as begun.
   */
  override get hasBegun() {
    const { name, phone, code, address } = this.gift;
    return !this.showAddress && Boolean(name || phone || code || address);
  }

  /**
   * Typed text is only stored; a change that brings a nonzero location also redraws the page.
   */
  private change = (change: Partial<GiftAddress>) => {
    Object.assign(this.gift, change);
    if (change.location) this._refresh();
  };

  private saveAddress = async () => {
    dismissKeyboard();
    // A non-empty result is the message for the user, and nothing is sent.
    const missing = missingInAddress(this.gift);
    if (missing) {
      this.showMsg(missing);
      return;
    }
    const reply = await this.submit('/promote/v1/purchased_post', {
      action: 1,
      order_id: this.data?.order_id,
      ...this.gift,
    });
    // The page may have been left during the request; a late reply then shows no message and
    // changes nothing.
    if (this.hasLeft) return;
    if (isRefused(reply)) this.showMsg('保存失败，请重新提交');
    // Only error 0 counts as saved. A reply without a result also stops here, and the form keeps
    // its entries.
    if (reply.result?.error !== 0) return;
    // Must be set before the redraw, which reads it for the card's text and to take the form away.
    this.showAddress = true;
    this._refresh();
    this.renew();
  };

  /** The purchase stands, whatever becomes of the load. */
  override renderLoading() {
    return this.renderPurchase(
      <ActivityIndicator style={styles.wait} color={Variable.light_oragge} />,
    );
  }

  override renderErr() {
    return this.renderPurchase(
      <View style={styles.wait}>
        <Text style={styles.hint}>会员信息加载失败</Text>
        <Button text="重新加载" outlined style={styles.retry} onPress={() => this.refresh()} />
      </View>,
    );
  }

  override renderPage() {
    // After saving, the form stays away even if `post_status` is still set in the loaded info.
    return this.renderPurchase(
      this.data?.post_status && !this.showAddress ? (
        <GiftAddressForm gift={this.gift} onChange={this.change} onSubmit={this.saveAddress} />
      ) : (
        <TeacherCode info={this.data!} />
      ),
    );
  }

  /**
   * Taps on buttons work while the keyboard is open, because "handled" lets them through instead
   * of only closing it.
   */
  private renderPurchase(next: ReactNode) {
    this.statusBarBlackWhite();
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <SuccessCard text={this.showAddress ? '提交地址成功' : '恭喜您购买成功'}>
          {this.showAddress && (
            <Text style={styles.hint}>{'活动结束前您可在\n我的-我的订单-订单详情中修改地址'}</Text>
          )}
        </SuccessCard>
        {next}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  content: { padding: 12, paddingBottom: 40 },
  hint: {
    marginTop: 8,
    textAlign: 'center',
    fontSize: Variable.font14,
    lineHeight: 22,
    color: Variable.basalt_grey,
  },
  wait: { alignItems: 'center', marginTop: 32 },
  retry: { marginTop: 16 },
});
