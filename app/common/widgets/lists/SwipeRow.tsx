import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { swallowClick } from '@/platform/swallowClick';

type Props = {
  /** 72 wide, and with `height: '100%'` as high as the row. */
  button: ReactElement;
  children: ReactElement;
};

/** The row that is pushed aside: another one brings it back. */
let open: SwipeableMethods | null = null;

/** A list row that a leftward swipe pushes aside, off the button at its right. */
export function SwipeRow({ button, children }: Props) {
  const row = useRef<SwipeableMethods>(null);

  const onOpen = () => {
    swallowClick();
    if (open !== row.current) open?.close();
    open = row.current;
  };

  useEffect(() => {
    const own = row.current;
    return () => {
      if (open === own) open = null;
    };
  }, []);

  return (
    <Swipeable
      ref={row}
      containerStyle={styles.row}
      rightThreshold={40}
      overshootRight={false}
      renderRightActions={() => <View style={styles.uncovered}>{button}</View>}
      onSwipeableWillOpen={onOpen}
      onSwipeableWillClose={swallowClick}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  /** The row goes on to the edge of the screen. */
  row: { overflow: 'visible' },
  uncovered: { width: 80, paddingLeft: 8 },
});
