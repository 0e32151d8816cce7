/*
 * Runs the page of a course pack, from loading it to paying for it. The page object is the shared
 * state: the header, tabs, footer and pay window get it as parent, while the chosen tab, the folds
 * and the wanted coupon are kept here. Price and coupon are worked out anew on each read. A
 * purchase goes from onSubmit to one of three ways of paying; what is paid through this page's
 * cashier ends in onPaid, which renews the page and leads to the success screen.
 */
import { createRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { Cashier } from '@/common/pay/Cashier';
import { isDeclined, type Purchase } from '@/common/pay/Checkout';
import type { PlacedOrder } from '@/common/pay/records';
import { covered } from '@/common/pay/requests';
import type { CoursePackPart } from '@/common/util/lessonPlan';
import { Money } from '@/common/util/Money';
import { PortraitOnFocus } from '@/common/widgets/media/PortraitOnFocus';
import { FloatingTabs } from '@/common/widgets/tabs/FloatingTabs';
import { Page } from '@/core/Page';
import type { CouponRecord } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { isIOS } from '@/platform/system';
import { addQuery } from '@/platform/webAddress';

import { CoursePackCouponTag } from './purchase/CoursePackCouponTag';
import { CoursePackFooter } from './purchase/CoursePackFooter';
import { CoursePackPayModal } from './purchase/CoursePackPayModal';
import type { CatalogueEntry, CoursePackDetail } from './records';
import {
  couponFor,
  isUsable,
  keepFolds,
  packDue,
  reportedColumn,
  tabAfterLoad,
  type PackTab,
} from './rules';
import { CoursePackHeader } from './sections/CoursePackHeader';
import { CoursePackTitleBar } from './sections/CoursePackTitleBar';
import { renderNames, Tab } from './sections/Tab';

type Id = number | string;
type Param = {
  courseBagId: Id;
  /** 0 opens what the pack is about, anything else its lessons. */
  tab?: number | string;
  /** Where the pack was opened, as the reports name it. */
  fromPage?: string;
};

/** A course pack: what it is about, its lessons, and how to get it. */
export class CourseBagDetail extends Page<Param, CoursePackDetail> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['courseBagId'];
  /** The tab that is shown. */
  index: PackTab = 1;
  /** The lessons, or parts with lessons that the user may have folded. */
  newData: CatalogueEntry[] = [];
  /** The coupon that the user wants. */
  private chosenCoupon?: CouponRecord;
  /** How far the page scrolls until the names of the tabs reach the title bar. */
  private titleHeight = Infinity;
  private scroll = createRef<ScrollView>();
  private header = createRef<CoursePackHeader>();
  private tabs = createRef<Tab>();
  private floatTabs = createRef<FloatingTabs>();
  private payModal = createRef<CoursePackPayModal>();
  private cashier = createRef<Cashier>();

  /** A link may bring another pack to the open page: nothing of the last one stays. */
  override _mergeParam(param: Partial<Param> = {}) {
    // Asked before super merges, while the params still name the pack that is open.
    const isOther = this.namesOther(param);
    if (isOther) {
      this.index = 1;
      this.newData = [];
      this.chosenCoupon = undefined;
    }
    // The cleared values stand first, so a link with its own tab still wins. Opening pack 9 by id
    // alone drops the former tab and fromPage; for the same pack, false spreads to nothing and
    // both stay.
    super._mergeParam({ ...(isOther && { tab: undefined, fromPage: undefined }), ...param });
  }

  override loadRemoteData() {
    const { courseBagId } = this.param;
    return {
      req: this.query<CoursePackDetail>('/course_pack/detail', { cp_id: courseBagId }),
      need: true,
      callback: () => this.callback(),
    };
  }

  private callback() {
    const { courses } = this.data;
    // The current tab goes in as well, so a renewed page can be kept on the tab the user had
    // chosen.
    this.index = tabAfterLoad(this.param.tab, this.index, this.data);
    if (courses?.length) this.updateData(courses);
  }

  private updateData(courses: CatalogueEntry[]) {
    // Folds are marked on the entries themselves, so the old list has to be handed over before the
    // new one replaces it.
    this.newData = keepFolds(courses, this.data.course_pack, this.newData);
  }

  _showOrHide = (part: CoursePackPart): void => {
    // Changes the entry in place; the redraw is what makes it visible.
    part.hide = !part.hide;
    this._refresh();
  };

  onCheck = (tab: PackTab): void => {
    this.index = tab;
    // Redraws just the two places that show tabs. Redrawing the whole page would also report
    // another view, since renderPage calls trackView.
    this.tabs.current?._refresh();
    this.floatTabs.current?._refresh();
  };

  scrollTo = (y: number): void => this.scroll.current?.scrollTo({ y, animated: true });

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { y } = nativeEvent.contentOffset;
    // Until the height is known it is Infinity, so the floating tabs stay hidden. With a height of
    // 300 they appear from 300 on; y > 0 keeps them away at the very top even if the height is 0.
    this.floatTabs.current?.show(y > 0 && y >= this.titleHeight);
  };

  /** The reports count this drawing too. */
  _setTitleHeight(y: number): void {
    // Without this a repeated height would redraw the page for nothing and count as one more view.
    if (y === this.titleHeight) return;
    this.titleHeight = y;
    this._refresh();
  }

  onShare = (): void => void this.header.current?.share();

  /**
   * Looked up on each read, so the deduction, the id and the amount due follow from the same
   * coupon and the current data.
   */
  private get coupon() {
    return couponFor(this.data, this.chosenCoupon);
  }

  /** What the coupon takes off; 0 without one. */
  get dedPrice(): number {
    return this.coupon?.deduction_price ?? 0;
  }

  /** An empty text without one. */
  get couponId(): Id {
    return this.coupon?.id ?? '';
  }

  /** What is left to pay, in yuan. */
  get due(): string {
    return Money.exact(packDue(this.data, this.dedPrice));
  }

  chooseCoupon = (): void =>
    this.naviTo('MyCouponNew', {
      callback: (coupon: CouponRecord) => {
        // A coupon whose condition isn't met is turned down with a message, and the one chosen
        // before stays.
        if (!isUsable(coupon, this.data)) {
          this.showMsg(`满${Money.plain(coupon.deduction_condition)}元可用`);
          return;
        }
        this.chosenCoupon = coupon;
        this.refresh();
      },
    });

  onSubmit = async (): Promise<void> => {
    const { course_pack, wap_pay } = this.data;
    const { courseBagId } = this.param;
    // Reported before the way of paying is picked, so it counts attempts, not payments.
    Analytics.track('column_submit_order', {
      ...reportedColumn(course_pack),
      column_original_cost: course_pack.price / 1000,
    });
    // due is text, and Number makes "0" and "0.00" alike. This is tested first, so a pack that
    // costs nothing more skips both the web payment and the pay window.
    if (Number(this.due) === 0) await this.buyCovered();
    else if (isIOS && wap_pay?.show) {
      // Without a coupon this ends in an empty coupon_id, as in cp_id=8&coupon_id=.
      const query = `cp_id=${courseBagId}&coupon_id=${this.couponId}`;
      const url = addQuery(wap_pay.pay_url ?? '', query);
      this.naviTo('IosPay', { url, courseBagId });
    } else this.payModal.current?.show();
  };

  /** Coupon and coins cover the price. */
  buyCovered() {
    const { courseBagId: cp_id } = this.param;
    const params = { pay_type: '', cp_id, coupon_id: this.couponId };
    return this.pay(covered('/wallet/buycoursepack', params), '课程支付成功，立即开始学习吧');
  }

  async pay<Order extends PlacedOrder>(
    purchase: Omit<Purchase<Order>, 'onPaid'>,
    thanks?: string,
  ): Promise<void> {
    // Taken before the wait, because a link may bring another pack to this page while the payment
    // runs; the success screen must get the pack that was paid for.
    const { courseBagId } = this.param;
    const end = await this.cashier.current!.pay(`pack ${courseBagId}`, {
      ...purchase,
      onPaid: (isHere) => this.onPaid(isHere, courseBagId, thanks),
    });
    // A declined purchase drops the wanted coupon, so the next attempt doesn't insist on it.
    if (isDeclined(end)) this.chosenCoupon = undefined;
    // The page may know already what is still on its way.
    if (end.pending && !this.hasLeft) this.renew();
  }

  private onPaid(isHere: boolean, courseBagId: Id, thanks?: string): boolean {
    // Set before renewing, because the callback after loading passes the index on to tabAfterLoad.
    this.index = 1;
    if (!this.hasLeft) this.renew();
    // If not here, the page is renewed at most, with no message and no new screen; the result
    // tells the cashier whether this page led the user on.
    if (!isHere) return false;
    this.showMsg(thanks);
    this.onNaviSuccess(courseBagId);
    return true;
  }

  onNaviSuccess(courseBagId = this.param.courseBagId): void {
    this.naviTo('BuyCourseSuccess', { courseBagId });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    this.trackView();
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        <CoursePackTitleBar parent={this} />
        <View style={styles.body}>
          <ScrollView
            ref={this.scroll}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={this.onScroll}
          >
            <CoursePackHeader ref={this.header} parent={this} />
            <Tab ref={this.tabs} parent={this} />
          </ScrollView>
          <FloatingTabs ref={this.floatTabs} renderTabs={() => renderNames(this)} />
          <CoursePackCouponTag parent={this} />
          <CoursePackFooter parent={this} onSubmit={this.onSubmit} />
        </View>
        <CoursePackPayModal ref={this.payModal} parent={this} />
        <Cashier ref={this.cashier} parent={this} />
      </View>
    );
  }

  /**
   * Needs the loaded pack, since it reads the price, and runs on every drawing of the page. The
   * price is kept in thousandths, so 199000 is reported as 199.
   */
  private trackView() {
    const { course_pack } = this.data;
    Analytics.track('view_column_page', {
      ...reportedColumn(course_pack),
      column_original_cost: course_pack.price / 1000,
      column_source_page: this.param.fromPage ?? '',
    });
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  body: { flex: 1 },
});
