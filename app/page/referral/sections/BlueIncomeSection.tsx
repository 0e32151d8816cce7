import dayjs from 'dayjs';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Avatar } from '@/common/widgets/media/Avatar';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { BlueIncomeRecord } from '../records';
import { maskBuyer, purchaseText } from '../rules';

/** What friends bought through the member's invitations. */
export const BlueIncomeSection = ({ list }: { list?: BlueIncomeRecord[] }) => (
  <View style={styles.card}>
    <Text style={styles.title}>分享成交记录</Text>
    {list?.length ? (
      <>
        <View style={[styles.row, styles.heads]}>
          <Text style={[styles.head, styles.who]}>传播记录</Text>
          <Text style={styles.head}>好友消费金额</Text>
          <Text style={[styles.head, styles.last]}>我的权益值</Text>
        </View>
        {list.map(renderItem)}
      </>
    ) : (
      renderEmpty()
    )}
  </View>
);

const renderItem = (record: BlueIncomeRecord) => (
  <View key={record.id} style={styles.item}>
    <View style={styles.row}>
      <Avatar uri={record.avatar} style={styles.avatar} />
      <Text style={[styles.phone, styles.who]} numberOfLines={1}>
        {maskBuyer(record.buy_phone)}
      </Text>
      <Text style={styles.amount}>消费{Money.exact(record.buy_amount)}元</Text>
      <Text style={[styles.income, styles.last]}>+{Money.exact(record.income)}</Text>
    </View>
    <Text style={styles.purchase}>
      {dayjs.unix(record.create_time).format('YYYY年MM月DD日，') + purchaseText(record.type)}
    </Text>
  </View>
);

const renderEmpty = () => (
  <View style={styles.empty}>
    <Image source={Images.pic_blue_empty} style={styles.picture} />
    <Text style={styles.hint}>
      {'还没有好友通过您购买APP会员，快去分享知识 邀请好友和新父母赚取奖学金（权益值）吧！'}
    </Text>
  </View>
);

/** The numbers of a row stand beside each other on the smallest phones, too. */
const isNarrow = Variable.wWdith < 375;
const small = isNarrow ? Variable.font11 : Variable.font12;

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 16,
    borderRadius: 10,
    backgroundColor: Variable.white,
  },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  who: { flex: 1 },
  heads: { marginTop: 12, marginBottom: 8 },
  head: { fontSize: Variable.font12, color: Variable.basalt_grey },
  item: {
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Variable.light_grey,
  },
  avatar: { width: 28, height: 28, borderRadius: 14, overflow: 'hidden' },
  phone: { fontSize: small, color: Variable.black_five },
  amount: { fontSize: small, color: Variable.dark_grey },
  last: { minWidth: 62, textAlign: 'right' },
  income: {
    fontSize: isNarrow ? Variable.font13 : Variable.font14,
    fontWeight: '600',
    color: Variable.light_oragge,
  },
  purchase: { marginTop: 6, fontSize: Variable.font12, color: Variable.basalt_grey },
  empty: { alignItems: 'center', paddingTop: 24, paddingBottom: 12 },
  picture: { width: 95, height: 95 },
  hint: {
    marginTop: 14,
    paddingHorizontal: 16,
    fontSize: Variable.font13,
    lineHeight: 20,
    textAlign: 'center',
    color: Variable.basalt_grey,
  },
});
