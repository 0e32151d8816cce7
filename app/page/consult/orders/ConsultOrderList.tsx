/*
 * Loads the orders page by page and draws each as a card, or a notice when there are none to show.
 * The rows reach through their owner to the screen for paying and cancelling, but a deleted order
 * is dropped from the list here.
 */
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';

import type { MyConsultation } from '../MyConsultation';
import type { ConsultOrder } from '../records';
import { ConsultOrderItem } from './ConsultOrderItem';

type Reply = { list?: ConsultOrder[] };

/** The orders themselves; the screen around them sees to what is paid. */
export class ConsultOrderList extends PagedPage<ConsultOrder> {
  /**
   * The double cast switches off the type check, so this list must only be placed directly under
   * `MyConsultation`.
   */
  readonly screen = this.parent as unknown as MyConsultation;

  override askPage(page: number, per: number) {
    return this.query<Reply>('/consult/v1/order', { page, per });
  }

  override renderPage() {
    // When this is set, the empty notice is shown even if orders were loaded.
    const isHidden = LoginState.getIOSCheckState();
    if (!this.dataList?.length || isHidden)
      return <Empty desc="暂无咨询订单~" backgroundColor={Colour.page} topNum={120} />;
    return <Rows parent={this} />;
  }
}

class Rows extends PagedList<ConsultOrder> {
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<ConsultOrder>) {
    // Taken off the screen as bare functions, so they must work without being called as its
    // methods.
    const { onPay, onCancel } = (this.owner as unknown as ConsultOrderList).screen;
    const onDeleted = () => this.owner.drop(item);
    return <ConsultOrderItem parent={this} data={item} {...{ onPay, onCancel, onDeleted }} />;
  }
}
