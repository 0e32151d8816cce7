/*
 * Shows the memberships as a swipeable carousel and keeps its position in step with the parent's
 * tier. A swipe reports through `refreshParent` when a card settles; a tap on a card or in the
 * title bar goes through `snapToItem`, which moves the carousel first. The position here and the
 * parent's `defaultVipIndex` may therefore differ for a moment while a card is on its way.
 */
import { ImageBackground, Pressable, StyleSheet, Text } from 'react-native';

import { Money } from '@/common/util/Money';
import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { MembershipGoods } from '../records';
import { Tier } from '../rules';
import type { VipHome } from '../VipHome';
import { isMember } from './rules';

/**
 * The card is 15 narrower than the carousel's item. On a screen 375 wide the item is 315, the card
 * 300 and its height 300 * 114 / 316, about 108.
 */
const CARD_WIDTH = 0.84 * Variable.wWdith - 15;
const CARD_HEIGHT = (CARD_WIDTH * 114) / 316;

/** A card for each tier. The page follows the card that comes to rest. */
export class VipCardSwipe extends CarouselView<MembershipGoods, { parent: VipHome }> {
  private index = this.firstCard();
  private glide?: ReturnType<typeof setTimeout>;

  /**
   * Someone who isn't a member and came without `showCourseVip1` starts on the course card even if
   * the parent has chosen the camp. The position is then 0 and the parent's tier 1, until the
   * timer in `didMount` slides to 1.
   */
  private firstCard(): Tier {
    const { data, param, defaultVipIndex = Tier.camp } = this.props.parent;
    return isMember(data.user?.vip) || param.showCourseVip1 ? defaultVipIndex : Tier.course;
  }

  protected override didMount() {
    // Whatever card came first: what is in front is what the footer sells.
    this.glide = setTimeout(() => this.snapToItem(this.props.parent.defaultVipIndex!), 300);
    // Keeps the timer from firing once the page is being left.
    this.whenLeaving(() => clearTimeout(this.glide));
  }

  /**
   * `vips` has the camp first. Swapping the two makes a card's position equal its `Tier` number,
   * on which `snapToItem`, `refreshParent` and `renderOne` rely.
   */
  override getData() {
    const [camp, course] = this.props.parent.data.vips;
    return [course, camp].filter((goods) => goods !== undefined);
  }

  snapToItem(index: Tier): void {
    clearTimeout(this.glide); // who has chosen already is not led elsewhere
    // Has to be read before `index` is overwritten, or it would be true for whatever card is asked
    // for.
    const isInFront = this.index === index;
    this.index = index;
    this._refresh();
    // A card that needn't move never comes to rest.
    if (isInFront && this.props.parent.defaultVipIndex !== index) this.props.parent.onTier(index);
  }

  /**
   * An arrow property, so that `this` survives being handed over as a callback. A position other
   * than the course's counts as the camp.
   */
  private refreshParent = (index: number) => {
    this.index = index === Tier.course ? Tier.course : Tier.camp;
    this.props.parent.onTier(this.index);
    this._refresh();
  };

  override selfProps() {
    return {
      ...super.selfProps(),
      width: 0.84 * Variable.wWdith,
      height: CARD_HEIGHT,
      index: this.index,
      onSnapToItem: this.refreshParent,
    };
  }

  override renderOne({ item, index }: { item: MembershipGoods; index: number }) {
    const isCourse = index === Tier.course;
    const picture = isCourse ? Images.pic_vip_coursebg1 : Images.pic_vip_senior1;
    return (
      // The card beside the current one looks in from the edge, and a tap brings it.
      <Pressable onPress={() => this.snapToItem(isCourse ? Tier.course : Tier.camp)}>
        <ImageBackground source={picture} resizeMode="stretch" style={styles.card}>
          <Text style={styles.name}>{item.name}</Text>
          <Text style={styles.price}>
            {Money.plain(item.price)}
            <Text style={styles.year}> /年</Text>
          </Text>
          <Text style={styles.desc} numberOfLines={1}>
            {item.desc}
          </Text>
        </ImageBackground>
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    alignSelf: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  name: { fontSize: Variable.font17, lineHeight: 22, fontWeight: '600', color: '#5B3A1E' },
  price: { fontSize: Variable.font26, lineHeight: 30, fontWeight: '600', color: '#5B3A1E' },
  year: { fontSize: Variable.font13, fontWeight: '400' },
  desc: {
    flexShrink: 0,
    maxWidth: '72%',
    fontSize: Variable.font12,
    lineHeight: 16,
    color: '#7A5636',
  },
});
