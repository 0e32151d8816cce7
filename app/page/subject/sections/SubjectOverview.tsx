/*
 * Draws the text part of a subject: name, description if there is one, and the numbered points
 * under their heading. A subject without points gets no heading; Boolean() matters there, because
 * a bare length of 0 would be rendered as text outside a Text, which React Native does not allow.
 */
import { StyleSheet, Text, View } from 'react-native';

import { UI } from '@/common/widgets/lists/UI';
import { Variable } from '@/design/Variable';

import type { SubjectRecord } from '../records';
import { SubjectHeading } from './SubjectHeading';

/** What the subject is about, and what parents take home. */
export const SubjectOverview = ({ subject }: { subject?: SubjectRecord }) => (
  <View style={styles.block}>
    <Text style={styles.name}>{subject?.name}</Text>
    {subject?.desc ? <Text style={styles.desc}>{subject.desc}</Text> : null}
    {Boolean(subject?.point?.length) && <SubjectHeading text="你将收获" />}
    {subject?.point?.map((point, index) => (
      <View key={index} style={styles.point}>
        {UI.circle(17, 11, index + 1, styles.badge)}
        <Text style={styles.pointText}>{point}</Text>
      </View>
    ))}
  </View>
);

/**
 * The badge sits level with the first line of its point: (26 line height − 17 passed to UI.circle)
 * / 2 = 4.5.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 18, paddingHorizontal: 15 },
  name: {
    fontSize: Variable.font19,
    lineHeight: 27,
    fontWeight: '500',
    color: Variable.black_three,
  },
  desc: { marginTop: 8, fontSize: Variable.font14, lineHeight: 20, color: Variable.basalt_grey },
  point: { flexDirection: 'row', gap: 10, marginBottom: 10 },
  badge: { marginTop: 4.5, backgroundColor: Variable.greyish_brown },
  pointText: { flex: 1, fontSize: Variable.font15, lineHeight: 26, color: Variable.black_five },
});
