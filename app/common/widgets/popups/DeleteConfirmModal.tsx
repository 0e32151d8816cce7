/*
 * Keeps the id given to `show` until the confirm button hands it to `onSubmit`; every other way
 * out closes without calling it.
 */
import { Dialog } from './Dialog';

type Id = number | string;
type Props = { question: string; onSubmit: (id: Id) => unknown };

/** Asks before something of the user's own is deleted. */
export class DeleteConfirmModal extends Dialog<Props> {
  private id: Id = '';

  override selfProps() {
    return { ...super.selfProps(), backdropPressToClose: false };
  }

  override show(id: Id): void {
    this.id = id;
    super.show();
  }

  /**
   * Hides first, since dialog buttons leave the box open, then returns whatever `onSubmit` gives
   * back.
   */
  private onRightPress = () => {
    this.hide();
    return this.props.onSubmit(this.id);
  };

  override buttons() {
    return [
      { text: '取消', outlined: true, onPress: () => this.hide() },
      { text: '确认', onPress: this.onRightPress },
    ];
  }

  override renderBody() {
    return this.props.question;
  }
}
