/*
 * Opens a payment page in the full-screen browser and narrows what that page may ask for: sharing,
 * reporting success, or leaving. Success replaces this screen, so going back does not return to
 * the payment.
 */
import type { ComponentProps } from 'react';

import { renewPurchases } from '@/common/pay/renewPurchases';
import type { PageActions } from '@/common/web/pageMessages';
import type { WebFrame } from '@/common/web/WebFrame';
import { NonNaviBrowser } from '@/common/web/NonNaviBrowser';
import type { WebPageParams } from '@/common/web/WebPage';

type Param = WebPageParams & {
  /** Course packs only. */
  courseBagId?: string | number;
};

/** Where iPhones pay a course pack or the expert month. */
export class IosPay extends NonNaviBrowser<Param> {
  protected override readonly neededParams = ['url'];

  protected override didMount(): void {
    super.didMount();
    renewPurchases();
  }

  protected override actions(): PageActions {
    // Of the inherited actions only `share` is kept. Any other action but `successNavi` falls to
    // `unknown` and leaves the page, including `back`.
    const { share } = super.actions().own;
    const leave = () => {
      if (this.isOnTop()) this.naviBack();
    };
    const showSuccess = () => {
      const { courseBagId } = this.param;
      if (this.isOnTop()) this.replaceScreen('BuyCourseSuccess', { courseBagId });
    };
    return { own: { share: share!, successNavi: showSuccess }, unknown: leave };
  }

  /**
   * Placed after the spread so that it wins over a value in the props.
   */
  protected override renderWeb(props: ComponentProps<typeof WebFrame>) {
    return super.renderWeb({ ...props, plainUserAgent: true });
  }
}
