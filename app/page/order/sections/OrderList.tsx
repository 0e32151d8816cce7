/*
 * Draws the purchases as cards, each with its state, amount, way of payment and time. The list
 * holds no data of its own: the rows come through props, and pulling down asks the parent page to
 * load again. What a card says and where it leads is decided by the order rules, so the cards just
 * format and navigate.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { List, type ListRow } from '@/common/widgets/lists/List';
import type { Done } from '@/common/widgets/lists/PagedPage';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import type { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { PurchasedOrder } from '../records';
import { goodsScreen, paidAmount, payTypeLabel } from '../rules';

export class OrderList extends List<PurchasedOrder, { parent: Page }> {
  /**
   * The cards bring their own top margin, so no line is drawn between them.
   */
  override renderSeparator() {
    return null;
  }

  override onDropRefresh(done: Done) {
    // done may be something other than a function, and then the page refreshes without reporting
    // back. Otherwise it is handed on, so that the list learns when the refresh is over.
    const callback = typeof done === 'function' ? done : undefined;
    this.props.parent.refreshNoLoading({}, callback);
  }

  override renderRow({ item }: ListRow<PurchasedOrder>) {
    return <OrderItem parent={this} order={item} />;
  }
}

/** A tap on the card leads to what was bought, its button to the order. */
class OrderItem extends Area<{ order: PurchasedOrder }> {
  private openGoods = () => {
    // A course pack with id 8 gives ['CourseBagDetail', { courseBagId: 8 }], spread into the name
    // and the params of naviTo. Goods without a screen give undefined, and the tap does nothing.
    const screen = goodsScreen(this.props.order, '订单列表页');
    if (screen) this.naviTo(...screen);
  };

  /**
   * An empty thumb must not become a uri, so the picture then gets no source. An amount that
   * wasn't paid online reads ￥--. create_time is in seconds, hence dayjs.unix, and is shown in the
   * device's time zone.
   */
  override renderArea() {
    const { order } = this.props;
    const { id, name, status_str, thumb, pay_type, create_time } = order;
    return (
      <Pressable style={styles.card} onPress={this.openGoods}>
        <View style={styles.top}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.state}>{status_str}</Text>
        </View>
        <Hr lineStyle={styles.hairline} />
        <View style={styles.middle}>
          <CacheImage source={thumb ? { uri: thumb } : undefined} style={styles.picture} />
          <View style={styles.facts}>
            <Text style={styles.fact}>{`支付金额：￥${paidAmount(order)}`}</Text>
            <Text style={styles.fact}>{`支付方式：${payTypeLabel(pay_type)}`}</Text>
            <Text style={styles.fact}>
              {`订单时间：${dayjs.unix(create_time).format('YYYY-MM-DD HH:mm:ss')}`}
            </Text>
          </View>
        </View>
        <Button
          text="订单详情"
          small
          outlined
          style={styles.button}
          onPress={() => this.naviTo('PurchaseOrderHome', { id })}
        />
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
  name: { flex: 1, fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  state: { fontSize: Variable.font13, color: Variable.light_oragge },
  hairline: { backgroundColor: Variable.light_grey },
  middle: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  picture: { width: 96, height: 72, borderRadius: 6, overflow: 'hidden' },
  facts: { flex: 1, gap: 6 },
  fact: { fontSize: Variable.font12, color: Variable.warm_grey },
  button: { alignSelf: 'flex-end', marginTop: 12 },
});
