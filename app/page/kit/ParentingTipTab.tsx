/*
 * Shows the list of kits with a switch for their order and a button back to the top. A new order
 * goes from the list to `choose` of the base class, which redraws at once and then asks for rows.
 * The current choice returns to the list as `orderType`, so when a request fails and the base
 * class takes the choice back, the switch can follow.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { ChosenKits } from './ChosenKits';
import { OrderType } from './rules';
import { ParentingTipList } from './sections/ParentingTipList';

/** All parenting kits, the most read or the newest first. */
export class ParentingTipTab extends ChosenKits<OrderType, { fromPage?: string }> {
  /**
   * Also the order of the very first request, as no rows have been shown yet.
   */
  choice: OrderType = OrderType.HOT;
  /** The list has a short banner under the tabs. */
  protected readonly form: 'knowledge' | undefined = 'knowledge';
  private list = createRef<ParentingTipList>();

  protected override didMount() {
    const { fromPage = '' } = this.param;
    Analytics.track('view_parenting_kits_page', { parenting_kits_page: fromPage });
  }

  /**
   * The base class spreads this into each request beside `page` and `per`, so further pages carry
   * the order of the rows on screen.
   */
  protected paramsOf(order: OrderType) {
    return { topic_id: '', age: '', order };
  }

  private onChangeType = (order: OrderType) => this.choose(order);

  override renderPage() {
    return (
      <View style={styles.page}>
        <ParentingTipList
          ref={this.list}
          parent={this}
          orderType={this.choice}
          form={this.form}
          onChangeType={this.onChangeType}
        />
        {!!this.dataList?.length && (
          <TouchableOpacity
            style={styles.up}
            activeOpacity={0.8}
            accessibilityRole="button"
            accessibilityLabel="回到顶部"
            onPress={() => this.list.current?.scrollToTop()}
          >
            <Text style={styles.arrow}>↑</Text>
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  up: {
    position: 'absolute',
    right: 12,
    bottom: 60,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.pinkish_grey,
    backgroundColor: Variable.white,
  },
  arrow: { fontSize: Variable.font20, color: Variable.dark_grey },
});
