/*
 * Shows a list of messages about questions, where the page supplies the type, the titles and the
 * list, the list builds a row for each message, and the row picks its words and its destination by
 * the message's type. What is not overridden here, such as deleting and the usual destination,
 * comes from the base classes.
 */
import { StyleSheet } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { Avatar } from '@/common/widgets/media/Avatar';

import { QaMessageList, QaMessagePage } from './messages/QaMessagePage';
import { QaMessageRow } from './messages/QaMessageRow';
import type { QaMessage } from './messages/records';

/** Answers to the parent's questions, and replies to what the parent wrote. */
export class PersonalAskMessage extends QaMessagePage {
  protected override type = 2 as const;
  protected override title = '回答或回复我';
  protected override emptyText = '还没有人回答或回复我';

  protected override renderList() {
    return <AskMessageList parent={this} />;
  }
}

class AskMessageList extends QaMessageList {
  override renderRow({ item }: ListRow<QaMessage>) {
    // The same item object that the row shows is dropped from the owner once its deletion is
    // reported.
    return <PlanItem parent={this} data={item} onDeleted={() => this.owner.drop(item)} />;
  }
}

const REPLY = 2;
const EXPERT_ANSWER = 3;

class PlanItem extends QaMessageRow {
  protected override textOf({ type, name, title }: QaMessage) {
    // Types 1 and 3 share the second wording; the base row adds the link words behind either.
    return type === REPLY ? `${name}回复了您` : `${name}回答了您发布的"${title}"的问题，`;
  }

  protected override renderAvatar({ avatar }: QaMessage) {
    return <Avatar uri={avatar} style={styles.avatar} />;
  }

  protected override onPressItem(message: QaMessage) {
    const { type, id, message_id } = message;
    if (type === EXPERT_ANSWER) this.naviTo('ExpertQuestionDetail', { id, message_id });
    else super.onPressItem(message);
  }
}

const styles = StyleSheet.create({
  avatar: { width: 23, height: 23, marginRight: 8, borderRadius: 11.5 },
});
