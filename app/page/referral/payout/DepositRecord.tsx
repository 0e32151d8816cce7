import { MsgEmpty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';

import type { BluePayRecord } from './records';
import { PayRecordList } from './sections/PayRecordList';

/** What the user has taken out or exchanged of the earnings from invitations, and how far each is. */
export class DepositRecord extends Page<Params, { list?: BluePayRecord[] } | undefined> {
  static override navigationOptions = Page.SubNaviHeader('兑换记录');

  override loadRemoteData() {
    return { req: this.query<{ list?: BluePayRecord[] }>('/blue/paylist') };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const list = this.data?.list;
    if (!list?.length) return <MsgEmpty text="暂无兑换记录" />;
    return <PayRecordList parent={this} data={list} />;
  }
}
