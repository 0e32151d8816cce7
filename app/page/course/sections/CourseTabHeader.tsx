import { StyleSheet, View } from 'react-native';

import { TabNames } from '@/common/widgets/tabs/TabNames';
import { GA } from '@/core/GA';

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
  <View style={styles.header}>
    <TabNames
      names={tabs.map((tab) => [tab, labels[tab].label])}
      checked={checked}
      onPress={(tab) => {
        GA.event(labels[tab].event);
        onPress(tab);
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  // One point up: the picture above may end between two pixels, and what scrolls shows there.
  header: { marginTop: -1 },
});
