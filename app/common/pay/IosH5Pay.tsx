/*
 * Shows the web page in which an order is paid, and turns what it posts into a result for `onEnd`.
 * Messages pass through `handleMessage` and the table of actions to `end`, which reports and then
 * closes the screen. Unmounting reports too, so `onEnd` can be called twice and its owner must let
 * the first call count.
 */
import { StyleSheet, View } from 'react-native';

import { obey, type PageActions } from '@/common/web/pageMessages';
import { WebFrame } from '@/common/web/WebFrame';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import type { WebMessage } from '@/platform/WebView';

import { followTrip } from './appTrip';
import type { PayChannelResult, PayType } from './records';

type Param = { url: string; payType: PayType; onEnd?: (result: PayChannelResult) => void };

/**
 * This is the page's word only: `Checkout` notes the visit as paid, and still asks the service.
 */
const taken: PayChannelResult = { error: false, msg: '支付成功' };
/** The page itself has told the user. */
const refused: PayChannelResult = { error: true };
/**
 * With `isClosed` set, `Checkout` tells the user nothing, though it goes on asking the service
 * behind the scenes.
 */
const closed = { error: true, isClosed: true } as const;

/** Where iPhones pay a membership, a consultation or a special course. */
export class IosH5Pay extends Page<Param> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['url', 'onEnd'];

  /**
   * Begins with the page itself, so that leaving the app at any time before the unmounting is
   * noticed.
   */
  private trip = followTrip();

  protected override didMount() {
    // Gives no result of its own; the report comes from `willUnmount`.
    this.listen('PaymentBegan', () => this.closeScreen());
  }

  private end(result: PayChannelResult) {
    // The result has to go out before the screen closes, or the report of a closed page would come
    // first and win.
    this.param.onEnd?.(result);
    this.closeScreen();
  }

  /**
   * These two fields must stay above `actions`, which reads their values while the instance is
   * being built.
   */
  private onPaid = () => this.end(taken);
  private onRefused = () => this.end(refused);

  private actions: PageActions = {
    own: {
      // Only closes: whether anything may have been paid is left to `willUnmount` to judge.
      back: () => this.closeScreen(),
      zxk: this.onPaid,
      vipRecharge_zxk: this.onPaid,
      repay_zxk: this.onRefused,
      zixun: this.onPaid,
      repay: this.onRefused,
      vipRecharge: this.onPaid,
      vipError: this.onRefused,
    },
  };

  handleMessage = (message: WebMessage): void => obey(message, this.actions);

  /** WeChat takes money in its own app only; who hasn't left this one has paid nothing. */
  protected override willUnmount() {
    // For Alipay it doesn't matter whether the app was left: a silent closing is reported as
    // "unanswered", so the order is asked about again.
    const isUnpaid = this.param.payType === 'weixin' && !this.trip.hasLeft;
    // Means nothing after another end.
    this.param.onEnd?.(isUnpaid ? closed : { ...closed, pending: 'unanswered' });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { url, payType } = this.param;
    // Either the title bar or the frame's `wayBack` is there, so each kind of page has one way
    // out.
    const hasBar = payType !== 'weixin';
    return (
      <View style={styles.page}>
        {hasBar && <H5PayTitleBar parent={this} />}
        <WebFrame
          url={url}
          onMessage={this.handleMessage}
          wayBack={!hasBar && this.renderWayBack()}
        />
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  bar: { height: TAB_HEADER_HEIGHT, justifyContent: 'flex-end' },
});
