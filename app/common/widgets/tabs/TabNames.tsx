/*
 * Draws tab names in columns of equal width and reports a tap by the tab's own value, not by its
 * position. It holds no state: the mark moves when the owner passes another `checked`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

type TabNamesProps<Tab> = {
  /**
   * Pairs in the order shown; the first part is also the key, so it must not occur twice.
   */
  names: readonly (readonly [Tab, string])[];
  checked: Tab;
  /**
   * Runs for a tap on the checked tab as well.
   */
  onPress: (tab: Tab) => void;
  /** Stands at the right shoulder of a name. */
  renderBadge?: (tab: Tab) => ReactNode;
};

/** The names of tabs that scroll with their page and are changed by taps alone. */
export const TabNames = <Tab extends string | number>({
  names,
  checked,
  onPress,
  renderBadge,
}: TabNamesProps<Tab>) => (
  <View style={styles.row} accessibilityRole="tablist">
    {names.map(([tab, name]) => {
      // Compared strictly: 1 doesn't match '1', and a value that is in no pair leaves all names
      // unmarked.
      const isChecked = tab === checked;
      return (
        <TouchableOpacity
          key={tab}
          style={styles.tab}
          activeOpacity={0.8}
          accessibilityRole="tab"
          aria-selected={isChecked}
          onPress={() => onPress(tab)}
        >
          <View>
            <Text style={[styles.name, isChecked && styles.checkedName]}>{name}</Text>
            {renderBadge?.(tab)}
          </View>
          <View style={[styles.bar, isChecked && styles.checkedBar]} />
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * `bar` takes its room under unchecked names too and merely lacks a colour there, so checking
 * moves nothing.
 */
const styles = StyleSheet.create({
  row: {
    height: 45,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colour.line,
    backgroundColor: Variable.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  name: { fontSize: Variable.font15, lineHeight: 22, color: Variable.dark_grey },
  checkedName: { fontWeight: '600', color: Variable.black_five },
  bar: { width: 16, height: 3, marginTop: 6, borderRadius: 1.5 },
  checkedBar: { backgroundColor: Variable.light_oragge },
});
