import { PagedList } from '@/common/widgets/lists/PagedList';

import { MessagePage } from './MessagePage';
import type { QaMessage } from './records';

/** Messages about questions and answers. */
export abstract class QaMessagePage extends MessagePage<QaMessage> {
  /** 1 for adopted answers, 2 for answers and replies to the parent. */
  protected abstract type: 1 | 2;

  override askPage(page: number, per: number) {
    return this.query<{ list?: QaMessage[] }>('/msg/qalist', { page, per, type: this.type });
  }

  /** Ends when the rows are there without it. */
  afterDeletion = (): Promise<void> => {
    const reload = new Promise<void>((done) => this.reloadRows(done));
    this.noticePageRefresh('Home');
    this.noticePageRefresh('PersonalMessage');
    return reload;
  };
}

export class QaMessageList extends PagedList<QaMessage, { onDeleted: () => Promise<void> }> {
  override renderSeparator() {
    return null;
  }
}
