/*
 * Draws a bar at the bottom of its parent with one or two buttons, chosen by the user's flags.
 * `is_blue` adds the button for sharing, and `is_vip` decides whether the main one leads to the
 * group or to the purchase. Sharing and joining are left to the parent's callbacks; only the
 * purchase navigates from here.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { hasNotch } from '@/platform/system';

import type { MemberInfo } from '../records';

type Props = {
  /**
   * Flags may be booleans, numbers or absent. 0 and undefined count as no, so an empty record
   * shows the purchase button alone.
   */
  data: MemberInfo;
  /** Shows the poster of who recommends the service. */
  onShare: () => Promise<void>;
  onAddGroup: () => void;
};

/** The next step: to the members' group, or to the membership. */
export class ExpertServiceFooter extends Area<Props> {
  private onBuyVip = () => this.naviTo('VipHome');

  override renderArea() {
    const { data, onShare, onAddGroup } = this.props;
    return (
      <View style={styles.footer}>
        <View style={styles.bar}>
          {data.is_blue ? (
            <Button
              text="赚权益"
              color={Variable.pale}
              style={styles.spirit}
              textStyle={styles.spiritText}
              onPress={onShare}
            />
          ) : null}
          {data.is_vip ? (
            <Button
              text="加入会员专属群"
              color={Variable.clear_blue}
              style={styles.main}
              onPress={onAddGroup}
            />
          ) : (
            <Button
              text="开通会员获取服务"
              color={['#FF8578', '#E6514C']}
              style={styles.main}
              onPress={this.onBuyVip}
            />
          )}
        </View>
      </View>
    );
  }
}

/**
 * The footer lies over its parent, so content beneath needs 65 free at its end, or 87 with a
 * notch. A window 375 wide gives a bar of 360, which flex 10 and 26 split into 100 and 260; a lone
 * main button fills it. The buttons are square, and the bar's clipping rounds the outer ends.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: hasNotch() ? 87 : 65,
    alignItems: 'center',
    paddingTop: 7.5,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.06)',
  },
  bar: {
    width: Variable.wWdith - 15,
    height: 50,
    flexDirection: 'row',
    borderRadius: 25,
    overflow: 'hidden',
  },
  spirit: { flex: 10, height: 50, paddingHorizontal: 4, borderRadius: 0 },
  spiritText: { color: Variable.dirt },
  main: { flex: 26, height: 50, borderRadius: 0 },
});
