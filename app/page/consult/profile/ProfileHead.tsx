/*
 * Lays out the top of a counsellor's profile from one record: a banner, and over its lower edge a
 * card with name, level, certificates, tags and a last row of facts with the price. It keeps no
 * state and reports nothing back. Fact is the small building block of that last row.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { Pattern } from '../codes';
import type { ConsultantRecord } from '../records';
import { yuan } from '../rules';
import { LevelBadge } from '../sections/LevelBadge';

/** Who the counsellor is, and what a consultation costs. */
export function ProfileHead({ info }: { info: ConsultantRecord }) {
  // The price row cuts the first character off what yuan returns, because the unit is written
  // behind the number there: '￥1.234' becomes '1.234元'. A change to the sign in yuan must be
  // matched here.
  const { name, avatar, level, level_name, level_price, pattern, loc_name } = info;
  // True for the exact way and for Pattern.both, so a record with both shows two facts and one
  // with video shows just the first. A code outside Pattern shows neither.
  const offers = (way: number) => pattern === way || pattern === Pattern.both;
  return (
    <View>
      <Image source={Images.pic_consult_banner} style={styles.banner} />
      <View style={styles.card}>
        <View style={styles.frame}>
          <Avatar uri={avatar} style={styles.avatar} />
        </View>
        <View style={styles.who}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <LevelBadge big level={level} name={level_name} />
        </View>
        <Text style={styles.certificate}>{info.certificate_name?.join(' | ')}</Text>
        <View style={styles.tags}>
          {info.tag_name?.map((tag) => (
            <Text key={tag} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
        <View style={styles.facts}>
          {offers(Pattern.video) && <Fact icon="videos" text="视频咨询" />}
          {offers(Pattern.face) && <Fact icon="face" text="面对面咨询" />}
          {!!loc_name && <Fact icon="dingwei" text={loc_name} />}
          <Text style={styles.price}>
            {yuan(level_price).slice(1)}元<Text style={styles.unit}>/次</Text>
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The line may shrink and is cut with an ellipsis, so a long place name gives way and the price at
 * the end of the row keeps its width.
 */
const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <IconFont name={icon} size={13} color={Variable.basalt_grey} />
    <Text style={styles.factText} numberOfLines={1}>
      {text}
    </Text>
  </View>
);

/**
 * The banner keeps the picture's ratio of 1125 to 260: a width of 375 gives a height of about 87.
 * The white frame is 64 + 2 * 4 = 72 wide, so a radius of 36 makes it a circle and a top of -36
 * lifts half of it above the card. It ends 88 from the card's right edge, and the name row stops
 * at 16 + 90 = 106, which keeps the two apart. Change these sizes together.
 */
const styles = StyleSheet.create({
  banner: { width: Variable.wWdith, height: (Variable.wWdith * 260) / 1125 },
  card: {
    marginTop: -20,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderBottomWidth: 8,
    borderBottomColor: Colour.page,
    backgroundColor: Variable.white,
  },
  frame: {
    position: 'absolute',
    top: -36,
    right: 16,
    padding: 4,
    borderRadius: 36,
    backgroundColor: Variable.white,
  },
  avatar: { width: 64, height: 64, borderRadius: 32, overflow: 'hidden' },
  who: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 90 },
  name: { flexShrink: 1, fontSize: Variable.font22, fontWeight: '600', color: Variable.black_five },
  certificate: {
    marginTop: 10,
    fontSize: Variable.font12,
    lineHeight: 18,
    color: Variable.dark_grey,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  tag: {
    paddingHorizontal: 10,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.dark_grey,
    backgroundColor: '#E6EDF3',
  },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Variable.light_grey,
  },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  factText: { flexShrink: 1, fontSize: Variable.font12, color: Variable.dark_grey },
  price: {
    marginLeft: 'auto',
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.light_oragge,
  },
  unit: { fontSize: Variable.font12, fontWeight: '400' },
});
