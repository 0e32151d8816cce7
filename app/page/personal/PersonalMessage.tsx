import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { RedDot } from '@/core/RedDot';
import { Msg } from '@/core/stores/Msg';
import { emit } from '@/platform/events';

import { MessagePage } from './messages/MessagePage';
import { NotifyHeader } from './messages/NotifyHeader';
import type { SystemMessage } from './messages/records';
import { SystemMessageRow } from './messages/SystemMessageRow';

type Reply = { self?: SystemMessage[] };

/** The service's notifications. */
export class PersonalMessage extends MessagePage<SystemMessage, Reply> {
  protected override title = '通知';
  protected override emptyText = '暂无消息';
  /** The one opened last, which every later request names. */
  private message_id = 0;

  /** The bells on Home and in the tab "我的" have done their work, whichever led here. */
  protected override didMount() {
    super.didMount();
    RedDot.changeTabState({ [RedDot.MSG]: false }, RedDot.PERSONAL_HOME);
    emit('HOMETIPS', false);
  }

  override askPage(page: number, per: number) {
    const { message_id } = this;
    return this.query<Reply>('/msg/pull', { max_id: Msg.maxId, page, per, message_id });
  }

  override rowsOf(reply: Reply | undefined) {
    return reply?.self;
  }

  /** The service marks it as read, and the rows come anew with their marks. */
  markAsRead = (message_id: number): void => {
    this.message_id = message_id;
    this.reloadRows();
  };

  protected override renderNotice() {
    return <NotifyHeader parent={this} />;
  }

  protected override renderList() {
    return <SystemMessageList parent={this} onOpen={this.markAsRead} />;
  }
}

class SystemMessageList extends PagedList<SystemMessage, { onOpen: (id: number) => void }> {
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<SystemMessage>) {
    return <SystemMessageRow parent={this} data={item} onOpen={this.props.onOpen} />;
  }
}
