/*
 * Gathers three kinds of orders under one title bar, each as a tab with a page of its own. The
 * screen loads nothing itself; it hands itself to the tabs as their parent and passes a renewal on
 * to the first of them.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { TabBar } from '@/common/widgets/tabs/TabBar';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { MyConsultation } from '@/page/consult/MyConsultation';

import { MallOrder } from './sections/MallOrder';
import { MyOrder } from './sections/MyOrder';

/**
 * Keep these in the order of the tabs below: the names are given to the bar apart from the pages.
 */
const NAMES = ['会员及课程订单', '咨询订单', '商城订单'];

/** All orders of the user: memberships and courses, consultations, and the web shop. */
export class PersonalPurchasedCourse extends Page {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  /**
   * Empty while that tab is not mounted; renew() then does nothing.
   */
  private orders = createRef<MyOrder>();

  /** A payment is through. */
  override renew() {
    this.orders.current?.renew();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar parent={this} title="我的订单" />
        <SwipeTabs
          tabs={[
            { name: 'course', page: <MyOrder ref={this.orders} parent={this} /> },
            { name: 'consultation', page: <MyConsultation parent={this} /> },
            { name: 'mall', page: <MallOrder parent={this} /> },
          ]}
          renderTabBar={(bar) => <TabBar names={NAMES} {...bar} />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
