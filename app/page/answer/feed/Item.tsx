import type { ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { plainText } from '@/common/util/plainText';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { TagPills } from '@/common/widgets/parts/TagPills';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { QaListEntry } from '../records';
import { Count } from './Count';

type Props = {
  data: QaListEntry;
  style?: StyleProp<ViewStyle>;
  /** In place of the sign-in, when a visitor taps. */
  sentEvent?: () => void;
};

/** A parent's question in a list. */
export class Item extends Area<Props> {
  onPressItem(askID: number, isClickCare = false): void {
    const { data, sentEvent } = this.props;
    if (LoginState.getVisitorState()) {
      if (sentEvent) sentEvent();
      else this.showLogin({ name: 'AnswerDetail', params: { askID, isClickCare } });
      return;
    }
    const { mark, title } = data.ask;
    if (mark === 1) GA.event('EVENT_CLICK_CHOICENESS_POST', title);
    GA.event('EVENT_CLICK_QA_POST', title);
    this.naviTo('AnswerDetail', { askID });
  }

  /** Lists of search results mark what was looked for. */
  getSearchText(text: string): ReactNode {
    return text;
  }

  override renderArea() {
    const { ask } = this.props.data;
    return (
      <Pressable
        style={[styles.card, this.props.style]}
        accessibilityRole="button"
        onPress={() => this.onPressItem(ask.id)}
      >
        <View style={styles.asker}>
          <Avatar uri={ask.avatar} style={styles.avatar} />
          <Text style={styles.name} numberOfLines={1}>
            {ask.name}
          </Text>
          {ask.mark === 1 && <Image source={Images.tag_question_choice} style={styles.choice} />}
        </View>
        <Text style={styles.title}>{this.getSearchText(ask.title)}</Text>
        <View style={styles.question}>
          <Text style={styles.content} numberOfLines={3}>
            {this.getSearchText(plainText(ask.content))}
          </Text>
          {ask.thumb ? <CacheImage source={{ uri: ask.thumb }} style={styles.picture} /> : null}
        </View>
        <View style={styles.foot}>
          {!!ask.tag?.length && <TagPills tags={ask.tag.slice(0, 2)} style={styles.tags} />}
          <Pressable hitSlop={8} onPress={() => this.onPressItem(ask.id, true)}>
            <Count picture={Images.iconLike} number={ask.num_care} label="人关心" />
          </Pressable>
          <Count picture={Images.iconComment} number={ask.num_ans} label="个回答" />
        </View>
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 8,
    borderBottomColor: Variable.background_new,
    backgroundColor: Variable.white,
  },
  asker: { flexDirection: 'row', alignItems: 'center', height: 28 },
  avatar: { width: 24, height: 24, borderRadius: 12, overflow: 'hidden' },
  name: { flex: 1, marginLeft: 8, fontSize: Variable.font13, color: Variable.warm_grey },
  choice: { width: 36, height: 36, marginTop: 4 },
  title: {
    marginTop: 8,
    fontSize: Variable.font16,
    lineHeight: 23,
    fontWeight: '600',
    color: Variable.black_five,
  },
  question: { flexDirection: 'row', gap: 12, marginTop: 4 },
  content: { flex: 1, fontSize: Variable.font14, lineHeight: 21, color: Variable.dark_grey },
  picture: { width: 64, height: 64, borderRadius: 8, overflow: 'hidden' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 24, marginTop: 10 },
  tags: { flex: 1 },
});
