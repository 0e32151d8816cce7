/*
 * Shows goods in two columns with a link to the whole shop below them. Both kinds of press build
 * an address in the rules module, with the token from LoginToken, and open it on the Browser page
 * through one helper. The data comes in by props, and nothing is fetched or kept here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { LoginToken } from '@/core/stores/LoginToken';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { Goods, WeeklyShareInfo } from '../records';
import { goodsPage, shopPage } from '../rules';

/** Some of what credits can buy, and the way to the rest. */
export class Shop extends Area<{ shop: NonNullable<WeeklyShareInfo['shop']> }> {
  private open = (url: string) => this.naviTo('Browser', { url });

  override renderArea() {
    // The goods may be null or missing; then nothing is drawn in their place and the link to the
    // shop remains.
    const { goods_list, h5_shop_url } = this.props.shop;
    return (
      <>
        <View style={styles.goods}>{goods_list?.map(this.renderThiItem)}</View>
        <TouchableOpacity
          style={styles.more}
          accessibilityRole="button"
          onPress={() => this.open(shopPage(h5_shop_url, LoginToken.getWebUS()))}
        >
          <Text style={styles.moreText}>点击查看更多礼品</Text>
          <IconFont name="RightArrow" size={10} color={Variable.light_oragge} />
        </TouchableOpacity>
      </>
    );
  }

  /**
   * An arrow function, because map receives it bare and the press handler needs this. The token is
   * read at the press and not at drawing, so a page opened later carries the one current by then.
   */
  private renderThiItem = ({ id, image, name, desc, goods_price }: Goods) => (
    <TouchableOpacity
      key={id}
      style={styles.cell}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => this.open(goodsPage(id, LoginToken.getWebUS()))}
    >
      <CacheImage source={{ uri: image }} style={styles.picture} />
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.desc} numberOfLines={1}>
        {desc}
      </Text>
      <Text style={styles.price}>
        <Text style={styles.sign}>¥</Text>
        {goods_price}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Two cells and the gap of 10 fill the window's width less 56, which equals the margins and
 * padding of a StepCard on both sides. At 375 wide a cell is (375 - 66) / 2 = 154.5, and 154.5 +
 * 10 + 154.5 = 319.
 */
const CELL = (Variable.wWdith - 66) / 2;

/**
 * The goods stretch across their parent, since centred in it they would not be sure of the full
 * width that the two columns need.
 */
const styles = StyleSheet.create({
  goods: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: 10, rowGap: 20 },
  cell: { width: CELL },
  picture: { width: CELL, height: CELL, borderRadius: 4 },
  name: { marginTop: 8, fontSize: Variable.font14, lineHeight: 20, color: Variable.black_five },
  desc: { fontSize: Variable.font12, lineHeight: 18, color: Variable.basalt_grey },
  price: {
    marginTop: 2,
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '500',
    color: Variable.light_oragge,
  },
  sign: { fontSize: Variable.font11 },
  more: {
    width: 306,
    maxWidth: '100%',
    height: 32,
    marginTop: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 16,
    backgroundColor: Colour.brandTint,
  },
  moreText: { fontSize: Variable.font13, color: Variable.light_oragge },
});
