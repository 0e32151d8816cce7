import { Pressable, StyleSheet, Text, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { CacheImage } from '@/common/widgets/CacheImage';
import { TagPills } from '@/common/widgets/TagPills';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionRecord } from '../records';
import { answerIcon } from '../rules';
import { latest } from './rules';

const ANSWERED = 0;

/** A question that the user has put to the experts. */
export class QuestionItem extends Area<{ data: ExpertQuestionRecord }> {
  private onPress = () => {
    const { id, status } = this.props.data;
    if (status === ANSWERED) this.naviTo('ExpertQuestionDetail', { id });
    else this.showMsg('暂无回答内容~');
  };

  override renderArea() {
    const { questioner_info, qus_content, status, child_age } = this.props.data;
    return (
      <Pressable style={styles.card} accessibilityRole="button" onPress={this.onPress}>
        {questioner_info && (
          <View style={styles.asker}>
            <CacheImage source={{ uri: questioner_info.avatar }} style={styles.avatar} />
            <Text style={styles.name} numberOfLines={1}>
              {questioner_info.name}
            </Text>
          </View>
        )}
        <Text style={styles.content} numberOfLines={3}>
          {trimAll(qus_content)}
        </Text>
        {status === ANSWERED ? this.renderAnswer() : this.renderNoAnswser()}
        <TagPills tags={[`${child_age}岁`]} />
        {this.renderFree()}
      </Pressable>
    );
  }

  private renderAnswer() {
    const { link, expert_name } = this.props.data;
    return (
      <View style={styles.box}>
        <IconFont name={answerIcon(!!link)} size={16} color={Variable.light_oragge} />
        <Text style={styles.invitation}>{link ? '点击收听专家支招' : '点击查看专家支招'}</Text>
        <Text style={styles.expert} numberOfLines={1}>{`回答专家：${expert_name}`}</Text>
        <IconFont name="ViewMore" size={14} color={Variable.warm_grey} />
      </View>
    );
  }

  private renderNoAnswser() {
    return (
      <View style={styles.box}>
        <IconFont name="ExpertPoint" size={16} color={Variable.light_oragge} />
        <Text style={[styles.invitation, styles.waiting]}>
          {`专家最晚${latest(this.props.data.rank_ans_time)}回答您的问题，请耐心等待哦`}
        </Text>
      </View>
    );
  }

  private renderFree() {
    return this.props.data.is_free ? <Text style={styles.free}>限时免费</Text> : null;
  }
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginTop: 12,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  asker: { flexDirection: 'row', alignItems: 'center', marginBottom: 10, marginRight: 64 },
  avatar: { width: 24, height: 24, borderRadius: 12, overflow: 'hidden' },
  name: { flex: 1, marginLeft: 8, fontSize: Variable.font13, color: Variable.warm_grey },
  content: { fontSize: Variable.font15, lineHeight: 23, color: Variable.black_five },
  box: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginVertical: 12,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Variable.background_new,
  },
  invitation: { fontSize: Variable.font12, color: Variable.dark_grey },
  waiting: { flex: 1, lineHeight: 18 },
  expert: { flex: 1, textAlign: 'right', fontSize: Variable.font12, color: Variable.warm_grey },
  free: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    lineHeight: 22,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.white,
    backgroundColor: '#FF5A48',
  },
});
