/*
 * Draws tab names in a plain row and passes taps on to its owner. The row doesn't scroll, so the
 * names have to fit the window's width. The bar keeps no state: a tap changes its look only once
 * another `activeTab` comes in.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

type Props = {
  /**
   * The names serve as keys, so no two may be alike.
   */
  tabArray: { name: string }[];
  /** Given by the tab view: the shown tab, and the way to another one. */
  activeTab?: number;
  goToPage?: (index: number) => void;
  onPressCallback?: (index: number) => void;
};

/** The row of names above a `SwipeTabs`. */
export class ScrollableTabBar extends Area<Props> {
  override renderArea() {
    return <View style={styles.bar}>{this.renderTabOption()}</View>;
  }

  /** For screens that hold the bar and lead to a tab themselves. */
  goToPage(index: number): void {
    this.props.goToPage?.(index);
  }

  /**
   * The page is asked for first, then the callback runs. It runs for the tab already shown too,
   * though `SwipeTabs` ignores that request.
   */
  private onPress(index: number) {
    this.goToPage(index);
    this.props.onPressCallback?.(index);
  }

  renderTabOption() {
    return (
      <View style={styles.tabs} accessibilityRole="tablist">
        {this.props.tabArray.map(({ name }, index) => {
          // Without `activeTab` no name is marked.
          const isActive = index === this.props.activeTab;
          return (
            <TouchableOpacity
              key={name}
              activeOpacity={0.8}
              accessibilityRole="tab"
              aria-selected={isActive}
              style={styles.tab}
              onPress={() => this.onPress(index)}
            >
              <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
    );
  }
}

/**
 * The shown name is set larger, so those after it shift; the fixed heights keep the bar from
 * growing.
 */
const styles = StyleSheet.create({
  bar: {
    width: Variable.wWdith,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colour.line,
    backgroundColor: Variable.white,
  },
  tabs: { height: 42, flexDirection: 'row' },
  tab: { height: 42, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
  name: { marginHorizontal: 4, fontSize: Variable.font16, color: Variable.dark_grey },
  activeName: { fontSize: Variable.font22, fontWeight: 'bold', color: Variable.black_five },
});
