/*
 * Draws the three tab names of a course page and keeps no state: the caller says which is checked
 * and hears of taps.
 */
import { StyleSheet, Text } from 'react-native';

import { TabNames } from '@/common/widgets/tabs/TabNames';
import { Variable } from '@/design/Variable';

import type { SpecialTab } from '../rules';

/**
 * The number is what onPress reports, so it must match SpecialTab; the order here is the order on
 * screen.
 */
const NAMES: [SpecialTab, string][] = [
  [1, '简介'],
  [2, '课程表'],
  [3, '学后感受'],
];

type SpecialTabsProps = {
  checked: SpecialTab;
  /** Some lessons can be tried before the course is bought. */
  hasTrial: boolean;
  onPress: (tab: SpecialTab) => void;
};

/** The names of the tabs of a special course. */
export const SpecialTabs = ({ checked, hasTrial, onPress }: SpecialTabsProps) => (
  <TabNames
    names={NAMES}
    checked={checked}
    onPress={onPress}
    renderBadge={(tab) => tab === 2 && hasTrial && <Text style={styles.trial}>试听</Text>}
  />
);

/**
 * The badge starts at the right edge of its tab and takes no room, so the names don't shift when
 * it appears.
 */
const styles = StyleSheet.create({
  trial: {
    position: 'absolute',
    top: -8,
    left: '100%',
    width: 30,
    borderRadius: 7,
    borderBottomLeftRadius: 0,
    fontSize: Variable.font10,
    lineHeight: 14,
    textAlign: 'center',
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
    overflow: 'hidden',
  },
});
