/*
 * Draws each point as a row with a numbered circle, counted from 1, before its text. The text is
 * also the row's key, so the points of a lecture have to differ.
 */
import { StyleSheet, Text, View } from 'react-native';

import { UI } from '@/common/widgets/lists/UI';
import { Variable } from '@/design/Variable';

/** What a lecture is about, point by point. */
export const LiveDesc = ({ point }: { point: string[] }) => (
  <View style={styles.points}>
    {point.map((text, index) => (
      <View key={text} style={styles.point}>
        {UI.circle(17, Variable.font11, index + 1, styles.badge)}
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` on the text makes long points wrap beside the circle instead of running past the edge.
 */
const styles = StyleSheet.create({
  points: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  point: { flexDirection: 'row', marginBottom: 10 },
  badge: { marginTop: 3, backgroundColor: Variable.pinkish_grey },
  text: {
    flex: 1,
    marginLeft: 8,
    fontSize: Variable.font15,
    lineHeight: 23,
    color: Variable.black_five,
  },
});
