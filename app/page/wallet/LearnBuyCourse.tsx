/*
 * Supplies what `CoinPurchasePage` leaves open, to sell a course: the id from the parameters goes
 * into both the query and the order, and the reply's `course` gives the price and the picture.
 */
import { CoinPurchasePage } from './CoinPurchasePage';
import type { CoinPurchaseInfo } from './records';
import { CoinGoods } from './sections/CoinPurchase';

type Params = { courseID?: number | string };

/** Buys one course with growth coins. */
export class LearnBuyCourse extends CoinPurchasePage<Params, CoinPurchaseInfo> {
  protected override readonly neededParams = ['courseID'];
  protected override readonly path = '/wallet/buycourse';

  protected override goodsParams() {
    return { course_id: this.param.courseID };
  }

  protected override goodsOf({ course }: CoinPurchaseInfo) {
    return course;
  }

  /**
   * `courseID` comes from the parameters held since the press, and `isPay` is left out when no
   * answer came, because the payment is then uncertain.
   */
  protected override onBought(isPaid: boolean, { courseID }: Params) {
    this.noticePageRefresh('LearnDetail', isPaid ? { isPay: true, courseID } : { courseID });
    this.noticePageRefresh('Search', { reload: true });
  }

  protected override renderGoods() {
    return <CoinGoods parent={this} data={this.data.course} />;
  }
}
