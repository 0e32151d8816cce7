/*
 * A dialog for picking any number of ages, which keeps its own working set until the parent
 * confirms. show copies the caller's set, taps change the copy, and only the confirm button hands
 * it to onConfirm. Meanwhile raise and onClose tell the cards, through a shared event, to stop and
 * resume hearing taps.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import { Variable } from '@/design/Variable';
import { emit } from '@/platform/events';

import { ageLabel, AGES } from '../rules';

/** Whose kits are shown: several ages at once, or all of them. */
export class AgePicker extends Dialog<{ onConfirm: (ages: ReadonlySet<number>) => void }> {
  private chosen = new Set<number>();

  /** The cards of other screens hear taps again, also when this one goes with the picker open. */
  protected override didMount() {
    this.whenLeaving(() => emit('_scrollTopEnableNode', true));
  }

  override show(ages: ReadonlySet<number>): void {
    // Without the copy, taps would change the caller's set even if the dialog were then cancelled.
    // A new set on each opening also leaves the one confirmed earlier untouched.
    this.chosen = new Set(ages);
    this._refresh();
    super.show();
  }

  override raise() {
    super.raise();
    emit('_scrollTopEnableNode', false);
  }

  override onClose() {
    super.onClose();
    emit('_scrollTopEnableNode', true);
  }

  private toggle(age: number) {
    // delete returns true if the age was there, so a tap on a chosen age removes it and a tap on
    // any other adds it.
    if (!this.chosen.delete(age)) this.chosen.add(age);
    this._refresh();
  }

  private _confirm = () => {
    this.hide();
    this.props.onConfirm(this.chosen);
  };

  override title() {
    return '孩子年龄（可多选）';
  }

  override renderHeader() {
    return null;
  }

  override buttons() {
    return [
      { text: '取消', outlined: true, onPress: () => this.hide() },
      { text: '选好了', onPress: this._confirm },
    ];
  }

  override renderBody() {
    return (
      <View style={styles.ages}>
        {AGES.map((age) => {
          const isChosen = this.chosen.has(age);
          return (
            <Pressable
              key={age}
              style={[styles.age, isChosen && styles.chosen]}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              onPress={() => this.toggle(age)}
            >
              <Text style={[styles.label, isChosen && styles.chosenLabel]}>{ageLabel(age)}</Text>
            </Pressable>
          );
        })}
      </View>
    );
  }
}

const GAP = 8;
/**
 * Four cells and three gaps fill a row: at a width of 375 each cell is 55.75, and 4 × 55.75 + 24 =
 * 247, which is 375 less 128. The 15 ages take four rows.
 */
const WIDTH = (Variable.wWdith - 80 - 48 - 3 * GAP) / 4;

const styles = StyleSheet.create({
  ages: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  age: {
    width: WIDTH,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Variable.background_normal,
  },
  chosen: { backgroundColor: '#FFF1E7' },
  label: { fontSize: Variable.font13, color: Variable.black_five },
  chosenLabel: { color: Variable.light_oragge },
});
