import { createRef, type Ref } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { DropModal, type DropEntry, type DropListProps } from './DropModal';
import { Position, type Place } from './Position';

type ButtonProps = {
  disabled?: boolean;
  /** Without the arrow. */
  hideIcon?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

type Props<Entry extends DropEntry> = ButtonProps &
  DropListProps<Entry> & {
    /** The button's text until an entry is chosen. */
    defValue?: string;
    /** What is chosen when the list first opens. */
    selectedID?: Entry['id'];
  };

const NOTHING_CHOSEN = '请选择...';

/**
 * A button that shows what is chosen and opens the list of all entries. The choice lives here; data
 * and texts follow the owner's drawing.
 */
export class DropDown<Entry extends DropEntry = DropEntry> extends Area<Props<Entry>> {
  selectedIndex: Entry['id'] | undefined;
  selectedValue = '';
  private button = createRef<View>();
  /** Where the button stands, while the list is open. */
  private place: Place | undefined;

  show(id = this.selected() ?? this.props.selectedID): void {
    Position.measurePosition(this.button.current, (place) => this.choose(id, place));
  }

  hide(): void {
    this.place = undefined;
    this._refresh();
  }

  /** Chooses without telling the owner, and closes the list. */
  select(id: Entry['id']): void {
    this.choose(id);
  }

  /** The id of the chosen entry; none before the list first opened. */
  selected(): Entry['id'] | undefined {
    return this.selectedIndex;
  }

  clear(): void {
    this.select(0);
  }

  private choose(id: Entry['id'] | undefined, place?: Place) {
    this.selectedIndex = id;
    this.place = place;
    if (id !== undefined) {
      const entry = this.props.data?.find((candidate) => candidate.id === id);
      this.selectedValue = entry?.name ?? NOTHING_CHOSEN;
    }
    this._refresh();
  }

  /** The owner hears of a choice while the one before still stands. */
  private onSelect = (entry: Entry) => {
    this.props.onSelect?.(entry);
    this.select(entry.id);
  };

  override renderArea() {
    const { defValue = NOTHING_CHOSEN } = this.props;
    return (
      <>
        <DropButton
          {...this.props}
          ref={this.button}
          text={this.selectedValue || defValue}
          onPress={() => this.show()}
        />
        {this.place && (
          <DropModal
            {...this.props}
            place={this.place}
            selectedID={this.selectedIndex}
            onSelect={this.onSelect}
            onPressModal={() => this.hide()}
          />
        )}
      </>
    );
  }
}

type DropButtonProps = ButtonProps & { ref: Ref<View>; text: string; onPress: () => void };

function DropButton({ ref, text, onPress, ...options }: DropButtonProps) {
  return (
    <TouchableOpacity
      ref={ref}
      style={[styles.button, options.buttonStyle]}
      disabled={options.disabled}
      accessibilityRole="button"
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.text, options.btnTextStyle]}>
        {text}
      </Text>
      {!options.hideIcon && (
        <IconFont
          name="DropDown"
          size={Variable.font28}
          color={Variable.black_two}
          style={styles.arrow}
        />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: Variable.font14, color: Variable.greyish_brown },
  arrow: { marginLeft: 5 },
});
