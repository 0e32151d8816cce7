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

  override drop(message: QaMessage) {
    super.drop(message);
    this.noticePageRefresh('Home');
    this.noticePageRefresh('PersonalMessage');
  }
}

export class QaMessageList extends PagedList<QaMessage> {
  override renderSeparator() {
    return null;
  }
}
