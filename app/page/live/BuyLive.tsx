import { balanceOf } from '@/common/pay/balance';
import { amountDue } from '@/common/util/Money';
import { CoinPurchasePage } from '@/page/wallet/CoinPurchasePage';

import type { BuyLiveData } from './records';
import { LiveGoods } from './sections/LiveGoods';

type Params = {
  liveID: number | string;
  /** The purchase is for the page of the lecture that is open, not for the list. */
  isReview?: boolean | string;
};

/** Buys one lecture with growth coins. */
export class BuyLive extends CoinPurchasePage<Params, BuyLiveData> {
  protected override readonly neededParams = ['liveID'];
  protected override readonly path = '/wallet/buylive';

  protected override goodsParams() {
    return { live_id: this.param.liveID };
  }

  protected override goodsOf({ live }: BuyLiveData) {
    return live;
  }

  /** As soon as the coins suffice. */
  override get enableSubmit() {
    const { live, pay_list } = this.data;
    return balanceOf(pay_list) >= amountDue(live?.price, this.dedPrice);
  }

  protected override onBought(isPaid: boolean, { liveID, isReview }: Params) {
    const notice = isPaid ? { isPay: true, liveID } : { liveID };
    const isForPage = isReview && isReview !== 'false';
    const screens = isForPage
      ? (['LiveDetail', 'LiveDetailHome'] as const)
      : (['LiveHome'] as const);
    for (const screen of screens) this.noticePageRefresh(screen, notice);
  }

  protected override renderGoods() {
    return <LiveGoods data={this.data.live} />;
  }
}
