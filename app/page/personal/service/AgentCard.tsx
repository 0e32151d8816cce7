/*
 * Lays out a card in three parts: the agent's portrait and names, the QR code with a certification
 * mark, and a fixed footer. The parts are plain functions that AgentCard calls, not components, so
 * they hold no state and use no hooks. They are declared below it, which works because they are
 * called only on render, after the module has loaded.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { AgentInfo } from './records';

/** Who promotes the service, the code that leads there, and what the service is. */
export const AgentCard = ({ agent }: { agent: AgentInfo }) => (
  <View style={styles.card}>
    {headerInfo(agent)}
    {body(agent.qrcode)}
    {footerInfo()}
  </View>
);

/**
 * A missing or empty name or organisation becomes a single space, so its line keeps its height and
 * the header does not shift.
 */
const headerInfo = ({ avatar, name, agent }: AgentInfo) => (
  <View style={styles.header}>
    <Avatar uri={avatar} style={styles.avatar} />
    <View style={styles.person}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {name || ' '}
        </Text>
        <View style={styles.mark}>
          <Text style={styles.markText}>传播师</Text>
        </View>
      </View>
      <Text style={styles.agent}>{agent || ' '}</Text>
    </View>
  </View>
);

/**
 * The code is drawn from the address in the agent's record, in a centred box, with the mark below
 * it at the right.
 */
const body = (qrcode: string) => (
  <>
    <View style={styles.box}>
      <CacheImage source={{ uri: qrcode }} style={styles.code} />
    </View>
    <View style={styles.certified}>
      <IconFont name="Authenticate" size={55} color={Variable.brownish_orange} />
    </View>
  </>
);

/**
 * Takes no argument, as it is the same for each agent.
 */
const footerInfo = () => (
  <View style={styles.footer}>
    <Image source={Images.logo} style={styles.logo} />
    <Text style={styles.product}>Venlora</Text>
    <Text style={styles.slogan}>你的家庭育儿师</Text>
  </View>
);

/**
 * The name may shrink and is cut to one line, while the badge beside it has a fixed width of 51; a
 * long name therefore gives way before the badge does. The avatar's radius of 27.5 is half its
 * side, which makes it round.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_grey,
    borderRadius: 3,
    backgroundColor: Variable.white,
  },
  header: { flexDirection: 'row', gap: 15, marginTop: 25, marginHorizontal: 10 },
  avatar: { width: 55, height: 55, borderRadius: 27.5 },
  person: { flex: 1, justifyContent: 'space-around' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: Variable.font16, color: Variable.black_five },
  mark: {
    width: 51,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Variable.rosy_pink,
  },
  markText: { fontSize: Variable.font12, color: Variable.white },
  agent: { fontSize: Variable.font14, color: Variable.brown_grey },
  box: { width: 234, height: 236, marginTop: 28, marginBottom: 8, alignSelf: 'center' },
  code: { width: 234, height: 234 },
  certified: { alignSelf: 'flex-end', marginRight: 23 },
  footer: { height: 100, marginBottom: 25, paddingTop: 17, alignItems: 'center' },
  logo: { width: 35, height: 35 },
  product: { marginTop: 4, fontSize: Variable.font16, color: Variable.brown_grey },
  slogan: { fontSize: Variable.font15, color: Variable.pinkish_grey },
});
