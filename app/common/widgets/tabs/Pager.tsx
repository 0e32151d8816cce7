import {
  useEffect,
  useImperativeHandle,
  useMemo,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Variable } from '@/design/Variable';
import { clipped } from '@/platform/clipped';
import { swallowClick } from '@/platform/swallowClick';

export type PagerHandle = { getCurrentIndex: () => number };

type Props = {
  ref?: Ref<PagerHandle>;
  /** All stay drawn, those off screen too. */
  pages: ReactElement[];
  /** The page shown first; another value later on turns to that page. */
  index?: number;
  loop?: boolean;
  /** Seconds after which the next page comes by itself. */
  turnsAfter?: number;
  /** Turns upwards, and only by itself: a drag belongs to the page around it. */
  isVertical?: boolean;
  /** Turns only when it gets another `index`, and at once. */
  isStill?: boolean;
  /** At its ends the drag goes on to the pager around it. */
  isInner?: boolean;
  /** The way from one page to the next, where it isn't the pager's own width. The page is centred. */
  pageWidth?: number;
  style?: StyleProp<ViewStyle>;
  /** Follows the pages: the one on show, with fractions on the way to the next. */
  progress?: SharedValue<number>;
  /** Draws over the pages, given the current one. */
  renderDots?: (current: number) => ReactElement;
  /** The user has let go, and this page is coming. */
  onTurn?: (index: number) => void;
  onSnapToItem?: (index: number) => void;
};

/** How far ahead, in seconds, a thrown page counts as moved. */
const THROW = 0.15;
/** The part of a page by which it must have moved to go on. */
const ENOUGH = 0.25;
const turn = { duration: 300, easing: Easing.out(Easing.cubic) };

const modulo = (number: number, count: number) => {
  'worklet';
  return ((number % count) + count) % count;
};

/** Pages side by side of which one is current; the user drags to the one beside it. */
export function Pager({
  ref,
  pages,
  index = 0,
  loop = false,
  turnsAfter,
  isVertical = false,
  isStill = false,
  isInner = false,
  pageWidth,
  style,
  progress,
  renderDots,
  onTurn,
  onSnapToItem,
}: Props) {
  const count = pages.length;
  const [measured, setMeasured] = useState<{ width: number; height: number }>();
  const [current, setCurrent] = useState(index);
  const [isHeld, setHeld] = useState(false);
  /** The page in the middle, with fractions on the way; in a loop it counts on without end. */
  const place = useSharedValue(index);
  const dragStart = useSharedValue(index);
  /** The page that the user or the owner asked for last. */
  const target = useSharedValue(index);
  // Pages are built before the first measure: under another screen it may be long in coming.
  const box = measured ?? { width: Variable.wWdith, height: 0 };
  const size = isVertical ? box.height : (pageWidth ?? box.width);
  const margin = isVertical ? 0 : (box.width - size) / 2;

  useImperativeHandle(
    ref,
    () => ({ getCurrentIndex: () => modulo(Math.round(place.value), count) }),
    [place, count],
  );

  useAnimatedReaction(
    () => modulo(Math.round(place.value), count),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setCurrent, now);
    },
    [count],
  );

  useAnimatedReaction(
    // Pages that don't loop may be pulled beyond their ends.
    () => (loop ? modulo(place.value, count) : Math.min(Math.max(place.value, 0), count - 1)),
    (now) => {
      if (progress) progress.value = now;
    },
    [count, loop, progress],
  );

  useEffect(() => {
    if (target.value === index) return;
    target.value = index;
    place.value = withTiming(index, isStill ? { duration: 0 } : turn, (isFinished) => {
      if (isFinished && onSnapToItem) scheduleOnRN(onSnapToItem, index);
    });
  }, [index, isStill, place, target, onSnapToItem]);

  useEffect(() => {
    if (!turnsAfter || isHeld || count < 2) return undefined;
    const timer = setInterval(() => {
      place.value = withTiming(Math.round(place.value) + 1, turn);
    }, turnsAfter * 1000);
    return () => clearInterval(timer);
  }, [turnsAfter, isHeld, count, place]);

  const hasBefore = !isInner || index > 0;
  const hasAfter = !isInner || index < count - 1;
  const drag = useMemo(
    () =>
      Gesture.Pan()
        .enabled(count > 1 && !isVertical && !isStill)
        .activeOffsetX([hasAfter ? -10 : -Infinity, hasBefore ? 10 : Infinity])
        .failOffsetY([-10, 10])
        .onBegin(() => scheduleOnRN(setHeld, true))
        .onStart(() => {
          dragStart.value = place.value;
        })
        .onUpdate(({ translationX }) => {
          const next = dragStart.value - translationX / size;
          const end = Math.min(Math.max(next, 0), count - 1);
          // Beyond the ends the pages follow at a third of the way.
          place.value = loop ? next : end + (next - end) / 3;
        })
        .onEnd(({ velocityX }) => {
          scheduleOnRN(swallowClick);
          const start = Math.round(dragStart.value);
          const moved = place.value - start - (velocityX * THROW) / size;
          const beside = Math.abs(moved) > ENOUGH ? start + Math.sign(moved) : start;
          const next = loop ? beside : Math.min(Math.max(beside, 0), count - 1);
          target.value = modulo(next, count);
          if (onTurn && next !== start) scheduleOnRN(onTurn, target.value);
          place.value = withTiming(next, turn, (isFinished) => {
            if (isFinished && onSnapToItem) scheduleOnRN(onSnapToItem, modulo(next, count));
          });
        })
        .onFinalize(() => scheduleOnRN(setHeld, false)),
    [
      count,
      isVertical,
      isStill,
      hasBefore,
      hasAfter,
      size,
      loop,
      place,
      dragStart,
      target,
      onTurn,
      onSnapToItem,
    ],
  );

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View
        style={[styles.pager, style, !measured && styles.hidden]}
        onLayout={({ nativeEvent: { layout } }) => {
          // There it measures nothing, which is no reason to change.
          if (layout.width && layout.height) setMeasured(layout);
        }}
      >
        {pages.map((page, number) => (
          <Place
            key={page.key ?? number}
            number={number}
            {...{ count, place, size, margin, loop, isVertical }}
          >
            {page}
          </Place>
        ))}
        {renderDots?.(current)}
      </View>
    </GestureDetector>
  );
}

type PlaceProps = {
  number: number;
  count: number;
  place: SharedValue<number>;
  size: number;
  margin: number;
  loop: boolean;
  isVertical: boolean;
  children: ReactElement;
};

function Place({ number, count, place, size, margin, loop, isVertical, children }: PlaceProps) {
  const moved = useAnimatedStyle(() => {
    const away = number - place.value;
    // In a loop each page stands on the side from which it is nearer.
    const pages = loop ? modulo(away + count / 2, count) - count / 2 : away;
    const way = margin + pages * size;
    return { transform: [isVertical ? { translateY: way } : { translateX: way }] };
  });
  return (
    <Animated.View style={[styles.page, isVertical ? styles.wide : { width: size }, moved]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pager: clipped,
  hidden: { opacity: 0 },
  page: { position: 'absolute', top: 0, left: 0, height: '100%' },
  wide: { width: '100%' },
});
