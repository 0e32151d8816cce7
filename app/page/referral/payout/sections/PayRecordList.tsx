import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { List, type ListRow } from '@/common/widgets/lists/List';
import { Variable } from '@/design/Variable';

import type { BluePayRecord } from '../records';
import { recordTexts } from '../rules';

export class PayRecordList extends List<BluePayRecord> {
  override selfProps() {
    return { ...super.selfProps(), style: styles.list };
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item, index }: ListRow<BluePayRecord>) {
    return <PayRecordRow data={item} isFirst={index === 0} />;
  }
}

function PayRecordRow({ data, isFirst }: { data: BluePayRecord; isFirst: boolean }) {
  const { title, note, isProcessing, value } = recordTexts(data);
  return (
    <View style={[styles.row, isFirst && styles.first]}>
      <View style={styles.line}>
        <Text style={styles.title}>
          {title}
          {note && <Text style={isProcessing ? styles.processing : styles.failed}> {note}</Text>}
        </Text>
        <Text style={styles.value}>{value}</Text>
      </View>
      <Text style={styles.time}>{dayjs.unix(data.time_check).format('YYYY.MM.DD HH:mm')}</Text>
      <Hr marginLeft={15} lineStyle={styles.hairline} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: Variable.background_normal },
  row: { backgroundColor: Variable.white },
  first: { marginTop: 10 },
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 14,
    paddingHorizontal: 15,
  },
  title: { flex: 1, fontSize: Variable.font15, lineHeight: 22, color: Variable.black_five },
  processing: { fontSize: Variable.font13, color: Variable.clear_blue_two },
  failed: { fontSize: Variable.font13, color: Variable.brownish_orange },
  value: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.brownish_orange,
  },
  time: {
    marginTop: 4,
    marginBottom: 13,
    marginHorizontal: 15,
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
  },
  hairline: { backgroundColor: Variable.light_grey },
});
