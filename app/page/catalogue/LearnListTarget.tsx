/*
 * Shows question courses with category and order both in drop-downs. The choice lives in
 * `dropDownParams`, and the list appears only while `shownChoice` is that same object; otherwise
 * the loading view stands beneath the drop-downs, which stay in place.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { TargetCourses, TargetList } from './lists/TargetCourses';
import { OrderDropDown } from './sections/OrderDropDown';

/** The courses for common questions, with all choices in drop-downs. */
export class LearnListTarget extends TargetCourses {
  static override navigationOptions = Page.SubNaviHeader('常见问题');

  /**
   * The choices are compared by reference, not by content. A new choice therefore has to be a new
   * object: changed in place, it would still equal `shownChoice` and the old rows would stay under
   * the new names.
   */
  override renderPage() {
    return (
      <View style={styles.page}>
        {this.renderHeader()}
        {this.dropDownParams === this.shownChoice ? (
          <TargetList parent={this} isHideToast />
        ) : (
          this.renderLoading()
        )}
      </View>
    );
  }

  private renderHeader() {
    // The empty arrays stand in when there is no data, and an empty array leaves out its
    // drop-down. The length checks below also make `[0]!` hold, which supplies the name while none
    // is chosen.
    const { ccate: categories = [], sort: orders = [] } = this.data ?? {};
    const { ccate, ccateID, sort, sortID } = this.dropDownParams;
    return (
      <View style={styles.choices}>
        {categories.length > 0 && (
          <OrderDropDown
            data={categories}
            name={ccate || categories[0]!.name}
            chosenID={ccateID}
            onSelect={this.onSelectCType}
          />
        )}
        {orders.length > 0 && (
          <OrderDropDown
            data={orders}
            name={sort || orders[0]!.name}
            chosenID={sortID}
            onSelect={this.onSelectSort}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  choices: { flexDirection: 'row', justifyContent: 'space-between' },
});
