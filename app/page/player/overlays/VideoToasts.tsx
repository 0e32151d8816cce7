/*
 * Keeps four fixed slots over a picture and shows a short text in one of them for a few seconds.
 * The container picks a slot by its isFree flag and calls it through a ref; from there the slot
 * runs its own cycle of sliding in, waiting, sliding out and becoming free again. One animated
 * value per slot drives both its opacity and its sideways shift.
 */
import { Component, createRef } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { hasNativeAnimation } from '@/platform/system';

/** Where the four slots are, from the lowest up. On a narrow phone, too, the bar below stays free. */
const LOWEST = Math.min(142, (Variable.wWdith / 16) * 9 - 68);
/**
 * Index 0 is the lowest slot. With LOWEST at 142 the tops are 142, 105, 68 and 31; the full-screen
 * list counts from the bottom, so there the numbers grow. A slot's place indexes both lists, so
 * they must stay equally long.
 */
const FROM_TOP = [LOWEST, LOWEST - 37, LOWEST - 74, LOWEST - 111];
const FROM_BOTTOM_IN_FULL_SCREEN = [94, 131, 168, 205];

const SLIDE_MS = 800;
/**
 * Counted from the start of the slide in, so a text rests in place for 3000 - 800 = 2200 ms.
 */
const SHOWN_MS = 3000;

/** Short notes that slide in over a picture, up to four at a time. */
export class VideoToasts extends Component {
  private slots = FROM_TOP.map(() => createRef<VideoToast>());

  /** Takes the lowest free slot; when all are taken, the highest gets the new text. */
  showVideoToast(text: string, fullScreen = false): void {
    // The refs are filled only while this component is mounted, so a note can't be shown earlier.
    const slots = this.slots.map((slot) => slot.current!);
    const slot = slots.find(({ isFree }) => isFree) ?? slots.at(-1)!;
    slot.showTipView(text, fullScreen);
  }

  override render() {
    return this.slots.map((slot, place) => <VideoToast key={place} ref={slot} place={place} />);
  }
}

class VideoToast extends Component<{ place: number }, { text: string; isFullScreen: boolean }> {
  override state = { text: '', isFullScreen: false };
  /**
   * A plain field, not state: a second note in the same tick must already see the slot as taken.
   */
  isFree = true;
  private presence = new Animated.Value(0);
  private hideTimer?: ReturnType<typeof setTimeout>;

  showTipView(text: string, isFullScreen: boolean): void {
    // A taken slot may get a new text; its old timer would take that away too early.
    clearTimeout(this.hideTimer);
    this.isFree = false;
    this.setState({ text, isFullScreen });
    this.slide(1).start();
    this.hideTimer = setTimeout(this.hide, SHOWN_MS);
  }

  private hide = () =>
    this.slide(0).start(({ finished }) => {
      // A new text during the slide out starts another animation on the same value, which ends
      // this one unfinished. Without this check the new text would be wiped and its slot given
      // away.
      if (!finished) return;
      this.isFree = true;
      this.setState({ text: '' });
    });

  private slide = (toValue: 0 | 1) =>
    Animated.timing(this.presence, {
      toValue,
      duration: SLIDE_MS,
      useNativeDriver: hasNativeAnimation,
    });

  override componentWillUnmount() {
    clearTimeout(this.hideTimer);
    this.presence.stopAnimation();
  }

  override render() {
    const { text, isFullScreen } = this.state;
    if (!text) return null;
    const { place } = this.props;
    const translateX = this.presence.interpolate({ inputRange: [0, 1], outputRange: [-124, 0] });
    return (
      <Animated.View
        pointerEvents="none"
        style={[
          styles.slot,
          isFullScreen ? { bottom: FROM_BOTTOM_IN_FULL_SCREEN[place] } : { top: FROM_TOP[place] },
          { opacity: this.presence, transform: [{ translateX }] },
        ]}
      >
        <View style={styles.box}>
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </View>
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  slot: { position: 'absolute', left: 24, maxWidth: Variable.wWdith - 120 },
  box: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  text: { fontSize: Variable.font12, color: Variable.white },
});
