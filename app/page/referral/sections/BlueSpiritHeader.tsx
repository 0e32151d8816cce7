import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import type { Target } from '@/core/types';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { BlueHomeInfo } from '../records';
import { levelName, progress } from '../rules';

type Entry = {
  label: string;
  icon: keyof typeof Images;
  event: string;
  target: Target;
};

/** Who the member is, what was earned, and the ways to everything about the programme. */
export class BlueSpiritHeader extends Area<{ data: BlueHomeInfo }> {
  private open = (event: string, ...target: Target) => {
    GA.event(event);
    this.naviTo(...target);
  };

  override renderArea() {
    const { blue } = this.props.data;
    return (
      <>
        <ImageBackground source={Images.pic_blue_header} style={styles.header}>
          <Image source={Images.pic_blue_medal} style={styles.medal} />
          <View style={styles.who}>
            <Text style={styles.name} numberOfLines={1}>
              {blue.name}
            </Text>
            <View style={styles.rank}>
              <Text style={styles.level}>{levelName(blue.level)}</Text>
              <Text style={styles.number}>NO.{blue.id}</Text>
            </View>
            <Text style={styles.progress} numberOfLines={1}>
              {progress(blue)}
            </Text>
          </View>
        </ImageBackground>
        {this.renderSpread()}
        {this.renderBottom()}
      </>
    );
  }

  private renderSpread() {
    const { blue, vip_yq_num } = this.props.data;
    return (
      <View style={[styles.card, styles.spread]}>
        <View style={styles.figures}>
          {renderFigure('已将知识传播给(人)', vip_yq_num)}
          {renderFigure('累计获得权益值', Money.short(blue.income))}
          {renderFigure('待提现权益值', Money.short(blue.balance))}
        </View>
        <Button
          outlined
          text="兑换权益"
          style={styles.exchange}
          onPress={() => this.open('EVENT_CLICK_BLUE_BENEFIT', 'ExchangeBenefits')}
        />
      </View>
    );
  }

  private renderBottom() {
    const { blue, blue_link, rights_link, qa_link } = this.props.data;
    const entries: Entry[] = [
      {
        label: 'Quillet介绍',
        icon: 'icon_blue_intro',
        event: 'EVENT_CLICK_BLUE_INTRO',
        target: ['Browser', { url: blue_link }],
      },
      {
        label: '权益说明',
        icon: 'icon_blue_rights',
        event: 'EVENT_CLICK_BLUE_BENEFIT_INTRO',
        target: ['Browser', { url: rights_link }],
      },
      {
        label: '我的邀请码',
        icon: 'icon_blue_code',
        event: 'EVENT_CLICK_BLUE_CODE',
        target: ['InviteCode', { code: blue.invite_num }],
      },
      {
        label: '常见问题',
        icon: 'icon_blue_question',
        event: 'EVENT_CLICK_BLUE_QUES',
        target: ['Browser', { url: qa_link }],
      },
    ];
    return (
      <View style={[styles.card, styles.menu]}>
        {entries.map(({ label, icon, event, target }) => (
          <TouchableOpacity
            key={label}
            style={styles.entry}
            accessibilityRole="button"
            onPress={() => this.open(event, ...target)}
          >
            <Image source={Images[icon]} style={styles.icon} />
            <Text style={styles.label}>{label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    );
  }
}

const renderFigure = (label: string, value: number | string) => (
  <View style={styles.figure}>
    <Text style={[styles.value, { fontSize: sizeOf(String(value)) }]} numberOfLines={1}>
      {value}
    </Text>
    <Text style={styles.caption} numberOfLines={1}>
      {label}
    </Text>
  </View>
);

const WIDTH = Variable.wWdith;
const isNarrow = WIDTH < 375;
const FIGURE = (WIDTH - 44) / 3;
/** An amount shrinks before it loses digits; in the widest fonts each takes 0.7 of its height. */
const sizeOf = (text: string) => Math.min(Variable.font22, FIGURE / (0.7 * text.length));

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    gap: isNarrow ? 10 : 14,
    width: WIDTH,
    height: (WIDTH * 140) / 375,
    paddingTop: 24,
    paddingLeft: isNarrow ? 16 : 28,
    paddingRight: 10,
  },
  medal: { width: 58, height: 60 },
  who: { flex: 1 },
  name: { fontSize: Variable.font18, lineHeight: 24, fontWeight: '600', color: Variable.white },
  rank: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 3 },
  level: {
    paddingHorizontal: 8,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: Variable.font10,
    lineHeight: 16,
    color: '#7264B4',
    backgroundColor: Colour.gold,
  },
  number: { fontSize: Variable.font12, color: 'rgba(255,255,255,0.6)' },
  progress: { fontSize: Variable.font12, lineHeight: 17, color: Variable.white },
  card: { marginHorizontal: 16, borderRadius: 10, backgroundColor: Variable.white },
  spread: { marginTop: -26, paddingTop: 20, paddingBottom: 18 },
  figures: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: 6 },
  figure: { width: FIGURE, alignItems: 'center' },
  value: { lineHeight: 28, fontWeight: '600', color: Variable.black_five },
  caption: {
    marginTop: 4,
    fontSize: isNarrow ? Variable.font10 : Variable.font11,
    color: Variable.basalt_grey,
  },
  exchange: { width: WIDTH - 172, height: 36, marginTop: 18, alignSelf: 'center' },
  menu: { flexDirection: 'row', marginTop: 12, paddingVertical: 16 },
  entry: { flex: 1, alignItems: 'center' },
  icon: { width: 36, height: 36 },
  label: { marginTop: 8, fontSize: Variable.font12, color: Variable.black_five },
});
