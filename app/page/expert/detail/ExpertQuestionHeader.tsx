/*
 * Lays out a question from top to bottom: the asker, the summary as a headline, the full text, the
 * tags and the surroundings. The asker, the summary and the surroundings are left out when the
 * record lacks them. The surroundings hang on the physical answer alone, so without it the
 * cultural and psychological ones don't appear either. The strings are tested with a ternary,
 * because `&&` would put an empty string straight into a View, where React Native wants text
 * inside a Text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { Avatar } from '@/common/widgets/media/Avatar';
import { TagPills } from '@/common/widgets/parts/TagPills';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionDetailRecord } from '../records';
import { questionTags } from '../rules';
import { DescBottom } from './DescBottom';

/** What was asked, and by whom. */
export const ExpertQuestionHeader = ({ data }: { data: ExpertQuestionDetailRecord }) => (
  <View style={styles.question}>
    {data.questioner_info && (
      <View style={styles.asker}>
        <Avatar uri={data.questioner_info.avatar} style={styles.avatar} />
        <Text style={styles.name} numberOfLines={1}>
          {data.questioner_info.name}
        </Text>
      </View>
    )}
    {data.summary ? <Text style={styles.summary}>{trimAll(data.summary)}</Text> : null}
    <Text selectable style={styles.content}>
      {data.content}
    </Text>
    <TagPills tags={questionTags(data)} style={styles.tags} />
    {data.physical_environment ? <DescBottom data={data} /> : null}
  </View>
);

/**
 * The avatar's radius is half its side, which makes it round. The name takes the rest of the row,
 * so a long one is cut there.
 */
const styles = StyleSheet.create({
  question: { padding: 16, backgroundColor: Variable.white },
  asker: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  avatar: { width: 28, height: 28, borderRadius: 14, overflow: 'hidden' },
  name: { flex: 1, marginLeft: 8, fontSize: Variable.font14, color: Variable.warm_grey },
  summary: {
    marginBottom: 8,
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.black_five,
  },
  content: { fontSize: Variable.font15, lineHeight: 25, color: Variable.greyish_brown },
  tags: { marginTop: 14 },
});
