/*
 * Lists the parent's earlier uploads, one row each, on top of a paged list that is given the row
 * and the separator here. A row takes its wording and colour from recordLine and adds a reason
 * when the upload was rejected.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { WeeklyShareUpload } from '../records';
import { recordLine } from '../rules';

export class ShareRecordList extends PagedList<WeeklyShareUpload> {
  override renderSeparator() {
    // The rows draw their own bottom line, so a separator would double it.
    return null;
  }

  override renderRow({ item }: ListRow<WeeklyShareUpload>) {
    return <ShareRecordItem data={item} />;
  }
}

function ShareRecordItem({ data }: { data: WeeklyShareUpload }) {
  // A missing reason becomes an empty string; without the default the row would print "undefined"
  // after the colon.
  const { name, status, activity_time, time_create, notes = '' } = data;
  // Uploads use the record's scale, so reviewLine would misread them: 0 means passed here but
  // gives an empty text there. A status of -2 yields the red text and, below, the reason box.
  const { text, color } = recordLine(status);
  return (
    <View style={styles.row}>
      <View style={styles.content}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={[styles.review, { color }]}>{text}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.week}>{activity_time}</Text>
          <Text style={styles.time}>{time_create}</Text>
        </View>
        {status === -2 && (
          <View style={styles.reason}>
            <Text style={styles.reasonText}>{`未通过原因：${notes}`}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The side padding is on the row and the border on the content inside it, so the line stops 16
 * points short of either edge.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, backgroundColor: Variable.white },
  content: {
    gap: 8,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colour.line,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flex: 1, fontSize: Variable.font14, lineHeight: 20, color: Variable.black_five },
  review: { fontSize: Variable.font14, lineHeight: 20, fontWeight: '500' },
  week: { flexShrink: 1, fontSize: Variable.font12, fontWeight: '300', color: Variable.warm_grey },
  time: { fontSize: Variable.font12, color: '#CBCBCB' },
  reason: { padding: 8, borderRadius: 8, backgroundColor: Variable.background_new },
  reasonText: { fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
});
