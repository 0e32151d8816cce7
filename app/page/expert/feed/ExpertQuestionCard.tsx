import { Pressable, StyleSheet, Text, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { CacheImage } from '@/common/widgets/CacheImage';
import { TagPills } from '@/common/widgets/TagPills';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { openAnswer } from '../openAnswer';
import type { ExpertQuestionRecord, ExpertTag } from '../records';
import { answerIcon, childTags } from '../rules';

type Props = {
  data: ExpertQuestionRecord;
  /** The tag under which the question was found. */
  checkTag?: ExpertTag;
};

/** A question that an expert has answered. */
export class ExpertQuestionCard extends Area<Props> {
  private onPress = () => {
    const { data, checkTag } = this.props;
    const isHot = Number(checkTag?.id) === -1;
    void this.query('/expert/v2/follow_qus', { qus_id: data.id });
    GA.event(
      'expert',
      isHot ? 'EVENT_CLICK__EXPERTS_TABBAR_HOT_QUESTIONVIEW' : 'EVENT_CLICK__EXPERTS_TABBAR',
      checkTag?.name,
    );
    openAnswer(this, data.id);
  };

  override renderArea() {
    const { summary, qus_content, questioner_info, link, expert_name, is_free } = this.props.data;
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
        {summary ? <Text style={styles.summary}>{trimAll(summary)}</Text> : null}
        <Text style={styles.content} numberOfLines={3}>
          {trimAll(qus_content)}
        </Text>
        <View style={styles.foot}>
          <TagPills tags={childTags(this.props.data)} style={styles.tags} />
          <View style={styles.expert}>
            <IconFont name={answerIcon(!!link)} size={14} color={Variable.light_oragge} />
            <Text style={styles.expertName} numberOfLines={1}>{`回答专家：${expert_name}`}</Text>
            <IconFont name="RightArrow" size={10} color={Variable.light_oragge} />
          </View>
        </View>
        {is_free ? <Text style={styles.free}>限时免费</Text> : null}
      </Pressable>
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
  summary: {
    marginBottom: 6,
    fontSize: Variable.font16,
    lineHeight: 23,
    fontWeight: '600',
    color: Variable.black_five,
  },
  content: { fontSize: Variable.font14, lineHeight: 22, color: Variable.dark_grey },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  tags: { flex: 1 },
  expert: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#FFF1E7',
  },
  expertName: { flexShrink: 1, fontSize: Variable.font12, color: Variable.light_oragge },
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
