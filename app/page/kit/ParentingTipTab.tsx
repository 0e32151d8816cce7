import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { PagedPage } from '@/common/widgets/PagedPage';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { KitList, KitQuestion } from './records';
import { OrderType } from './rules';
import { ParentingTipList } from './sections/ParentingTipList';

/** All parenting kits, the most read or the newest first. */
export class ParentingTipTab extends PagedPage<KitQuestion, KitList, { fromPage?: string }> {
  /** What the parent has chosen; taken back when its kits don't come. */
  orderType: OrderType = OrderType.HOT;
  private shownOrder: OrderType = this.orderType;
  /** The list has a short banner under the tabs. */
  protected readonly form: 'knowledge' | undefined = 'knowledge';
  private list = createRef<ParentingTipList>();

  protected override didMount() {
    Analytics.track('view_parenting_kits_page', { parenting_kits_page: this.param.fromPage });
  }

  override async askPage(page: number, per: number) {
    const order = page ? this.shownOrder : this.orderType;
    const params = { page, per, topic_id: '', age: '', order };
    const reply = await this.query<KitList>('/column/v1/silk_qes_list', params);
    if (reply.result?.error === 0) this.shownOrder = order;
    else if (order === this.orderType) this.orderType = this.shownOrder;
    return reply;
  }

  override rowsOf(reply: KitList | undefined) {
    return reply?.qes;
  }

  onChangeType = (order: OrderType): void => {
    this.orderType = order;
    this._refresh();
    this.reloadRows();
  };

  override renderPage() {
    return (
      <View style={styles.page}>
        <ParentingTipList
          ref={this.list}
          parent={this}
          orderType={this.orderType}
          form={this.form}
          onChangeType={this.onChangeType}
        />
        {!!this.dataList?.length && (
          <TouchableOpacity
            style={styles.up}
            activeOpacity={0.8}
            accessibilityRole="button"
            accessibilityLabel="回到顶部"
            onPress={() => this.list.current?.scrollToTop()}
          >
            <Text style={styles.arrow}>↑</Text>
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  up: {
    position: 'absolute',
    right: 12,
    bottom: 60,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.pinkish_grey,
    backgroundColor: Variable.white,
  },
  arrow: { fontSize: Variable.font20, color: Variable.dark_grey },
});
