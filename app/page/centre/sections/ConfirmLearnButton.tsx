/*
 * Shows a button fixed near the bottom of its page and takes it away once it is pressed. Whether
 * it shows comes from the ExpertLearn store, which a press also updates.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { ExpertLearn } from '@/core/stores/ExpertLearn';
import { Variable } from '@/design/Variable';

type Props = { onStartLearn?: () => void; opacity?: number };

/** Floats over a page until somebody on this phone has confirmed to have studied it. */
export class ConfirmLearnButton extends Area<Props> {
  /**
   * Read once, when the instance is made. The press handler therefore clears the flag itself, as a
   * change in the store alone would not hide a mounted button.
   */
  private isShow = ExpertLearn.getState();

  onStartLearn = (): void => {
    ExpertLearn.updateState();
    this.isShow = false;
    this.props.onStartLearn?.();
    this._refresh();
  };

  override renderArea() {
    if (!this.isShow) return null;
    const { opacity = 1 } = this.props;
    return (
      <Button
        text="我已确认学习"
        color={Variable.clear_blue_two}
        style={[styles.button, { opacity }]}
        onPress={this.onStartLearn}
      />
    );
  }
}

const styles = StyleSheet.create({
  button: { position: 'absolute', left: 20, right: 20, bottom: 40, height: 49 },
});
