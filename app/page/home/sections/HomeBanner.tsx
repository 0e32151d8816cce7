/*
 * Shows the feed's banner pictures in a pager, with a row of dots laid over its lower edge. The
 * pager is handed the shared value `progress`, and each dot reads it in an animated style, so the
 * dots can follow a swipe without a new render. A tap on a picture is passed on to the parent's
 * handleClickItem.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Pager } from '@/common/widgets/tabs/Pager';
import { Variable } from '@/design/Variable';

import type { SectionProps } from './SectionProps';

/** The pictures at the top of the feed, which turn by themselves. Without any the band stays. */
export function HomeBanner({ feed, parent }: SectionProps) {
  // A missing list counts as an empty one: no pages and no dots.
  const banner = feed.banner ?? [];
  const progress = useSharedValue(0);
  // A single picture has nothing to turn to, so the loop is off and its dot is centred;
  // space-between would put it at the left end.
  const turns = banner.length > 1;
  return (
    <View>
      <Pager
        key={banner.length} // other pictures start from the first one again
        style={styles.band}
        loop={turns}
        turnsAfter={3}
        progress={progress}
        pages={banner.map((entry) => (
          <TouchableOpacity
            key={entry.id}
            style={styles.page}
            activeOpacity={1}
            accessibilityRole="button"
            accessibilityLabel="活动图片"
            onPress={() => parent.handleClickItem(entry)}
          >
            <CacheImage source={{ uri: entry.url }} style={styles.picture} />
          </TouchableOpacity>
        ))}
      />
      <View style={[styles.dots, !turns && styles.single]}>
        {banner.map(({ id }, index) => (
          <PaginationItem key={id} index={index} length={banner.length} animValue={progress} />
        ))}
      </View>
    </View>
  );
}

type DotProps = { index: number; length: number; animValue: SharedValue<number> };

/** A white dot that fills with grey while its picture comes in. */
function PaginationItem({ index, length, animValue }: DotProps) {
  // With four pictures and a progress of 3.25, the first dot takes place 4 and its fill stands at
  // -4.5, coming in from the left, while the last dot's fill has moved on to 1.5. Without the
  // exception for index 0 the first dot would stay white until the pager is back at 0.
  const fill = useAnimatedStyle(() => {
    // From the last picture the first one comes next.
    const place = index === 0 && animValue.value > length - 1 ? length : index;
    // One step away from its place the fill has moved by its whole width and is hidden by the
    // dot's clipping. CLAMP keeps it there for pictures farther off.
    const translateX = interpolate(
      animValue.value,
      [place - 1, place, place + 1],
      [-DOT, 0, DOT],
      Extrapolation.CLAMP,
    );
    return { transform: [{ translateX }] };
  });
  return (
    <View style={styles.dot}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

/**
 * Both the size of a dot and the distance its fill travels; a shorter way would leave a grey edge
 * in the dots that should be white.
 */
const DOT = 6;
const width = Variable.wWdith - 24;
const height = (width * 123) / 351;

/**
 * The margins of `dots` pull the row 16 up onto the picture and cancel out its height: -16 + 6 +
 * 10 = 0, so the dots add nothing to the height of the section.
 */
const styles = StyleSheet.create({
  band: { width: Variable.wWdith, height },
  page: { flex: 1, alignItems: 'center' },
  picture: { width, height, borderRadius: 8 },
  dots: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: 60,
    height: DOT,
    marginTop: -16,
    marginBottom: 16 - DOT,
  },
  single: { justifyContent: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  fill: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: 'grey' },
});
