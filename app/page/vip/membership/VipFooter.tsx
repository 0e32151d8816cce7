/*
 * Draws the bar at the bottom that shows the price and starts the purchase. What it shows is
 * reckoned from the parent's state at each render, with `membershipDue` giving the amount. A
 * course member looking at the camp gets one wide upgrade button; otherwise there is the price,
 * the full price struck through if something is taken off, and a join button. Both buttons end in
 * the parent's `onSubmit`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { MembershipLevel } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { membershipDue, Tier } from '../rules';
import type { VipHome } from '../VipHome';

const PEACH = ['#FFA56B', '#F0764C'] as const;
const GOLD = ['#DDA745', '#B98228'] as const;

/** What is due for the chosen tier, and the way to pay it. */
export class VipFooter extends Area<{ parent: VipHome }> {
  /**
   * A visitor's tap isn't tracked as a purchase click, but it still reaches `onSubmit`.
   */
  onPressFooter = (): void => {
    const { parent } = this.props;
    if (!LoginState.getVisitorState()) {
      Analytics.track('click_vip_buy', { ...parent.offerFacts(), button_name: '立即加入' });
    }
    parent.onSubmit();
  };

  /**
   * Needs no visitor check, as its button is drawn only for a user whose level is course.
   */
  onUpgradeVip = (): void => {
    const { parent } = this.props;
    const facts = parent.offerFacts(parent.data.vips[1]);
    Analytics.track('click_vip_buy', { ...facts, button_name: '立即升级会员' });
    parent.onSubmit();
  };

  override renderArea() {
    const { data, defaultVipIndex } = this.props.parent;
    // The same condition under which `upgradeDeduction` grants its deduction. A course member on
    // the course tier falls through to the ordinary price.
    const isUpgrade = data.user?.vip === MembershipLevel.course && defaultVipIndex === Tier.camp;
    return (
      <View style={[styles.bar, this.isIPhoneX() && styles.notch]}>
        {isUpgrade ? this.renderUpgrade() : this.renderPrice()}
      </View>
    );
  }

  private renderUpgrade() {
    return (
      <Button text="升级陪跑营" color={GOLD} style={styles.wide} onPress={this.onUpgradeVip} />
    );
  }

  /**
   * With a price of 365000 and a coupon of 30000, `membershipDue` gives 335000 thousandths, which
   * is 335 yuan. In a campaign the second of the style's texts labels the button; if it is missing
   * or empty the usual label stays.
   */
  private renderPrice() {
    const { offer, data, defaultVipIndex } = this.props.parent;
    const isCourse = defaultVipIndex === Tier.course;
    const { style } = data;
    const isCampaign = style?.type === 1;
    return (
      <>
        <View style={styles.price}>
          <Text style={styles.unit}>
            价格:<Text style={styles.due}>{Money.tidy(membershipDue(offer))}</Text>元
          </Text>
          {this.renderFullPrice()}
        </View>
        <Button
          text={(isCampaign && style.button_text?.[1]) || '立即加入'}
          color={isCourse ? PEACH : GOLD}
          style={styles.join}
          onPress={this.onPressFooter}
        />
      </>
    );
  }

  private renderFullPrice() {
    const { selectedGoods, dedPrice, data, defaultVipIndex } = this.props.parent;
    const { blue, pay_list, style } = data;
    const discount = defaultVipIndex === Tier.course ? blue?.blue_course_cash : blue?.blue_cash;
    const takenOff = [dedPrice, selectedGoods?.course_deduct_price, pay_list?.[0]?.price, discount];
    // One positive amount is enough to show the full price. Null and undefined count as zero, and
    // a negative balance such as -9000 doesn't count either.
    if (!takenOff.some((amount) => (amount ?? 0) > 0)) return null;
    // A campaign uses its own first text, if there is one. Otherwise the standard tag needs both a
    // `style` and a coupon in the price. `!!tag` below turns an empty tag into `false`, because
    // React Native wants strings inside a `Text`.
    const tag = style?.type === 1 ? style.button_text?.[0] : style && dedPrice ? '限时' : '';
    return (
      <View style={styles.full}>
        {!!tag && <Text style={styles.tag}>{tag}</Text>}
        <Text style={styles.struck}>{`${Money.plain(selectedGoods?.price)}元`}</Text>
      </View>
    );
  }
}

/**
 * `notch` adds 22 to the height of 54 and the same 22 as bottom padding, so the row keeps its size
 * and only moves up. The bar lies over the page, which has to leave room beneath its content.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 54,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.08)',
  },
  notch: { height: 76, paddingBottom: 22 },
  wide: { flex: 1, height: 42 },
  price: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  unit: { fontSize: Variable.font12, color: Variable.black_five },
  due: { fontSize: Variable.font20, fontWeight: '600', color: Variable.light_oragge },
  full: { marginLeft: 6, alignItems: 'flex-start' },
  tag: {
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: Variable.font10,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  struck: {
    fontSize: Variable.font11,
    color: Variable.warm_grey,
    textDecorationLine: 'line-through',
  },
  join: { width: 184, maxWidth: '50%', height: 42 },
});
