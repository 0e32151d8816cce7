/*
 * Draws the title bar with a tab for each tier and decides what the back button does. A tab
 * doesn't set the tier: it asks the parent's card carousel to move, and the carousel then tells
 * the parent. The mark follows the parent's `defaultVipIndex`, so it changes only after that round
 * trip.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { MembershipLevel } from '@/core/types';
import { Variable } from '@/design/Variable';

import { Tier } from '../rules';
import type { VipHome } from '../VipHome';

const TABS = [
  { tier: Tier.course, label: '课程会员' },
  { tier: Tier.camp, label: '陪跑营' },
];

/** The title bar, in which the tier is chosen. */
export class VipTierHeader extends PullTitleBar<{ parent: VipHome }> {
  /**
   * Does nothing while the carousel isn't mounted and `cards` is empty.
   */
  onToggleAge(tier: Tier): void {
    this.props.parent.cards.current?.snapToItem(tier);
  }

  /**
   * Only camp members go back at once. Others, course members included, are first shown the
   * parent's `leaving` pop-up.
   */
  private onBack = () => {
    const { data, leaving } = this.props.parent;
    if (data.user?.vip === MembershipLevel.camp) this.naviBack();
    else leaving.current?.show();
  };

  protected override barProps() {
    return { onBack: this.onBack };
  }

  /**
   * `pullTop` picks the pair of colours: orange and black when it is true, white and light grey
   * when not. In the label's style array the chosen colour comes last, so it wins over `other`.
   */
  protected override title() {
    const chosen = this.pullTop ? Variable.light_oragge : Variable.white;
    const other = this.pullTop ? Variable.black_two : Variable.light_grey;
    return (
      <View style={styles.tabs}>
        {TABS.map(({ tier, label }) => {
          const isChosen = tier === this.props.parent.defaultVipIndex;
          return (
            <TouchableOpacity
              key={tier}
              style={styles.tab}
              accessibilityRole="tab"
              aria-selected={isChosen}
              onPress={() => this.onToggleAge(tier)}
            >
              <Text
                style={[
                  styles.label,
                  { color: other },
                  isChosen && styles.bold,
                  isChosen && { color: chosen },
                ]}
              >
                {label}
              </Text>
              <View style={[styles.mark, isChosen && { backgroundColor: chosen }]} />
            </TouchableOpacity>
          );
        })}
      </View>
    );
  }
}

/**
 * `mark` is drawn under both tabs and coloured under the chosen one only, and `bold` keeps the
 * line height of 24, so choosing a tab doesn't shift the row vertically.
 */
const styles = StyleSheet.create({
  tabs: { height: 44, flexDirection: 'row', justifyContent: 'center' },
  tab: { paddingHorizontal: 14, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: Variable.font16, lineHeight: 24 },
  bold: { fontSize: Variable.font17, fontWeight: '600' },
  mark: { width: 16, height: 3, marginTop: 3, borderRadius: 2 },
});
