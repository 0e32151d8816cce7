/*
 * Shows question courses under a bar of categories, with an order drop-down and a button to the
 * search above the list. Category and order both live in `dropDownParams`; this class sets the
 * category to start with and draws the controls, which report back through `onSelectCType` and
 * `onSelectSort`. The choices on offer come from `this.data`, so without them the bar is left out.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { ChoiceBar } from '@/common/widgets/tabs/ChoiceBar';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { DEFAULT_ORDER, ordersOf } from './listRules';
import { TargetCourses, TargetList } from './lists/TargetCourses';
import { OrderDropDown } from './sections/OrderDropDown';

type Params = {
  /** The category to start with. */
  id?: number | string;
};

/** The courses for common questions, with the categories side by side and a way to the search. */
export class HomeQuestion extends TargetCourses<Params> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  protected override firstChoice() {
    // The id may arrive as text: "12" becomes 12, which the strict comparison in `renderCate`
    // needs to find its category. A missing or unreadable id gives NaN, which `|| 0` turns into 0,
    // meaning that none is chosen. `ccateID` stands after the spread so that it wins over the
    // inherited one.
    return { ...super.firstChoice(), ccateID: Number(this.param.id) || 0 };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar parent={this} title="常见问题" />
        {this.renderCate()}
        {this.renderHeader()}
        <TargetList parent={this} isHideToast />
      </View>
    );
  }

  /** Whoever has chosen none sees the first category marked. */
  private renderCate() {
    const categories = this.data?.ccate ?? [];
    if (!categories.length) return null;
    const { ccateID } = this.dropDownParams;
    // The index is -1 if no category has the chosen id. With `ccateID` 0 the `Math.max` below
    // lifts that to 0 and marks the first category; with an id such as 7 that is not in the list,
    // -1 is passed on, so no other category is marked in its place.
    const chosen = categories.findIndex(({ id }) => id === ccateID);
    return (
      <View style={styles.categories}>
        <ChoiceBar
          choices={categories}
          active={ccateID ? chosen : Math.max(chosen, 0)}
          lineWidth={60}
          onChoose={(index) => this.onSelectCType(categories[index]!)}
        />
      </View>
    );
  }

  private renderHeader() {
    // Without orders the drop-down gets no name. With orders it shows the chosen name, or
    // `DEFAULT_ORDER` while `sort` is still empty.
    const orders = ordersOf(this.data?.sort);
    const { sort, sortID } = this.dropDownParams;
    return (
      <View style={styles.row}>
        <OrderDropDown
          data={orders}
          name={orders.length ? sort || DEFAULT_ORDER : undefined}
          chosenID={sortID}
          onSelect={this.onSelectSort}
        />
        <TouchableOpacity
          style={styles.search}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => this.naviTo('Search')}
        >
          <IconFont name="Search" size={Variable.font14} color={Variable.basalt_grey} />
          <Text style={styles.searchText}>搜索您的问题</Text>
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  categories: { borderBottomWidth: 10, borderBottomColor: Variable.background_new },
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 6 },
  search: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginRight: 16,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Variable.background_normal,
  },
  searchText: { fontSize: Variable.font13, color: Variable.basalt_grey },
});
