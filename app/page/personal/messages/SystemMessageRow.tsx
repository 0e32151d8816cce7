/*
 * Draws a notification as a card with a title, a short text, an optional picture and a dot while
 * it is unread. The whole card is one button. A press first reports the message to the owner
 * through `onOpen` and then follows the scheme link that came with the message. The row keeps no
 * state, so the dot goes only when new data comes in.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { UnreadDot } from '@/common/widgets/parts/UnreadDot';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { SystemMessage } from './records';

type Props = { data: SystemMessage; onOpen: (message_id: number) => void };

/** One notification as a card, which leads to what it tells of. */
export class SystemMessageRow extends Area<Props> {
  /**
   * The owner is told before the screen changes. The id goes along with the link as well, so the
   * page that opens can tell which message led to it.
   */
  private onNaviDetail = (action: string) => {
    const { message_id } = this.props.data;
    this.props.onOpen(message_id);
    this.naviByScheme(action, { message_id });
  };

  override renderArea() {
    // `read` may be missing, a boolean, 0 or 1; a missing value and 0 both count as unread.
    const { content, read } = this.props.data;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.onNaviDetail(content.action)}
      >
        <Text style={styles.title} numberOfLines={2}>
          {content.title}
        </Text>
        <View style={styles.body}>
          <Text style={styles.desc} numberOfLines={2}>
            {content.desc}
          </Text>
          {!!content.img && <CacheImage source={{ uri: content.img }} style={styles.picture} />}
        </View>
        <View style={styles.foot}>
          <Text style={styles.more}>点击查看详情</Text>
          <IconFont name="RightArrow" size={14} color={Variable.basalt_grey} />
        </View>
        {!read && <UnreadDot corner="left" />}
      </TouchableOpacity>
    );
  }
}

/**
 * The text grows into what the picture leaves: with one it gives up 80 + 12, without one it has
 * the whole row.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
  title: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_five,
  },
  body: { marginTop: 8, marginBottom: 14, flexDirection: 'row', alignItems: 'flex-start' },
  desc: { flex: 1, fontSize: Variable.font14, lineHeight: 21, color: Variable.dark_grey },
  picture: { width: 80, height: 50, marginLeft: 12, borderRadius: 6 },
  foot: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Variable.light_grey,
  },
  more: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
