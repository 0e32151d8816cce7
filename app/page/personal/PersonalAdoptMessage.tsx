/*
 * Adapts the shared question message page to adopted answers by overriding its type, texts, list
 * and row. The page makes the list, the list makes the rows, and a deleted row is reported back to
 * `owner.drop`.
 */
import type { ListRow } from '@/common/widgets/lists/List';

import { QaMessageList, QaMessagePage } from './messages/QaMessagePage';
import { QaMessageRow } from './messages/QaMessageRow';
import type { QaMessage } from './messages/records';

/** The parent's answers that those who asked have adopted. */
export class PersonalAdoptMessage extends QaMessagePage {
  /**
   * `as const` keeps the type at the literal 1 instead of widening it to number.
   */
  protected override type = 1 as const;
  protected override title = '被采纳的回答';
  protected override emptyText = '还没有人采纳您的回答';

  protected override renderList() {
    return <AdoptMessageList parent={this} />;
  }
}

class AdoptMessageList extends QaMessageList {
  override renderRow({ item }: ListRow<QaMessage>) {
    return <AdoptMessageRow parent={this} data={item} onDeleted={() => this.owner.drop(item)} />;
  }
}

class AdoptMessageRow extends QaMessageRow {
  protected override textOf = ({ name }: QaMessage) => `您回答的问题已被${name}采纳，`;
}
