import { StyleSheet, Text, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { Variable } from '@/design/Variable';

import type { SectionProps } from './SectionProps';

/** The course at a glance, right under the player. */
export const CourseOverview = ({ parent }: SectionProps) => {
  const { info } = parent.data;
  const hasAge = info.ctype !== 2 && info.ctype !== 3 && !parent.param.isHideAge;
  return (
    <View style={styles.block}>
      <Text style={styles.name} accessibilityRole="header">
        {info.name}
      </Text>
      <Text style={styles.totals}>
        总时长 {Format.formatTime(info.total_duration)} · {info.stats_learned}人学习 ·{' '}
        {info.stats_shared}人分享
      </Text>
      <View style={styles.labels}>
        {hasAge && renderLabel(info.age_group_new || info.age_group)}
        {info.ctype === 1 && renderLabel(info.ccate)}
      </View>
    </View>
  );
};

const renderLabel = (text: string | number) =>
  text ? (
    <Text style={styles.label} numberOfLines={1}>
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  block: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  name: {
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_five,
  },
  totals: { marginTop: 6, fontSize: Variable.font12, color: Variable.basalt_grey },
  labels: { flexDirection: 'row', marginTop: 10 },
  label: {
    flexShrink: 1,
    height: 22,
    marginRight: 8,
    paddingHorizontal: 10,
    borderRadius: 11,
    fontSize: Variable.font11,
    lineHeight: 22,
    color: Variable.dark_grey,
    backgroundColor: '#F5F5F7',
  },
});
