/*
 * Draws one reply under an answer: who wrote it, to whom, and the text, folded when it is long. A
 * single link at the right deletes the user's own reply or answers somebody else's. The reply's
 * record is only read here; after a deletion the owner is told and takes it out of the list.
 * Whether the text is unfolded is kept in the row itself, so it is lost when the row is built
 * anew.
 */
import { StyleSheet, Text, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import { replyDeletion } from '../deletions';
import type { ReplyRecord } from '../records';
import { confirm } from './confirm';

/** Longer replies are folded. */
const FOLD = 85;

type Props = {
  data: ReplyRecord;
  isFirst: boolean;
  /** Written by who asked the question. */
  isAsker: boolean;
  /**
   * Hides the link altogether when false, for the user's own reply as well.
   */
  showsLinks: boolean;
  onReply: (reply: ReplyRecord) => void;
  onDeleted: () => void;
};

export class ReplyItem extends Area<Props> {
  /**
   * An ordinary field, so changing it draws nothing by itself; onToggle has to call _refresh.
   */
  private isExpend = false;
  /**
   * Made once from the id the row was created with, so a row must not be reused for another reply.
   * AnswerItem ensures this by using the reply's id as key.
   */
  private deletion = replyDeletion(this.props.data.id);

  private onToggle = () => {
    this.isExpend = !this.isExpend;
    this._refresh();
  };

  /**
   * The owner's callback is looked up only when the deletion reports back, so it is the one from
   * the props of that moment.
   */
  private onDelete = () =>
    confirm('确定要删除吗？', () => deleteOwn(this, this.deletion, () => this.props.onDeleted()));

  override renderArea() {
    const { data, isFirst, isAsker, showsLinks, onReply } = this.props;
    const { content, user_nick, to_user_nick, is_mine } = data;
    // The limit itself still fits: 85 characters are shown whole and without a link, while 86 are
    // cut to the first 85 plus dots. The link depends on the length alone, so it remains after
    // unfolding and can fold the text again.
    const isLong = content.length > FOLD;
    const shown = isLong && !this.isExpend ? `${content.slice(0, FOLD)}...` : content;
    return (
      <View style={[!isFirst && styles.next, restOf(this.deletion)]}>
        <View style={styles.head}>
          <Text style={styles.name} numberOfLines={1}>
            {user_nick}
          </Text>
          {isAsker && <Text style={styles.asker}>提问者</Text>}
          {showsLinks && (
            <Text
              style={styles.link}
              accessibilityRole="button"
              onPress={() => (is_mine ? this.onDelete() : onReply(data))}
            >
              {is_mine ? '删除' : '回复'}
            </Text>
          )}
        </View>
        <Text style={styles.text}>
          回复<Text style={styles.to}>{to_user_nick}</Text>：{shown}
          {isLong && (
            <Text style={styles.fold} accessibilityRole="button" onPress={this.onToggle}>
              {this.isExpend ? ' 收起' : ' 全部'}
            </Text>
          )}
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  next: {
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EAEAEA',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: {
    flexShrink: 1,
    fontSize: Variable.font13,
    fontWeight: '600',
    color: Variable.black_five,
  },
  asker: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: Variable.light_oragge,
    fontSize: Variable.font10,
    lineHeight: 15,
    color: Variable.light_oragge,
  },
  link: { marginLeft: 'auto', paddingLeft: 12, fontSize: Variable.font12, color: Colour.faint },
  text: { marginTop: 4, fontSize: Variable.font14, lineHeight: 21, color: Variable.greyish_brown },
  to: { color: Variable.light_oragge },
  fold: { color: Colour.link },
});
