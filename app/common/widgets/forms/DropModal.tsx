/*
 * Draws the open list of a drop-down: a dimmed area, a tap catcher over the whole layer, and on
 * top of both the framed rows. The frame is reckoned from the number of rows before anything is
 * laid out, so the row styles and `ROW_HEIGHT` have to agree. A tapped row goes to `onSelect`, a
 * tap beside the list or the back key to `onPressModal`; the list disappears only when its owner
 * stops drawing it.
 */
import { Fragment } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { onBackPress } from '@/platform/appLife';
import { isIOS } from '@/platform/system';

import { UI } from '../lists/UI';
import { Raised } from '../popups/PopupLayer';
import { Hr } from './Hr';
import { Position, type Place } from './Position';

/**
 * The id is also the React key of the row, so it must be unique within a list.
 */
export type DropEntry = { id: number | string; name: string };

export type DropListProps<Entry extends DropEntry> = {
  data?: readonly Entry[];
  onSelect?: (entry: Entry) => void;
  disabled?: boolean;
  /** Without the tick of the chosen entry. */
  hideSelectedIcon?: boolean;
  /** Of the list. Its `height` is what one row is reckoned with. */
  dropdownStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<TextStyle>;
};

type ChosenProps<Entry extends DropEntry> = DropListProps<Entry> & { selectedID?: Entry['id'] };
type Props<Entry extends DropEntry> = ChosenProps<Entry> & {
  /** Of the button that the list belongs to. */
  place: Place;
  /** A tap beside the list, or the back key. */
  onPressModal: () => void;
};

/**
 * The 13 + 19 + 13 of padding, text line and padding in `row` and `name`; change them together.
 */
const ROW_HEIGHT = 45;

/** The open list of a `DropDown` above the dimmed screen. */
export class DropModal<Entry extends DropEntry> extends Area<Props<Entry>> {
  protected override didMount() {
    this.whenLeaving(
      onBackPress(() => {
        // The props are read at the press, so the handler of the latest drawing is called.
        this.props.onPressModal();
        return true;
      }),
    );
  }

  /**
   * Three entries give 3 * 45 = 135, or 120 when `dropdownStyle` has a height of 40; an empty or
   * missing list counts as one row. A height or width that is no number, such as '50%', falls back
   * to `ROW_HEIGHT` or to 0, and 0 makes the list as wide as the window. Hairlines and the list's
   * end aren't counted: what exceeds the frame scrolls.
   */
  private calPosition() {
    const { data, dropdownStyle, place } = this.props;
    const { height, width } = StyleSheet.flatten(dropdownStyle) ?? {};
    const rows = Math.max(1, data?.length ?? 0);
    return Position.getPosition(place, rows * (Number(height) || ROW_HEIGHT), Number(width) || 0);
  }

  /**
   * The order of the siblings matters, as later ones lie on top. The frame itself lets taps
   * through, so one in its empty rest reaches the catcher and closes the list. `ownSize` must come
   * after `dropdownStyle`, whose height means a single row and whose width the frame already has.
   */
  override renderArea() {
    const { dropdownStyle, onPressModal, place } = this.props;
    const frame = this.calPosition();
    // Under the button the frame starts at its lower edge, over it at `pageY` or higher. Only a
    // list below gets the gap.
    const isBelow = frame.top > place.pageY;
    return (
      <Raised>
        <View accessibilityViewIsModal style={styles.layer}>
          <View style={[styles.dimmed, { top: frame.top + 20 }]} />
          <TouchableOpacity
            accessible={false}
            style={StyleSheet.absoluteFill}
            onPress={onPressModal}
          />
          <View pointerEvents="box-none" style={[styles.frame, frame]}>
            <View style={[styles.box, isBelow && styles.gap, dropdownStyle, styles.ownSize]}>
              <ItemList {...this.props} />
            </View>
          </View>
        </View>
      </Raised>
    );
  }
}

function ItemList<Entry extends DropEntry>(props: ChosenProps<Entry>) {
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      {props.data?.map((entry, place) => (
        <Fragment key={entry.id}>
          {place > 0 && <Hr marginLeft={15} lineStyle={styles.line} />}
          <Item {...props} entry={entry} />
        </Fragment>
      ))}
      {UI.getListEnd(styles.end)}
    </ScrollView>
  );
}

type ItemProps<Entry extends DropEntry> = ChosenProps<Entry> & { entry: Entry };

function Item<Entry extends DropEntry>({ entry, ...props }: ItemProps<Entry>) {
  // Compared strictly: a selected 1 doesn't mark an entry with the id '1'. The chosen row can
  // still be tapped and then reports itself again.
  const isChosen = entry.id === props.selectedID;
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.7}
      disabled={props.disabled}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={() => props.onSelect?.(entry)}
    >
      <Text style={[styles.name, props.itemStyle, isChosen && styles.chosen]}>{entry.name}</Text>
      {isChosen && !props.hideSelectedIcon && (
        <IconFont name="Finished" size={Variable.font10} color={Variable.light_oragge} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  dimmed: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: 'rgba(40, 37, 37, 0.7)',
  },
  /** Also above a pop-up that holds the button. */
  layer: { ...StyleSheet.absoluteFill, zIndex: 10000 },
  frame: { position: 'absolute' },
  box: {
    flexShrink: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_grey,
    backgroundColor: Variable.white,
    overflow: 'hidden',
  },
  gap: { marginTop: isIOS ? 12 : 6 },
  ownSize: { width: '100%', height: 'auto' },
  line: { backgroundColor: Variable.light_grey },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 13,
    paddingHorizontal: 15,
    backgroundColor: Variable.white,
  },
  /** With this line a row is as high as it is reckoned. */
  name: { flexShrink: 1, fontSize: Variable.font14, lineHeight: 19, color: Variable.brownish_grey },
  chosen: { color: Variable.light_oragge },
  end: { width: '100%', height: ROW_HEIGHT, paddingTop: 0, justifyContent: 'center' },
});
