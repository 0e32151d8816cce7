/*
 * Draws a course pack as a tappable row: picture at the left; name, description and counts at the
 * right; below them the price or, for a visitor, an invitation to learn. Wording, corner radius,
 * side margin and the number of name lines are protected fields that the drawing reads at render
 * time, so a subclass changes the look by overriding values and leaves the layout alone. Small
 * render methods serve as further places to override. A tap opens the detail page with the pack's
 * id.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { CoursePackRecord } from '../records';

export type PackProps = { data: CoursePackRecord };

/** The row of a course pack on the page of a college. */
export class CollegeCoursePackItem<Props extends PackProps = PackProps> extends Area<Props> {
  /**
   * Goes straight behind buy_num, so 25 buyers read as 25人已学习. A subclass's value is set after the
   * base constructor has run, so read these fields while rendering and not in a constructor.
   */
  protected learners = '人已学习';
  protected nameLines = 1;
  protected free = '会员免费学';
  protected corner = 7;
  protected margin = 0;

  /**
   * Being an arrow function, it keeps its `this` when handed to the touchable. It reads the props
   * at the tap, so a row given another pack opens that one.
   */
  private onPress = () => this.naviTo('CourseBagDetail', { courseBagId: this.props.data.id });

  /**
   * Name and description both pass through here, so an override can return marked-up text for
   * them. What it returns is placed inside a Text.
   */
  protected renderText(text: string): ReactNode {
    return text;
  }

  protected renderPicture() {
    const { banner } = this.props.data;
    return (
      <CacheImage
        source={{ uri: banner }}
        style={[styles.picture, { borderRadius: this.corner }]}
      />
    );
  }

  /**
   * The visitor state is read anew at each render; nothing here redraws the row when it changes.
   */
  protected renderOffer() {
    if (LoginState.getVisitorState()) return <Text style={styles.learn}>立即学习&gt;</Text>;
    return this.renderPrice();
  }

  override renderArea() {
    const { data: pack } = this.props;
    // Just the number -1 hides the pack. A missing value, 0 or 1 still gives a row.
    if (pack.is_public === -1) return null;
    return (
      <TouchableOpacity
        style={[styles.row, { marginHorizontal: this.margin }]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPress}
      >
        {this.renderPicture()}
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={this.nameLines}>
            {this.renderText(pack.name)}
          </Text>
          <Text style={styles.desc} numberOfLines={1}>
            {this.renderText(pack.desc)}
          </Text>
          <Text style={styles.counts} numberOfLines={1}>
            共{pack.chapter_num}讲 · {pack.buy_num}
            {this.learners}
          </Text>
          {this.renderOffer()}
        </View>
      </TouchableOpacity>
    );
  }

  protected renderPrice() {
    // The comparison with 0 is strict: a vip_price of 0 shows the words of `free`, while other
    // values go through Money.short into the sentence about the yearly members' price.
    const { price, vip_price } = this.props.data;
    return (
      <View style={styles.prices}>
        <Text style={styles.unit}>
          ￥<Text style={styles.price}>{Money.short(price)}</Text>
        </Text>
        <View style={styles.tag}>
          <Text style={styles.tagText} numberOfLines={1}>
            {vip_price === 0 ? this.free : `年卡会员${Money.short(vip_price)}元学`}
          </Text>
        </View>
      </View>
    );
  }
}

/** The same on the page of an ability topic. */
export class AbilityCoursePackItem extends CollegeCoursePackItem {
  /**
   * Only wording and measures differ here. The margin of 16 indents the row itself, where the base
   * class leaves that to whatever surrounds it.
   */
  protected override learners = '人加入学习';
  protected override corner = 4;
  protected override margin = 16;
}

const ORANGE = Colour.accent;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16, backgroundColor: Variable.white },
  picture: { width: 100, height: 120 },
  texts: { flex: 1, marginLeft: 10, justifyContent: 'space-between' },
  name: {
    fontSize: Variable.font15,
    lineHeight: 22,
    fontWeight: '500',
    color: Variable.black_five,
  },
  desc: { fontSize: Variable.font12, lineHeight: 18, color: Variable.dark_grey },
  counts: { fontSize: Variable.font11, lineHeight: 16, color: Variable.basalt_grey },
  learn: { fontSize: Variable.font14, lineHeight: 24, color: ORANGE },
  /** On a narrow phone the members' price has a line of its own. */
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  unit: { fontSize: Variable.font11, fontWeight: '600', color: ORANGE },
  price: { fontSize: Variable.font17 },
  tag: {
    height: 24,
    paddingHorizontal: 6,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#ffe799',
  },
  tagText: { fontSize: Variable.font11, color: Variable.sepia },
});
