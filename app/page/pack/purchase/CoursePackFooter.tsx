/*
 * Draws a bar fixed to the bottom of the page, or nothing once `is_authority` says the user has
 * nothing to buy. Its offer is the first that fits: a join button, a way to the membership, or a
 * price button that calls `onSubmit`. The price is worked out on each render from the parent
 * page's `data` and `dedPrice`, so no sums are stored here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { coinsTaken, packOffer, reportedColumn } from '../rules';
import type { SectionProps } from '../sections/SectionProps';

type Props = SectionProps & { onSubmit: () => Promise<void> };

/** The way into the pack, below its page: what it costs the user, or the membership that holds it. */
export class CoursePackFooter extends Area<Props> {
  /**
   * A visitor is sent to log in first and isn't counted; the click is tracked just for users who
   * go on to the membership page.
   */
  private onJoin = (): void => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    Analytics.track('click_special_column_vip_free', {
      ...reportedColumn(this.props.parent.data.course_pack),
      button_source_page: '专栏详情页底部-年卡免费学',
    });
    this.naviTo('VipHome');
  };

  /**
   * Needs no login check, as `renderOffer` has already given visitors the other button.
   */
  private onJoinCourses = (): void =>
    this.naviTo('VipHome', { showCourseVip: true, fromPage: '专栏详情页-开通会员' });

  override renderArea() {
    if (this.props.parent.data.is_authority) return null;
    return <View style={[styles.bar, this.isIPhoneX() && styles.notch]}>{this.renderOffer()}</View>;
  }

  private renderOffer() {
    const { parent, onSubmit } = this.props;
    if (LoginState.getIOSCheckState() || LoginState.getVisitorState())
      return <Button text="立即加入学习" style={styles.button} onPress={this.onJoin} />;
    if (parent.data.course_pack.is_vip_free === 1)
      return (
        <Button
          text="开通会员 免费学660+育儿课"
          style={styles.button}
          onPress={this.onJoinCourses}
        />
      );
    // `due` is the tier price less the coupon, before coins. A camp member with a price of 99000,
    // a coupon of 5000 and a balance of 20000 gets 94000 on the button and 20000 as coins taken.
    const { due, full, label } = packOffer(parent.data, parent.dedPrice);
    const coins = coinsTaken(parent.data, parent.dedPrice);
    const amount = `${Money.short(due)}元`;
    return (
      <>
        {(full !== undefined || coins > 0) && (
          <View>
            {full !== undefined && <Text style={styles.full}>{`${Money.short(full)}元`}</Text>}
            {coins > 0 && <Text style={styles.coins}>{`成长币抵扣${Money.short(coins)}元`}</Text>}
          </View>
        )}
        <Button
          text={label ? label + amount : `${amount}立即购买`}
          style={styles.button}
          onPress={onSubmit}
        />
      </>
    );
  }
}

const HOME_INDICATOR = 24;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.08)',
  },
  notch: { paddingBottom: 8 + HOME_INDICATOR },
  full: {
    fontSize: Variable.font16,
    color: Variable.warm_grey,
    textDecorationLine: 'line-through',
  },
  coins: { fontSize: Variable.font12, color: Variable.light_oragge },
  button: { flex: 1 },
});
