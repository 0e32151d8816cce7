/*
 * Shows a question the user cares about: a press on it opens the answers, and a button takes the
 * care back. The button goes through a Toggle, which sends the request and passes the outcome to
 * `show`. The row doesn't hide itself; it calls `onDrop` and leaves the removal to whoever owns
 * the list.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { plainText } from '@/common/util/plainText';
import { Toggle } from '@/common/util/Toggle';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Common } from '@/core/stores/Common';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { AskRecord } from './records';

type Props = { data: AskRecord; onDrop: () => void };

export class CareQuestionRow extends Area<Props> {
  private onPress = () => {
    // Set before navigating, so that the name is already in place when the detail page opens.
    Common.setAskRouteName('CareHome');
    this.naviTo('AnswerDetail', { askID: this.props.data.id });
  };

  private care = new Toggle({
    owner: this,
    // The request names the question and its asker but not the state that is wanted; the reply's
    // `active` tells which one came out. The props are read at sending, so they are the current
    // ones.
    send: () => {
      const { id: ask_id, ask_user_id } = this.props.data;
      return this.queryOnce<{ active?: boolean }>('/qanda/care', { ask_id, ask_user_id });
    },
    // True leaves the row as it is; false means the care is gone, and the parent is told.
    show: (isCared) => isCared || this.props.onDrop(),
    refused: '操作失败，请稍后再试',
  });

  override renderArea() {
    const { title, content, thumb, num_care, num_ans } = this.props.data;
    return (
      <View style={styles.row}>
        <TouchableOpacity activeOpacity={0.8} accessibilityRole="button" onPress={this.onPress}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.question}>
            <Text style={styles.content} numberOfLines={3}>
              {plainText(content)}
            </Text>
            {thumb ? <CacheImage source={{ uri: thumb }} style={styles.picture} /> : null}
          </View>
          <Text style={styles.counts}>{`${num_care}人关心  •  ${num_ans}个回答`}</Text>
        </TouchableOpacity>
        <Button
          small
          outlined
          text="取消关心"
          style={styles.cancel}
          onPress={() => this.care.turn(false)}
        />
      </View>
    );
  }
}

/**
 * `cancel` lies over the right end of the counts line but outside the touchable part, so pressing
 * it doesn't open the question as well.
 */
const styles = StyleSheet.create({
  row: {
    marginTop: 1,
    paddingTop: 13,
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
  },
  title: { fontSize: Variable.font15, lineHeight: 22, color: '#2E2E2F' },
  question: { flexDirection: 'row', gap: 12, marginTop: 4 },
  content: { flex: 1, fontSize: Variable.font14, lineHeight: 21, color: '#545454' },
  picture: { width: 64, height: 64, borderRadius: 8 },
  counts: { fontSize: Variable.font12, lineHeight: 48, color: Colour.faint },
  cancel: { position: 'absolute', right: 16, bottom: 9 },
});
