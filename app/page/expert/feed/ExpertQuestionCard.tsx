/*
 * Shows one answered question as a card: who asked, the summary, the beginning of the text, the
 * child's tags and the expert who answered. The whole card is a single button. A press reports the
 * view to the service and to the statistics, then hands over to openAnswer, which gets this card
 * and the question's id. The tag under which the question was found serves those statistics and
 * isn't drawn.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { TagPills } from '@/common/widgets/parts/TagPills';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { openAnswer } from '../openAnswer';
import type { ExpertQuestionRecord, ExpertTag } from '../records';
import { answerIcon, childTags } from '../rules';
import { Asker, FreeTag, questionStyles } from '../sections/questionParts';

type Props = {
  data: ExpertQuestionRecord;
  /** The tag under which the question was found. */
  checkTag?: ExpertTag;
};

/** A question that an expert has answered. */
export class ExpertQuestionCard extends Area<Props> {
  /**
   * Reads the props at the time of the press, so a card that was given another question or tag
   * since then reports the present one.
   */
  private onPress = () => {
    const { data, checkTag } = this.props;
    // The id is converted first, so -1 counts both as a number and as a string. Without a tag the
    // conversion gives NaN, which equals nothing, and the ordinary event is sent.
    const isHot = Number(checkTag?.id) === -1;
    // Not awaited: the answer opens without waiting for the service to take the report.
    void this.sendReport('/expert/v2/follow_qus', { qus_id: data.id });
    GA.event(
      'expert',
      isHot ? 'EVENT_CLICK__EXPERTS_TABBAR_HOT_QUESTIONVIEW' : 'EVENT_CLICK__EXPERTS_TABBAR',
      checkTag?.name,
    );
    // Comes after the reports, so that both are under way before the page changes.
    openAnswer(this, data.id);
  };

  /**
   * The text is trimmed and held to three lines. The icon at the foot depends on whether the
   * answer has a link, passed on as a plain boolean.
   */
  override renderArea() {
    const { summary, qus_content, questioner_info, link, expert_name } = this.props.data;
    return (
      <Pressable style={questionStyles.card} accessibilityRole="button" onPress={this.onPress}>
        <Asker person={questioner_info} />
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
        <FreeTag data={this.props.data} />
      </Pressable>
    );
  }
}

/**
 * The tags take the free width of the foot. The expert's pill may shrink, and its name with it, so
 * a long name is cut and the arrow beside it keeps its place.
 */
const styles = StyleSheet.create({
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
});
