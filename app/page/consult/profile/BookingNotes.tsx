/*
 * Lists the fixed notes on reply times, changes and missed hours, each with an icon, a title and a
 * text. They come as a bare array without a view around them, so the parent decides how they are
 * laid out.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/**
 * The title also serves as the React key, so no two notes may share one. The order here is the
 * order on the screen.
 */
const NOTES: [icon: IconName, title: string, text: string][] = [
  ['hysc', '回应时长', '咨询师将在接到订单的24小时内进行确认，请您耐心等待。'],
  [
    'bgyysm',
    '变更预约说明',
    '咨询师确认您的咨询预约后，如需变更/取消预约，需要在预约开始前至少24小时向咨询服务顾问电话或者微信提出；如需更换咨询师，需要在预约开始前至少72小时提出。如未按规定进行变更/取消操作，您的咨询将按照约定时间开始并计费。',
  ],
  [
    'syccsm',
    '爽约/迟到说明',
    '咨询开始后，来访者需遵循咨询设置和双方约定。早到不会提前开始，迟到仍然按时结束。早到、迟到、爽约都视为占用咨询时间。',
  ],
];

/** What whoever books should know. */
export const BookingNotes = () =>
  NOTES.map(([icon, title, text]) => (
    <View key={title} style={styles.note}>
      <View style={styles.noteTitle}>
        <IconFont name={icon} size={16} color={Variable.light_oragge} />
        <Text style={styles.noteName}>{title}</Text>
      </View>
      <Text style={styles.noteText}>{text}</Text>
    </View>
  ));

const styles = StyleSheet.create({
  note: { marginBottom: 16 },
  noteTitle: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 6 },
  noteName: { fontSize: Variable.font14, fontWeight: '500', color: Variable.black_five },
  noteText: { fontSize: Variable.font13, lineHeight: 21, color: Variable.dark_grey },
});
