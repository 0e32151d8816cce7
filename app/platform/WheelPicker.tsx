/*
 * Slides a sheet of turning columns up from the bottom and reports the labels chosen on it.
 * Callers reach the one mounted sheet through a shared ref. `open` settles the wished labels into
 * columns and a choice; whenever a column comes to rest, the visible labels are settled again, as
 * a choice in one column may change what another offers. Confirming and cancelling both read the
 * choice, hide the sheet and then call back, while `hide` from outside calls nobody back.
 */
import { Component, createRef } from 'react';
import { Animated, Easing, Pressable, StyleSheet, Text, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BackLayer, onBackPress } from './appLife';
import { dismissKeyboard } from './keyboard';
import { hasNativeAnimation } from './system';
import { settle, type WheelColumn as Labels } from './wheelChoice';
import { ROW_HEIGHT, WHEEL_HEIGHT, Wheel } from './Wheel';
import { listenToKeys, type WheelKey } from './wheelInput';

export type { WheelColumn } from './wheelChoice';

export type WheelOptions = {
  /** The labels of each column for the present choice; asked again after every movement. */
  columns: (chosen: string[]) => Labels[];
  /** One label for each column; what a column doesn't have becomes its first. */
  selected: string[];
  title?: string;
  confirmText?: string;
  cancelText?: string;
  titleColor?: string;
  confirmColor?: string;
  cancelColor?: string;
  onConfirm?: (chosen: string[]) => void;
  /** Also when the back key or a tap beside the wheel closed it. */
  onCancel?: (chosen: string[]) => void;
  /** A column has come to rest at another label. */
  onMove?: (chosen: string[]) => void;
};

/**
 * Null until the host is mounted: opening and hiding do nothing before that.
 */
const host = createRef<WheelSheet>();

/** The app's one wheel, above every pop-up. */
export const WheelPicker = {
  /** Opening it again replaces what it shows. */
  open: (options: WheelOptions): void => host.current?.open(options),
  hide: (): void => host.current?.hide(),
  // Turns false as soon as hiding begins, while the sheet still slides out.
  isOpen: (): boolean => host.current?.isOpen ?? false,
};

type State = {
  /**
   * Stays set during the slide out, so that the sheet has something to draw until it is gone.
   */
  shown: { options: WheelOptions; columns: Labels[]; chosen: string[]; opening: number } | null;
  /** The column that the arrow keys turn, once one was pressed. */
  keyColumn: number | null;
};

/** Draws the wheel; mounted once by the root component. */
export const WheelPickerHost = () => <WheelSheet ref={host} />;

class WheelSheet extends Component<object, State> {
  override state: State = { shown: null, keyColumn: null };
  isOpen = false;
  /** It has come to rest: until then a tap beside it is the second half of the one that opened it. */
  private isSettled = false;
  /**
   * Numbers each opening and serves as the key of the wheel. A new number makes new columns, which
   * matters because a `Wheel` ignores later values of `startRow`.
   */
  private openings = 0;
  /**
   * From 0, hidden, to 1, fully shown; it drives the mask and the sheet together.
   */
  private openness = new Animated.Value(0);
  private columns: (Wheel | null)[] = [];
  /**
   * What ends the back key and arrow key listeners; empty while the sheet is closed.
   */
  private listening: (() => void)[] = [];

  override componentWillUnmount() {
    this.stopListening();
  }

  open(options: WheelOptions) {
    // In the browser this also takes the focus off the button that opened the wheel.
    dismissKeyboard();
    // An opening may replace one that is still shown. Its listeners have to go first, or each key
    // would be heard twice; its `onCancel` isn't called.
    this.stopListening();
    this.listening = [onBackPress(this.onBackPress, BackLayer.alerts), listenToKeys(this.onKey)];
    this.isOpen = true;
    this.isSettled = false;
    const { columns, chosen } = settle(options.columns, options.selected);
    // The slide waits until the new content is in place, so that there is a sheet to move.
    this.setState(
      { shown: { options, columns, chosen, opening: ++this.openings }, keyColumn: null },
      () => this.slide(1),
    );
  }

  hide() {
    // A second call, as during the slide out, changes nothing.
    if (!this.isOpen) return;
    this.isOpen = false;
    this.stopListening();
    this.slide(0);
  }

  private stopListening() {
    this.listening.forEach((stop) => stop());
    this.listening = [];
  }

  private slide(to: 0 | 1) {
    Animated.timing(this.openness, {
      toValue: to,
      duration: to ? 260 : 200,
      easing: to ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: hasNativeAnimation,
    }).start(({ finished }) => {
      this.isSettled = finished;
      // Both conditions count. A slide cut short by another one ends with `finished` false, and a
      // sheet that was opened again in the meantime must keep its content.
      if (finished && !this.isOpen) this.setState({ shown: null });
    });
  }

  /** What the middle row shows, also while a column still turns. */
  private choice() {
    const { options, columns, chosen } = this.state.shown!;
    const seen = columns.map((labels, place) => {
      // A column that isn't there yet, or a row without a label, falls back to the last settled
      // choice. With A, B beside 1, 2 and A, 1 chosen, turning the second column to row 1 gives A,
      // 2.
      const row = this.columns[place]?.row;
      return (row === undefined ? undefined : labels[row]) ?? chosen[place]!;
    });
    return settle(options.columns, seen, columns);
  }

  private onRest = () => {
    const { shown } = this.state;
    // A column may come to rest while the sheet slides out; by then the outcome is decided.
    if (!shown || !this.isOpen) return;
    const { columns, chosen } = this.choice();
    // Columns also report rest when they were touched and let go at the same row. Nothing is
    // stored or told then.
    if (chosen.every((label, place) => label === shown.chosen[place])) return;
    this.setState({ shown: { ...shown, columns, chosen } });
    // Comes after the state is set: if `onMove` opens another wheel, that later state wins.
    shown.options.onMove?.(chosen);
  };

  private confirm = () => this.finish('onConfirm');
  private cancel = () => this.finish('onCancel');

  /**
   * The choice is read before hiding and told afterwards. The callback may thus open the wheel
   * again; hiding after it would close the new one. As `hide` clears `isOpen`, a second tap on a
   * button during the slide out is ignored and one opening has at most one outcome.
   */
  private finish(outcome: 'onConfirm' | 'onCancel') {
    if (!this.isOpen) return;
    const { options } = this.state.shown!;
    const { chosen } = this.choice();
    this.hide();
    options[outcome]?.(chosen);
  }

  private onPressMask = () => {
    if (this.isSettled) this.cancel();
  };

  /**
   * Unlike a tap on the mask, the back key cancels even while the sheet still slides in.
   */
  private onBackPress = () => {
    this.cancel();
    return true;
  };

  private onKey = (key: WheelKey) => {
    if (key === 'enter') return this.confirm();
    const last = this.state.shown!.columns.length - 1;
    const column = this.state.keyColumn ?? 0;
    // With no column marked, counting starts at the first: a first press of right marks the second
    // column, a first press of down marks and turns the first. The ends hold, so with three
    // columns right stays at 2.
    const next = column + (key === 'right' ? 1 : key === 'left' ? -1 : 0);
    this.setState({ keyColumn: Math.max(0, Math.min(last, next)) });
    if (key === 'up') this.columns[column]?.turnBy(-1);
    // Turns are counted from where the column is heading, so two quick presses from row 3 lead to
    // row 5.
    if (key === 'down') this.columns[column]?.turnBy(1);
  };

  override render() {
    const { shown } = this.state;
    if (!shown) return null;
    const { options, opening } = shown;
    // Halfway the sheet is 180 below its place. The header's 52, the wheel's 220 and its margins
    // of 20 make 292, which leaves 68 of the 360 for the bottom inset.
    const translateY = this.openness.interpolate({ inputRange: [0, 1], outputRange: [360, 0] });
    return (
      <View accessibilityViewIsModal style={styles.layer}>
        <Animated.View style={[styles.mask, { opacity: this.openness }]}>
          <Pressable
            accessible={false}
            style={StyleSheet.absoluteFill}
            onPress={this.onPressMask}
          />
        </Animated.View>
        <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
          <SafeAreaView edges={['bottom']}>
            <View style={styles.header}>
              <HeaderButton
                text={options.cancelText ?? '取消'}
                color={options.cancelColor}
                onPress={this.cancel}
              />
              <Text
                numberOfLines={1}
                style={[styles.title, { color: options.titleColor ?? '#01baf5' }]}
              >
                {options.title}
              </Text>
              <HeaderButton
                text={options.confirmText ?? '确定'}
                color={options.confirmColor}
                onPress={this.confirm}
              />
            </View>
            <View key={opening} style={styles.wheel}>
              <View style={styles.band} />
              {shown.columns.map(this.renderColumn)}
              <LinearGradient pointerEvents="none" colors={FADE} style={styles.fadeAbove} />
              <LinearGradient
                pointerEvents="none"
                colors={[FADE[1], FADE[0]]}
                style={styles.fadeBelow}
              />
            </View>
          </SafeAreaView>
        </Animated.View>
      </View>
    );
  }

  /** A column whose labels change is a new one: it starts at its place without turning there. */
  private renderColumn = (labels: Labels, place: number) => (
    <Wheel
      key={`${place} ${labels.join()}`}
      ref={(column) => {
        // Becomes null when a column goes, hence the `?.` wherever a column is used.
        this.columns[place] = column;
      }}
      labels={labels}
      startRow={Math.max(0, labels.indexOf(this.state.shown!.chosen[place]!))}
      room={Math.floor(20 / this.state.shown!.columns.length)}
      isMarked={place === this.state.keyColumn}
      onRest={this.onRest}
    />
  );
}

type HeaderButtonProps = { text: string; color?: string; onPress: () => void };

function HeaderButton({ text, color = '#464646', onPress }: HeaderButtonProps) {
  return (
    <Pressable accessibilityRole="button" style={styles.button} onPress={onPress}>
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </Pressable>
  );
}

/**
 * From the outer edge towards the middle row; the lower fade takes the two in reverse.
 */
const FADE = ['rgba(255,255,255,0.92)', 'rgba(255,255,255,0.25)'] as const;

/**
 * The wheel is five rows of 44 high, 220 in all. The band begins at (220 - 44) / 2 = 88, and each
 * fade is 88 high, so that both end exactly at the middle row.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.45)' },
  sheet: {
    backgroundColor: '#fff',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#e8e8e8',
  },
  title: { flex: 1, textAlign: 'center', fontSize: 16, fontWeight: '500' },
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: 20 },
  buttonText: { fontSize: 16 },
  wheel: { flexDirection: 'row', height: WHEEL_HEIGHT, marginHorizontal: 12, marginVertical: 10 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: '#f4f4f6',
  },
  fadeAbove: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    height: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
  },
  fadeBelow: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
  },
});
