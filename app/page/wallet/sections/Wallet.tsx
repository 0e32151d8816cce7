/*
 * Draws the account screen around the selection kept in its page. A tapped tile stores its offer
 * there and redraws the tiles alone; the footer needn't follow, because the page looks at the
 * selection when the button is pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { PersonalAccount } from '../PersonalAccount';
import type { RechargeOffer } from '../records';

type Props = { parent: PersonalAccount };

/** How many coins there are. */
export class WalletHeader extends Area<Props> {
  override renderArea() {
    const { balance } = this.props.parent.data;
    // An absent balance leaves the figure blank, while 0 passes through `&&` unformatted and shows
    // as 0. Another amount, such as 5000, goes through `Money.exact`.
    return (
      <LinearGradient colors={['#FFB27D', Variable.light_oragge]} style={styles.band}>
        <Text style={styles.balance}>
          {balance === undefined ? '' : balance && Money.exact(balance)}
          <Text style={styles.unit}> 成长币</Text>
        </Text>
      </LinearGradient>
    );
  }
}

/** The amounts on offer, two to a row. */
export class RechargeGoods extends Area<Props> {
  onSelectGoods(offer: RechargeOffer): void {
    // Kept on the page rather than here, since the payment list reads it too, and stored before
    // `_refresh`, which draws from it.
    this.props.parent.selectedGoods = offer;
    this._refresh();
  }

  override renderArea() {
    return (
      <View style={styles.block}>
        <Text style={styles.heading}>充值</Text>
        <View style={styles.tiles}>
          {this.props.parent.data.goods?.map((offer) => this.renderItem(offer))}
        </View>
      </View>
    );
  }

  renderItem(offer: RechargeOffer) {
    // Compares ids, not objects: after a reload the offers are new objects, but the chosen tile
    // stays marked.
    const isChosen = offer.id === this.props.parent.selectedGoods?.id;
    // One figure serves both lines, as a yuan buys one coin.
    const yuan = Money.plain(offer.price);
    return (
      <TouchableOpacity
        key={offer.id}
        activeOpacity={0.8}
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={[styles.tile, isChosen && styles.chosen]}
        onPress={() => this.onSelectGoods(offer)}
      >
        <Text style={[styles.price, isChosen && styles.accent]}>{`${yuan}元`}</Text>
        <Text style={[styles.coins, isChosen && styles.accent]}>{`${yuan}成长币`}</Text>
      </TouchableOpacity>
    );
  }
}

/**
 * The texts double as React keys, so no two may be the same.
 */
const RULES = [
  '1. 因充值政策原因，充值金额不可自定义，且不能用于苹果等其他平台；',
  '2. 成长币可用于购买本应用内的虚拟内容，实物商品和线下课程除外；',
  '3. 成长币为虚拟币，充值成功后不会过期，无法退款，不可提现或转赠他人。',
];

export class RechargeDesc extends Area {
  override renderArea() {
    return (
      <View style={styles.block}>
        <Text style={styles.heading}>充值说明</Text>
        {RULES.map((rule) => (
          <Text key={rule} style={styles.rule}>
            {rule}
          </Text>
        ))}
      </View>
    );
  }
}

export class RechargeFooter extends Area<Props> {
  override renderArea() {
    return <Button text="确认支付" style={styles.submit} onPress={this.props.parent.onPaySubmit} />;
  }
}

/**
 * The tiles' width leaves room for the side padding of 15 twice and a gap of 12. On a screen 390
 * wide each is (390 - 42) / 2 = 174, so two fill 348 of the 360 inside, `space-between` puts the
 * remaining 12 between them, and a third wraps.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    margin: 15,
    paddingVertical: 30,
    borderRadius: 12,
  },
  balance: { fontSize: Variable.font36, fontWeight: '600', color: Variable.white },
  unit: { fontSize: Variable.font14, fontWeight: '400' },
  block: { paddingHorizontal: 15, paddingBottom: 20 },
  heading: { fontSize: Variable.font17, fontWeight: '600', color: Variable.black_five },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: {
    width: (Variable.wWdith - 42) / 2,
    height: 72,
    marginTop: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Variable.light_grey,
  },
  chosen: { borderColor: Variable.light_oragge, backgroundColor: '#FFF5EE' },
  price: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  coins: { marginTop: 4, fontSize: Variable.font12, color: Variable.warm_grey },
  accent: { color: Variable.light_oragge },
  rule: {
    marginTop: 8,
    fontSize: Variable.font13,
    lineHeight: 20,
    color: Variable.dark_grey,
  },
  submit: { marginHorizontal: 15, marginVertical: 12 },
});
