/*
 * Draws a sideways scrolling row of names and reports a tap by its index; the choice itself stays
 * with the owner, who passes it back as `active`. Each name's layout event stores its left edge in
 * `starts`, and `showActive` scrolls by these numbers. It jumps there when the content changes its
 * size, and glides there when an update brings another `active`.
 */
import { createRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

type Props = {
  choices: readonly { id: number | string; name: string }[];
  /** The place of the chosen one; -1 for none. */
  active: number;
  onChoose: (index: number) => void;
  /** Of the chosen name. */
  activeStyle?: StyleProp<TextStyle>;
  /** Of the line under the chosen name; without it there is none. */
  lineWidth?: number;
};

/** A row of names to choose from, as long as it likes; the chosen one is brought into view. */
export class ChoiceBar extends Area<Props> {
  private bar = createRef<ScrollView>();
  /** Where each name begins. */
  private starts: number[] = [];

  override componentDidUpdate({ active }: Props) {
    if (active !== this.props.active) this.showActive(true);
  }

  /** Together with the one before it. */
  private showActive(animated: boolean) {
    // The first name begins at 16 because of the padding, so `active` 1 gives x = 0 and both names
    // show. For 0 and -1, or while the name before is unmeasured, the lookup finds nothing and x
    // is -16, at the row's beginning.
    const x = (this.starts[this.props.active - 1] ?? 0) - MARGIN;
    this.bar.current?.scrollTo({ x, animated });
  }

  /**
   * The position is relative to the scrolled content, so it holds however far the row is scrolled.
   */
  private keepStart(index: number, { nativeEvent }: LayoutChangeEvent) {
    this.starts[index] = nativeEvent.layout.x;
  }

  override renderArea() {
    return (
      <View style={styles.bar}>
        <ScrollView
          ref={this.bar}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.names}
          accessibilityRole="tablist"
          onContentSizeChange={() => this.showActive(false)}
        >
          {this.props.choices.map(({ id, name }, index) => this.renderName(id, name, index))}
        </ScrollView>
      </View>
    );
  }

  private renderName(id: number | string, name: string, index: number) {
    const { active, activeStyle, lineWidth, onChoose } = this.props;
    const isActive = index === active;
    // `lineWidth` is also the least width of a choice, so the line under a very short name doesn't
    // stick out of it.
    return (
      <TouchableOpacity
        key={id}
        style={[styles.choice, { minWidth: lineWidth }]}
        activeOpacity={0.8}
        accessibilityRole="tab"
        aria-selected={isActive}
        onLayout={(event) => this.keepStart(index, event)}
        onPress={() => onChoose(index)}
      >
        <Text style={[styles.name, isActive && [styles.active, activeStyle]]}>{name}</Text>
        {isActive && lineWidth ? <View style={[styles.line, { width: lineWidth }]} /> : null}
      </TouchableOpacity>
    );
  }
}

/**
 * Both the row's padding and the gap that `showActive` leaves at the left edge.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  bar: { height: 44, backgroundColor: Variable.white },
  names: { paddingHorizontal: MARGIN, gap: 24 },
  choice: { height: 44, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: Variable.font15, lineHeight: 21, color: Variable.dark_grey },
  active: { color: Colour.accent },
  line: {
    position: 'absolute',
    bottom: 4,
    height: 3,
    borderRadius: 2,
    backgroundColor: Colour.accent,
  },
});
