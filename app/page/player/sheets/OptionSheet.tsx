/*
 * Draws a column of choices in full screen, marks the current one and passes a press on to the
 * subclass. Subclasses supply the options, the current id and the effect of a press. Opening sends
 * the player's controls away and closing brings them back. Whether the sheet is shown is a plain
 * field, so each change of it is followed by a redraw.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { ModalBox } from '@/common/widgets/popups/ModalBox';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { PlayerScreen } from '../PlayerScreen';

/**
 * The id serves as React key and is compared with ===, so it must be unique in its list and of the
 * same type as what current() returns.
 */
type AnyOption = { id: string | number; name: string };

/** Full screen: a column of choices along the right edge. */
export abstract class OptionSheet<
  Option extends AnyOption,
  Player extends PlayerScreen = PlayerScreen,
> extends Area<{ parent: Player }> {
  private isShown = false;
  protected backgroundColor = 'rgba(0,0,0,0.7)';

  /**
   * Asked again whenever the list is drawn, so the choices may change between two openings.
   */
  protected abstract options(): Option[];
  protected abstract current(): Option['id'];
  protected abstract onPress(id: Option['id']): void;

  show = (): void => {
    this.isShown = true;
    this.props.parent.autoHide();
    this._refresh();
  };

  private close = () => {
    // A press on an option closes the sheet directly, and the box may report its own closing
    // afterwards through onClosed. The second call must not bring the controls back once more.
    if (!this.isShown) return;
    this.isShown = false;
    this.props.parent.showControls();
    this._refresh();
  };

  /**
   * isShown alone doesn't open the box: outside full screen isOpen stays false.
   */
  override renderArea() {
    return (
      <ModalBox
        isOpen={this.isShown && this.props.parent.fullScreen}
        position="top"
        backdrop
        backdropPressToClose
        backButtonClose
        style={[styles.column, { backgroundColor: this.backgroundColor }]}
        onClosed={this.close}
      >
        {() => (
          <ScrollView contentContainerStyle={styles.options}>
            {this.options().map((option) => this.renderOption(option))}
          </ScrollView>
        )}
      </ModalBox>
    );
  }

  private renderOption(option: Option) {
    const isCurrent = option.id === this.current();
    return (
      <TouchableOpacity
        key={option.id}
        role="radio"
        aria-checked={isCurrent}
        style={styles.option}
        onPress={() => {
          // The choice is handed over first; closing then redraws the sheet and shows the
          // controls.
          this.onPress(option.id);
          this.close();
        }}
      >
        {this.renderName(option, isCurrent)}
      </TouchableOpacity>
    );
  }

  /**
   * A subclass can override this to draw more than the name; the pressable row around it stays the
   * same.
   */
  protected renderName({ name }: Option, isCurrent: boolean): ReactNode {
    return <Text style={[styles.text, isCurrent && styles.current]}>{name}</Text>;
  }
}

const styles = StyleSheet.create({
  column: {
    alignSelf: 'flex-end',
    width: 225,
    height: '100%',
  },
  options: { flexGrow: 1, justifyContent: 'center' },
  option: {
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(0,0,0,0.4)',
  },
  text: { fontSize: Variable.font16, color: Variable.white },
  current: { color: Variable.light_oragge },
});
