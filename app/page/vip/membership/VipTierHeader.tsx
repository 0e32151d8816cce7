import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { MembershipLevel } from '@/core/types';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Tier } from '../rules';
import type { VipHome } from '../VipHome';

const TABS = [
  { tier: Tier.course, label: '课程会员' },
  { tier: Tier.camp, label: '陪跑营' },
];

/** Lies over the page, clear until the page is scrolled under it. */
export class VipTierHeader extends Area {
  private owner = this.parent as unknown as VipHome;
  private pullTop = false;

  pull(pullTop: boolean): void {
    if (pullTop === this.pullTop) return;
    this.pullTop = pullTop;
    this._refresh();
  }

  onToggleAge(tier: Tier): void {
    this.owner.cards.current?.snapToItem(tier);
  }

  private onBack = () => {
    if (this.owner.data.user?.vip === MembershipLevel.camp) this.naviBack();
    else this.owner.leaving.current?.show();
  };

  override renderArea() {
    const { pullTop } = this;
    const chosen = pullTop ? Variable.light_oragge : Variable.white;
    const other = pullTop ? Variable.black_two : Variable.light_grey;
    return (
      <View style={[styles.bar, pullTop && styles.white]}>
        <View style={styles.row}>
          {TABS.map(({ tier, label }) => {
            const isChosen = tier === this.owner.defaultVipIndex;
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
          <TouchableOpacity
            style={styles.back}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel="返回"
            onPress={this.onBack}
          >
            <IconFont
              name="Arrow"
              size={Variable.font26}
              color={pullTop ? Variable.black_two : Variable.white}
            />
          </TouchableOpacity>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: TAB_HEADER_HEIGHT,
    justifyContent: 'flex-end',
  },
  white: { backgroundColor: Variable.white },
  row: { height: 44, flexDirection: 'row', justifyContent: 'center' },
  tab: { paddingHorizontal: 14, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: Variable.font16, lineHeight: 24 },
  bold: { fontSize: Variable.font17, fontWeight: '600' },
  mark: { width: 16, height: 3, marginTop: 3, borderRadius: 2 },
  back: { position: 'absolute', left: 13, top: 0, bottom: 0, justifyContent: 'center' },
});
