/*
 * Draws a carousel in which each card is a poster picture with the parent's lines and QR code laid
 * over its foot. Picture and foot sit inside one PosterView, and the cards are kept by position,
 * so the caller can fetch the middle one and make the share image from it. Sizes follow the
 * window's width through one unit, which keeps the foot in place on the picture.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { Variable } from '@/design/Variable';

import type { PosterLines } from '../records';

type Props = {
  qrCode: string;
  lines: PosterLines;
  index: number;
  onTurn: (index: number) => void;
};

/** The week's posters, each with the parent's lines and QR code at its foot. */
export class WeekShareSwipe extends CarouselView<string, Props> {
  /**
   * Indexed like the data. React sets a slot to null when its card unmounts, and a card not yet
   * drawn leaves it undefined, so callers must expect both.
   */
  private cards: (PosterView | null)[] = [];

  /** The poster in the middle. */
  getShotCircle(): PosterView | null | undefined {
    return this.cards[this.getCurrentIndex()];
  }

  override selfProps() {
    const { index, onTurn } = this.props;
    // Each slot is 16 points wider than the centred card, leaving 8 on either side.
    return {
      ...super.selfProps(),
      width: WIDTH + 16,
      height: HEIGHT,
      index,
      onSnapToItem: onTurn,
    };
  }

  override renderOne({ item, index }: { item: string; index: number }) {
    return (
      <PosterView ref={(card) => void (this.cards[index] = card)} style={styles.card}>
        {this.renderShareWxCircle(item)}
      </PosterView>
    );
  }

  /**
   * Font scaling is off because the foot has a fixed height: larger system text would outgrow it.
   * The line limits guard the same space against long names and instructions.
   */
  private renderShareWxCircle(poster: string) {
    const { qrCode, lines } = this.props;
    return (
      <>
        <CacheImage source={{ uri: poster }} resizeMode="stretch" style={styles.picture} />
        <View style={styles.foot}>
          <View style={styles.lines}>
            <Text allowFontScaling={false} style={styles.line} numberOfLines={1}>
              {lines.nick_name}
            </Text>
            <Text allowFontScaling={false} style={styles.line} numberOfLines={2}>
              {lines.instruction}
            </Text>
            <View style={styles.tag}>
              <Text allowFontScaling={false} style={styles.tagText} numberOfLines={1}>
                {lines.desc}
              </Text>
            </View>
          </View>
          <View style={styles.codeBox}>
            <CacheImage source={{ uri: qrCode }} hideBackground style={styles.code} />
          </View>
        </View>
      </>
    );
  }
}

/**
 * These constants stand below the class that uses them, which works because its methods run after
 * the module has loaded. A window 375 wide gives a card of 266.25.
 */
const WIDTH = 0.71 * Variable.wWdith;
/**
 * Keeps the proportion 268 to 476, so 266.25 wide becomes about 472.9 high; a picture of that
 * shape fills the card without distortion.
 */
const HEIGHT = (WIDTH * 476) / 268;
/** The poster was drawn 268 points wide. */
const unit = WIDTH / 268;

/**
 * Measures times unit are those of the drawing: in a 375 window unit is about 0.993, and the
 * foot's 70 becomes about 69.5.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: WIDTH,
    height: HEIGHT,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  picture: { width: '100%', height: '100%' },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 7 * unit,
    height: 70 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 24 * unit,
    paddingRight: 12 * unit,
  },
  lines: { flex: 1, marginRight: 8 * unit, gap: 4 * unit },
  line: { fontSize: 9 * unit, lineHeight: 12 * unit, color: Variable.black_five },
  tag: {
    alignSelf: 'flex-start',
    height: 20 * unit,
    justifyContent: 'center',
    paddingHorizontal: 10 * unit,
    borderWidth: 1,
    borderRadius: 15 * unit,
    borderColor: Variable.light_oragge,
  },
  tagText: { fontSize: 8 * unit, fontWeight: 'bold', color: Variable.light_oragge },
  codeBox: {
    width: 70 * unit,
    height: 70 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: Variable.background_new,
  },
  code: { width: 63 * unit, height: 63 * unit },
});
