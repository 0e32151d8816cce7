/*
 * Fits the inherited carousel to still pictures: one method sets its pace, dots and size, the
 * other draws a single slide.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { Variable } from '@/design/Variable';

/** Upright pictures that turn slowly. */
export class VipSwipe extends CycleImage<ImageSourcePropType> {
  /**
   * The base's settings are spread first, so the values below them win.
   */
  override selfProps() {
    return {
      ...super.selfProps(),
      autoplayTimeout: 10,
      dotStyle: styles.dot,
      activeDotStyle: [styles.dot, styles.activeDot],
      paginationBottom: 0,
      style: styles.swipe,
    };
  }

  override renderOne(picture: ImageSourcePropType) {
    return (
      <View style={styles.slide}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </View>
    );
  }
}

const WIDTH = Variable.wWdith;
/**
 * At a width of 375 the carousel is 420 high and a picture's box 230 by 400, which leaves 20 below
 * for the dots.
 */
const HEIGHT = (WIDTH * 420) / 375;

const styles = StyleSheet.create({
  swipe: { width: WIDTH, height: HEIGHT },
  slide: { alignItems: 'center' },
  /** The dots stay clear of it. */
  picture: { width: WIDTH - 145, height: HEIGHT - 20 },
  dot: { width: 8, height: 8, margin: 3, borderRadius: 4, backgroundColor: '#D8D8D8' },
  activeDot: { backgroundColor: Variable.pig_pink_two },
});
