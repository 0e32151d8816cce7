import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { Count } from '../feed/Count';
import type { QaListEntry } from '../records';

/** By the writer's role. */
const BADGES: Record<number, number | object | undefined> = {
  2: Images.sns_vip,
  3: Images.instructor_icon,
};

/** A parent's question that was found, with its first answer. */
export class QaSearchItem extends Area<{ data: QaListEntry }> {
  private onPress = () => {
    const { id: askID, title } = this.props.data.ask;
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    GA.event('EVENT_CLICK_QA_POST', title);
    this.naviTo('AnswerDetail', { askID });
  };

  override renderArea() {
    const { title, thumb, num_care, num_ans } = this.props.data.ask;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        <Text style={styles.title}>{title}</Text>
        {thumb ? <CacheImage source={{ uri: thumb }} style={styles.picture} /> : null}
        {this.renderAnswer()}
        <View style={styles.counts}>
          <Count picture={Images.iconLike} number={num_care} label="人关心" />
          <Count picture={Images.iconComment} number={num_ans} label="个回答" />
        </View>
      </TouchableOpacity>
    );
  }

  private renderAnswer() {
    const { ask, ans } = this.props.data;
    // The service sends an empty record for an answer that nobody has written.
    if (!ans?.auth?.name)
      return <Text style={styles.none}>暂时还没有回答，快来写第一个回答吧。</Text>;
    const { avatar, name, role = 0 } = ans.auth;
    const badge = BADGES[role];
    return (
      <>
        <View style={styles.writer}>
          <View>
            <Avatar uri={avatar} style={styles.avatar} />
            {badge && <Image source={badge} style={styles.badge} />}
          </View>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.fact}>回答了这个问题</Text>
        </View>
        <Text style={styles.answer} numberOfLines={ask.thumb ? 3 : 2}>
          {ans.content}
        </Text>
      </>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: 16,
    borderBottomWidth: 10,
    borderBottomColor: Variable.background_new,
    backgroundColor: Variable.white,
  },
  title: {
    marginHorizontal: 16,
    fontSize: Variable.font16,
    lineHeight: 23,
    fontWeight: '600',
    color: Variable.black_five,
  },
  picture: { width: Variable.wWdith, height: 120, marginTop: 10 },
  writer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    marginHorizontal: 16,
  },
  avatar: { width: 28, height: 28, borderRadius: 14, overflow: 'hidden' },
  badge: { position: 'absolute', right: -3, bottom: -2, width: 13, height: 13 },
  name: { flexShrink: 1, fontSize: Variable.font14, color: Variable.black_five },
  fact: { fontSize: Variable.font12, color: Variable.warm_grey },
  answer: {
    marginTop: 8,
    marginHorizontal: 16,
    fontSize: Variable.font14,
    lineHeight: 21,
    color: Variable.dark_grey,
  },
  none: {
    marginTop: 10,
    marginHorizontal: 16,
    fontSize: Variable.font13,
    color: Variable.warm_grey,
  },
  counts: { flexDirection: 'row', gap: 16, marginTop: 12, marginHorizontal: 16 },
});
