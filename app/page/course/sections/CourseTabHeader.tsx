import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { GA } from '@/core/GA';
import { Variable } from '@/design/Variable';

import type { CourseTab } from '../rules';

const labels: Record<CourseTab, { label: string; event: string }> = {
  Brief: { label: '介绍', event: 'EVENT_CLICK_COURSE_BRIEF' },
  CourseList: { label: '课程列表', event: 'EVENT_CLICK_COURSE_CONTENT' },
  Note: { label: '精选笔记', event: 'EVENT_CLICK_COURSE_ELITE' },
  Data: { label: '干货资料', event: 'EVENT_CLICK_COURSE_ELITE' },
};

type Props = { tabs: CourseTab[]; checked: CourseTab; onPress: (tab: CourseTab) => void };

/** The names of the tabs. The row stays in sight while the page scrolls below it. */
export const CourseTabHeader = ({ tabs, checked, onPress }: Props) => (
  <View style={styles.row} accessibilityRole="tablist">
    {tabs.map((tab) => {
      const { label, event } = labels[tab];
      const isChecked = tab === checked;
      return (
        <TouchableOpacity
          key={tab}
          style={styles.tab}
          activeOpacity={0.8}
          accessibilityRole="tab"
          aria-selected={isChecked}
          onPress={() => {
            GA.event(event);
            onPress(tab);
          }}
        >
          <Text style={[styles.label, isChecked && styles.checkedLabel]}>{label}</Text>
          <View style={[styles.bar, isChecked && styles.checkedBar]} />
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    // One point up and higher by it: the picture above may end between two pixels, and what scrolls shows there.
    marginTop: -1,
    height: 45,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ececec',
    backgroundColor: Variable.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  label: { fontSize: Variable.font15, lineHeight: 22, color: Variable.dark_grey },
  checkedLabel: { fontWeight: '600', color: Variable.black_five },
  bar: { width: 16, height: 3, marginTop: 6, borderRadius: 1.5 },
  checkedBar: { backgroundColor: Variable.light_oragge },
});
