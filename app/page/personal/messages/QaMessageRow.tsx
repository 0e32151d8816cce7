/*
 * Draws a message as a card under its time, with a delete button handed to the swipe row around
 * it. Subclasses supply the wording and may add an avatar or lead elsewhere. A press goes to
 * `onPressItem`, and a deletion runs through `deleteOwn`, after which the owner of the list is
 * told through `onDeleted`.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { SwipeRow } from '@/common/widgets/lists/SwipeRow';
import { Button } from '@/common/widgets/parts/Button';
import { UnreadDot } from '@/common/widgets/parts/UnreadDot';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { QaMessage } from './records';

type Props = { data: QaMessage; onDeleted: () => void };

/** A message that leads to its question. */
export abstract class QaMessageRow extends Area<Props> {
  /**
   * One object for the whole life of the row: `onDelete` and `restOf` in the render must be given
   * the same one. It takes the id from the props only at creation, so a row must not be reused for
   * another message.
   */
  private deletion = {
    path: '/msg/delete',
    params: { message_id: this.props.data.message_id },
  };

  protected abstract textOf(message: QaMessage): string;

  /**
   * Stands to the left of the text, which takes the full width when this gives null.
   */
  protected renderAvatar(_message: QaMessage): ReactNode {
    return null;
  }

  /**
   * `id` is the question's and picks what to open, while `message_id` names the message that led
   * there. Override it for messages whose `id` means something else.
   */
  protected onPressItem({ id, message_id }: QaMessage): void {
    this.naviTo('AnswerDetail', { askID: id, message_id });
  }

  private onDelete = () => deleteOwn(this, this.deletion, () => this.props.onDeleted());

  override renderArea() {
    const { data } = this.props;
    return (
      <View style={[styles.row, restOf(this.deletion)]}>
        <Text style={styles.time}>{dayjs.unix(data.create_time).format('YYYY.MM.DD HH:mm')}</Text>
        <SwipeRow button={this.renderDelete()}>
          <TouchableOpacity
            style={styles.card}
            activeOpacity={0.8}
            accessibilityRole="button"
            onPress={() => this.onPressItem(data)}
          >
            {this.renderAvatar(data)}
            <Text style={styles.text}>
              {this.textOf(data)}
              <Text style={styles.more}>点击查看详情</Text>
            </Text>
            {!data.read && <UnreadDot corner="left" />}
          </TouchableOpacity>
        </SwipeRow>
      </View>
    );
  }

  private renderDelete() {
    return (
      <Button text="删除" color={Colour.alert} style={styles.delete} onPress={this.onDelete} />
    );
  }
}

const styles = StyleSheet.create({
  row: { marginTop: 16, marginHorizontal: 16 },
  time: {
    marginBottom: 8,
    textAlign: 'center',
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
  card: {
    flexDirection: 'row',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  text: { flex: 1, fontSize: Variable.font14, lineHeight: 23, color: Variable.black_five },
  more: { color: Variable.light_oragge },
  delete: { height: '100%', borderRadius: 8 },
});
