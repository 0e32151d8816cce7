import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { TagPills } from '@/common/widgets/TagPills';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { openAnswer } from '../openAnswer';
import type { ExpertQuestionRecord } from '../records';

/** Longer questions are folded. */
const FOLD = 60;
const ANSWERED = 0;

/** A question to the experts that was found. */
export class ExpertSearchCard extends Area<{ data: ExpertQuestionRecord }> {
  private isOpen = false;

  private toggle = () => {
    this.isOpen = !this.isOpen;
    this._refresh();
  };

  private onPress = () => openAnswer(this, this.props.data.id);

  override renderArea() {
    const { questioner_info, child_age, tags = [], is_free } = this.props.data;
    return (
      <TouchableOpacity
        style={styles.card}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        {questioner_info && (
          <View style={styles.asker}>
            <CacheImage source={{ uri: questioner_info.avatar }} style={styles.avatar} />
            <Text style={styles.name} numberOfLines={1}>
              {questioner_info.name}
            </Text>
          </View>
        )}
        {this.renderQuestion()}
        {this.renderAnswer()}
        <TagPills tags={[`${child_age}岁`, ...tags.slice(0, 2)]} />
        {is_free ? <Text style={styles.free}>限时免费</Text> : null}
      </TouchableOpacity>
    );
  }

  private renderQuestion() {
    const { qus_content = '' } = this.props.data;
    const isLong = qus_content.length > FOLD;
    return (
      <Text style={styles.question}>
        {isLong && !this.isOpen ? `${qus_content.slice(0, FOLD)}...` : qus_content}
        {isLong && (
          <Text style={styles.fold} accessibilityRole="button" onPress={this.toggle}>
            {this.isOpen ? ' 收起' : ' 展开'}
          </Text>
        )}
      </Text>
    );
  }

  private renderAnswer() {
    const { link, status, expert_name } = this.props.data;
    return (
      <View style={styles.answer}>
        <IconFont
          name={link ? 'AudioPause' : 'ExpertWord'}
          size={16}
          color={Variable.light_oragge}
        />
        <Text style={styles.invitation}>{link ? '点击收听专家支招' : '点击查看专家支招'}</Text>
        {status === ANSWERED && (
          <>
            <Text style={styles.expert} numberOfLines={1}>{`回答专家：${expert_name}`}</Text>
            <IconFont name="ViewMore" size={14} color={Variable.warm_grey} />
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  asker: { flexDirection: 'row', alignItems: 'center', marginBottom: 10, marginRight: 64 },
  avatar: { width: 24, height: 24, borderRadius: 12, overflow: 'hidden' },
  name: { flex: 1, marginLeft: 8, fontSize: Variable.font13, color: Variable.warm_grey },
  question: { fontSize: Variable.font15, lineHeight: 23, color: Variable.black_five },
  fold: { color: '#4D91F6' },
  answer: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginVertical: 12,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: Variable.background_new,
  },
  invitation: { fontSize: Variable.font12, color: Variable.dark_grey },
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
    backgroundColor: Variable.light_oragge,
  },
});
