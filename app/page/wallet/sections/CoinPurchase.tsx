/*
 * Draws the parts of a screen that sells for growth coins: the goods, the coupon and balance rows,
 * a pointer to the memberships and the button that pays. The sections hold no state; they read the
 * selling screen through `parent` while rendering. That screen changes its fields in place, so it
 * must call `_refresh` on a section whose figures have changed, as `CoinPurchasePage` does for
 * `PayList` and `CoinPayFooter` after a coupon is picked.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { balanceOf } from '@/common/pay/balance';
import { amountDue, Money } from '@/common/util/Money';
import { Hr } from '@/common/widgets/forms/Hr';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { CoinOffer, CoinPurchaseInfo } from '../records';

/** What a screen that sells for growth coins offers to the sections below. */
type CoinSeller = {
  data: CoinOffer;
  /**
   * Absent until the screen has picked its goods; `CoinPurchasePage` sets it before it renders the
   * sections.
   */
  selectedGoods?: { price?: number };
  /** Thousandths of a yuan that the coupon takes off. */
  dedPrice: number;
  /** The button takes a press. */
  enableSubmit: boolean;
  onShowCouponModal(): void;
  onSubmit(): Promise<void>;
};

/**
 * Gives the balance row and the button one sum to work from.
 */
abstract class SellingArea extends Area<{ parent: CoinSeller }> {
  /** The balance pays, so it is not taken off. */
  protected due() {
    const { selectedGoods, dedPrice } = this.props.parent;
    return amountDue(selectedGoods?.price, dedPrice);
  }
}

/** The course that is bought. */
export class CoinGoods extends Area<{ data: CoinPurchaseInfo['course'] }> {
  override renderArea() {
    // Without a price, or with 0, the figure is a plain 0 and `Money.exact` isn't called.
    const { name, thumb, price } = this.props.data;
    return (
      <View style={styles.goods}>
        <CacheImage source={{ uri: thumb }} style={styles.picture} />
        <View style={styles.about}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <Text style={styles.price}>
            {price ? Money.exact(price) : 0}
            <Text style={styles.unit}> 成长币</Text>
          </Text>
        </View>
      </View>
    );
  }
}

/** The coupon and the coins that pay. */
export class PayList extends SellingArea {
  override renderArea() {
    const { pay_list, coupon } = this.props.parent.data;
    // The first entry decides what is shown: without one nothing is drawn, and with a price of 0
    // the balance row is left out. The balance itself is worked out from the whole list.
    const [first] = pay_list ?? [];
    if (!first) return null;
    // React Native can't draw a bare number outside a `Text`, so the coupon test ends in null
    // instead of a length of 0, and the price test is a comparison that ends in false.
    return (
      <View>
        {coupon?.length ? this.renderCoupon() : null}
        {first.price > 0 && this.renderBalance(balanceOf(pay_list))}
        <Hr marginLeft={15} lineStyle={styles.line} />
      </View>
    );
  }

  private renderCoupon() {
    // The handler is taken off its object, so it must work without `this`; in `CoinPurchasePage`
    // it is an arrow function.
    const { dedPrice, onShowCouponModal } = this.props.parent;
    return (
      <>
        <TouchableOpacity
          style={styles.row}
          accessibilityRole="button"
          onPress={() => onShowCouponModal()}
        >
          <Text style={styles.label}>优惠券</Text>
          {dedPrice ? (
            <>
              <Text style={styles.tag}>即将过期</Text>
              <Text style={styles.taken}>{Money.exact(dedPrice)}</Text>
            </>
          ) : (
            <Text style={styles.none}>不使用优惠券</Text>
          )}
          <IconFont name="ViewMore" size={14} color={Variable.pinkish_grey} />
        </TouchableOpacity>
        <Hr marginLeft={15} lineStyle={styles.line} />
      </>
    );
  }

  /**
   * The deduction shown is the smaller of the balance and the amount due. With 15000 due, a
   * balance of 20000 shows 15000 taken and one of 9000 shows 9000; the amount on the button is the
   * same in both cases.
   */
  private renderBalance(balance: number) {
    return (
      <>
        <Text style={styles.title}>支付方式</Text>
        <Hr marginLeft={15} lineStyle={styles.line} />
        <View style={styles.row}>
          <IconFont name="Credits" size={22} color={Variable.light_oragge} />
          <Text style={styles.label}>
            余额<Text style={styles.balance}>{`  ${Money.exact(balance)}`}</Text>
          </Text>
          <Text style={styles.taken}>{`-${Money.exact(Math.min(balance, this.due()))}`}</Text>
          <IconFont name="CheckboxSelected" size={20} color={Variable.light_oragge} />
        </View>
      </>
    );
  }
}

/** What a membership would cost instead. */
export class VipList extends SellingArea {
  /**
   * The press only navigates. It doesn't cancel a payment under way, and `CoinPurchasePage` allows
   * for a user who has gone on to the memberships.
   */
  override renderArea() {
    return (
      <View style={styles.vip}>
        <View style={styles.about}>
          <Text style={[styles.vipTitle, isNarrow && styles.smallTitle]}>
            会员更省钱，更有专属权益
          </Text>
          <Text style={[styles.vipText, isNarrow && styles.smallText]}>
            每天3元钱，让孩子更好的成长
          </Text>
        </View>
        <TouchableOpacity
          style={styles.month}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => this.naviTo('VipHome')}
        >
          <Text style={styles.monthText}>
            {`月卡${Money.plain(this.props.parent.data.goods_vip_month)}`}
            <Text style={styles.monthUnit}>成长币</Text>
          </Text>
        </TouchableOpacity>
      </View>
    );
  }
}

export class CoinPayFooter extends SellingArea {
  /**
   * `enableSubmit` is read while rendering, so a screen whose answer changes has to refresh this
   * footer before the button follows.
   */
  override renderArea() {
    return (
      <Button
        text={`${Money.exact(this.due())} 成长币  确认支付`}
        style={styles.submit}
        disabled={!this.props.parent.enableSubmit}
        onPress={() => this.props.parent.onSubmit()}
      />
    );
  }
}

/**
 * Measured once, when the module loads. The classes above can use it and `styles` because their
 * render methods run later.
 */
const isNarrow = Variable.wWdith <= 360;

const styles = StyleSheet.create({
  goods: { flexDirection: 'row', padding: 15, gap: 12 },
  picture: { width: 120, height: 76, borderRadius: 8 },
  about: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: Variable.font16, lineHeight: 23, color: Variable.black_five },
  price: { fontSize: Variable.font18, fontWeight: '600', color: Variable.light_oragge },
  unit: { fontSize: Variable.font12, fontWeight: '400' },
  line: { backgroundColor: Variable.light_grey },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 15 },
  label: { flex: 1, fontSize: Variable.font15, color: Variable.black_five },
  tag: {
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.light_oragge,
    backgroundColor: '#FFF1E7',
  },
  taken: { fontSize: Variable.font15, color: Variable.light_oragge },
  none: { fontSize: Variable.font14, color: Variable.warm_grey },
  title: {
    margin: 15,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  balance: { color: Variable.warm_grey },
  vip: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 15,
    padding: 14,
    gap: 10,
    borderRadius: 10,
    backgroundColor: Variable.pale,
  },
  vipTitle: { fontSize: Variable.font15, fontWeight: '600', color: Variable.dirt },
  smallTitle: { fontSize: Variable.font13 },
  vipText: { marginTop: 4, fontSize: Variable.font12, color: Variable.dirt },
  smallText: { fontSize: Variable.font10 },
  month: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: Variable.light_oragge,
  },
  monthText: { fontSize: Variable.font14, fontWeight: '600', color: Variable.white },
  monthUnit: { fontSize: Variable.font10, fontWeight: '400' },
  submit: { marginHorizontal: 15, marginVertical: 12 },
});
