/*
 * Runs a payment in a web page and decides what follows. Messages of the page go through `obey` to
 * `actions`; those that report a payment lead to `confirm`, which asks the service and then calls
 * either the success or the failure step. Each kind of purchase brings its own question and its
 * own two steps. Every step checks that the page is still on top before it navigates, because the
 * answer may come after the user has left.
 */
import { StyleSheet, View } from 'react-native';

import { OrderPay } from '@/common/pay/OrderPay';
import type { Paid, PayFailure, PayType } from '@/common/pay/records';
import { obey, type PageActions } from '@/common/web/pageMessages';
import { WebFrame } from '@/common/web/WebFrame';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { emit } from '@/platform/events';
import type { WebMessage } from '@/platform/WebView';

type Param = {
  url: string;
  order_id: string | number;
  payType: PayType;
  /** The special course that is paid. */
  data?: { goods_type?: string | number };
  /** The page has reported a payment, whatever the service says of it afterwards. */
  onTaken?: () => void;
};

/** Where iPhones pay a membership, a consultation or a special course. The service tells how it ended. */
export class IosH5Pay extends OrderPay<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['url', 'order_id'];
  /**
   * Set while the service is being asked; shared by all three kinds of purchase.
   */
  private isAsking = false;

  private leave = () => {
    if (this.isOnTop()) this.naviBack();
  };

  private showConsultations = () => {
    if (this.isOnTop()) this.naviAndResetTo1('MyConsultation');
  };

  /**
   * The event is sent before the check, so the course screens hear of the payment even when this
   * page is no longer on top.
   */
  private confirmSpecialCourse = () => {
    const { order_id, data } = this.param;
    return this.confirm(
      () => this.sync_zxk(order_id, data?.goods_type ?? ''),
      ({ help: orderParams }) => {
        emit('RefreshSpecialCourse');
        if (this.isOnTop()) this.naviAndResetTo1('BuyZXKSuccess', { orderParams });
      },
      this.leave,
    );
  };

  /**
   * A failure leads to the list of consultations rather than back, unlike the other two purchases.
   */
  private confirmConsultation = () => {
    const { order_id } = this.param;
    return this.confirm(
      () => this.sync(order_id),
      () => {
        if (this.isOnTop()) this.naviAndResetTo2('PayResult', { order_id, btnText: '支付成功' });
      },
      this.showConsultations,
    );
  };

  private confirmMembership = () =>
    this.confirm(
      () => this.syncIos(this.param.order_id),
      () => {
        // Comes before the reset and regardless of whether the page is on top, so that the
        // membership is renewed elsewhere in either case.
        emit('LoginRefreshData', Math.random());
        if (this.isOnTop()) this.naviAndResetTo3('BuyVipSuccess');
      },
      this.leave,
    );

  /**
   * Has to stand below the handlers: class fields are set in order, and one declared further down
   * would still be undefined here. `vipError`, `repay` and `repay_zxk` navigate without asking the
   * service.
   */
  private actions: PageActions = {
    own: {
      back: this.leave,
      zxk: this.confirmSpecialCourse,
      vipRecharge_zxk: this.confirmSpecialCourse,
      repay_zxk: this.leave,
      zixun: this.confirmConsultation,
      repay: this.showConsultations,
      vipRecharge: this.confirmMembership,
      vipError: this.leave,
    },
  };

  handleMessage = (message: WebMessage): void => obey(message, this.actions);

  /** The page says that it was paid: what counts is the service's word, and one question is enough. */
  private async confirm(
    ask: () => Promise<Paid | PayFailure>,
    onPaid: (status: Paid) => void,
    onFailure: () => void,
  ) {
    // Reports that come while a question is open are dropped. After the answer the flag is
    // cleared, so a page that reports again after a failure is asked about again.
    if (this.isAsking) return;
    this.isAsking = true;
    // Called before the question, so the opener learns of the report even if the service then
    // denies the payment.
    this.param.onTaken?.();
    const status = await ask();
    this.isAsking = false;
    // Success ends here; anything else first shows the service's message and then takes the
    // failure step.
    if (!status.error) return onPaid(status);
    this.showMsg(status.msg);
    onFailure();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { url, payType } = this.param;
    return (
      <View style={styles.page}>
        {payType !== 'weixin' && <H5PayTitleBar parent={this} />}
        <WebFrame url={url} onMessage={this.handleMessage} />
      </View>
    );
  }
}

/** Alipay's pages have no way back of their own. */
class H5PayTitleBar extends Area {
  override renderArea() {
    return (
      <View style={styles.bar}>
        <BackButton parent={this} size={Variable.font26} color={Variable.black_two} />
      </View>
    );
  }
}

/**
 * The bar is as high as a usual header, with the back button at its lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  bar: { height: TAB_HEADER_HEIGHT, justifyContent: 'flex-end' },
});
