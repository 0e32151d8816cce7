import { Component, createRef, memo, startTransition } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { listenToMouse, snapping } from './wheelInput';

export const ROW_HEIGHT = 44;
const ROWS_ABOVE = 2;
export const WHEEL_HEIGHT = ROW_HEIGHT * (2 * ROWS_ABOVE + 1);

/** The rows on either side of the first one that are drawn at once; the others follow. */
const FIRST_ROWS = 6;

/** Without a movement for this long the wheel has come to rest. */
const REST_MS = 120;

type Props = {
  labels: string[];
  /** Where it starts. Later values are ignored: the column turns by itself. */
  startRow: number;
  /** How many large characters its width takes. */
  room: number;
  isMarked: boolean;
  onRest: () => void;
};

/** One column of the picker: a list that always stops with a row in its middle. */
export class Wheel extends Component<Props, { row: number; isWhole: boolean }> {
  override state = { row: this.props.startRow, isWhole: false };
  private startRow = this.props.startRow;
  private list = createRef<ScrollView>();
  private restTimer?: ReturnType<typeof setTimeout>;
  private isHeld = false;
  /** Where it turns to by itself: that is what the user has chosen, though it isn't in the middle yet. */
  private destination?: number;
  private stopListening?: () => void;

  /** What the user has chosen: the row in the middle, also while a hand turns the column. */
  get row() {
    return this.destination ?? this.state.row;
  }

  override componentDidMount() {
    // A browser's list knows no starting offset.
    this.scrollTo(this.row, false);
    this.stopListening = listenToMouse(this.list.current, ROW_HEIGHT, {
      grab: this.grab,
      letGo: this.letGo,
      turnBy: this.turnBy,
      turnTo: this.turnTo,
    });
    startTransition(() => this.setState({ isWhole: true }));
  }

  override componentWillUnmount() {
    clearTimeout(this.restTimer);
    this.stopListening?.();
  }

  turnBy = (rows: number) => this.turnTo(this.row + rows);

  private turnTo = (row: number) => {
    this.destination = Math.max(0, Math.min(this.props.labels.length - 1, row));
    this.scrollTo(this.destination, true);
  };

  private scrollTo(row: number, animated: boolean) {
    this.list.current?.scrollTo({ y: row * ROW_HEIGHT, animated });
  }

  private grab = () => {
    this.isHeld = true;
    this.destination = undefined;
  };

  private letGo = () => {
    this.isHeld = false;
    this.awaitRest();
  };

  private awaitRest() {
    clearTimeout(this.restTimer);
    this.restTimer = setTimeout(() => {
      if (this.isHeld) return;
      this.destination = undefined;
      this.props.onRest();
    }, REST_MS);
  }

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
    if (row !== this.state.row && row >= 0 && row < this.props.labels.length)
      this.setState({ row });
    this.awaitRest();
  };

  override render() {
    const { startRow } = this;
    const { labels } = this.props;
    const first = this.state.isWhole ? 0 : Math.max(0, startRow - FIRST_ROWS);
    const end = this.state.isWhole ? labels.length : startRow + FIRST_ROWS + 1;
    return (
      <ScrollView
        ref={this.list}
        style={[styles.column, snapping.list]}
        contentContainerStyle={{
          height: (labels.length + 2 * ROWS_ABOVE) * ROW_HEIGHT,
          paddingTop: (first + ROWS_ABOVE) * ROW_HEIGHT,
        }}
        contentOffset={{ x: 0, y: startRow * ROW_HEIGHT }}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={this.onScroll}
        onScrollBeginDrag={this.grab}
        onScrollEndDrag={this.letGo}
      >
        {labels.slice(first, end).map((label, place) => this.renderRow(label, first + place))}
      </ScrollView>
    );
  }

  private renderRow(label: string, row: number) {
    const isChosen = row === this.state.row;
    return (
      <Row
        key={row}
        row={row}
        label={label}
        isLong={label.length > this.props.room}
        isChosen={isChosen}
        isMarked={isChosen && this.props.isMarked}
        onPress={this.turnTo}
      />
    );
  }
}

type RowProps = {
  row: number;
  label: string;
  isLong: boolean;
  isChosen: boolean;
  isMarked: boolean;
  onPress: (row: number) => void;
};

const Row = memo(function Row({ row, label, isLong, isChosen, isMarked, onPress }: RowProps) {
  return (
    <View style={[styles.row, snapping.row]}>
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
        onPress={() => onPress(row)}
        style={[
          styles.label,
          isLong && styles.longLabel,
          isChosen && styles.chosen,
          isMarked && styles.marked,
        ]}
      >
        {label}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { flex: 1, height: WHEEL_HEIGHT },
  row: { height: ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center', fontSize: 17, color: '#777' },
  longLabel: { fontSize: 13 },
  chosen: { color: '#1a1a1a' },
  marked: { textDecorationLine: 'underline' },
});
