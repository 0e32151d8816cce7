/*
 * Lets its content be enlarged with two fingers and moved with one, and passes taps and long
 * presses on to its owner. Scale and offset are shared values that the gestures write and the
 * animated style reads, so moving needs no new rendering. Pinch and pan both note the position at
 * their start, reckon each update from it and settle within the bounds at their end.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Props = {
  width: number;
  height: number;
  onPress: () => void;
  onLongPress: () => void;
  children: ReactNode;
};

const LARGEST = 4;

const between = (low: number, value: number, high: number) => {
  'worklet';
  return Math.min(Math.max(value, low), high);
};

/** Something to look at closely: two fingers enlarge it, one moves it. */
export function ZoomView({ width, height, onPress, onLongPress, children }: Props) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ scale: 1, x: 0, y: 0 });

  const begin = () => {
    'worklet';
    start.value = { scale: scale.value, x: x.value, y: y.value };
  };
  /** Back to the edges, from which it may have been pulled away. */
  const settle = () => {
    'worklet';
    // Scaling from the centre makes the content stick out by half of its surplus on either side.
    // At width 400 and scale 2 that is 200, so an x of 260 glides back to 200. At scale 1 the
    // bound is 0, which centres it again.
    const size = between(1, scale.value, LARGEST);
    const [wide, high] = [(width * (size - 1)) / 2, (height * (size - 1)) / 2];
    scale.value = withTiming(size);
    x.value = withTiming(between(-wide, x.value, wide));
    y.value = withTiming(between(-high, y.value, high));
  };

  const pinch = Gesture.Pinch()
    .onStart(begin)
    .onUpdate(({ scale: by, focalX, focalY }) => {
      const { scale: from, x: fromX, y: fromY } = start.value;
      // The fingers may go a little past both ends, from 0.8 to 4.8, until `settle` brings the
      // scale back between 1 and 4.
      const next = between(0.8, from * by, LARGEST * 1.2);
      scale.value = next;
      // What lies between the fingers stays there.
      const [right, down] = [focalX - width / 2, focalY - height / 2];
      // Offsets count from the centre. At width 400 with the focus at 300, `right` is 100; going
      // from scale 1 to 2 turns an x of 0 into 100 - 200 = -100, and the point at 100 is drawn at
      // 200 - 100 = 100, where it was.
      x.value = right + ((fromX - right) * next) / from;
      y.value = down + ((fromY - down) * next) / from;
    })
    .onEnd(settle);
  const pan = Gesture.Pan()
    .maxPointers(1)
    .onStart(begin)
    .onUpdate(({ translationX, translationY }) => {
      // Content that isn't enlarged stays in place under a drag.
      if (scale.value <= 1) return;
      x.value = start.value.x + translationX;
      y.value = start.value.y + translationY;
    })
    .onEnd(settle);
  // Gesture callbacks run as worklets on the UI thread, so the owner's handlers have to be sent
  // over to the React Native one.
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(onPress));
  const longPress = Gesture.LongPress().onStart(() => scheduleOnRN(onLongPress));

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));
  // Pinch and pan may work together, but the first to become active among that pair, the long
  // press and the tap cancels the others. A drag therefore doesn't also count as a tap.
  return (
    <GestureDetector gesture={Gesture.Race(Gesture.Simultaneous(pinch, pan), longPress, tap)}>
      <View style={{ width, height }}>
        <Animated.View style={[{ width, height }, style]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}
