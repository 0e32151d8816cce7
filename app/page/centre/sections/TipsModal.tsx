/*
 * Puts the number of days given to show() into its message, and reports its closing to the onClose
 * prop.
 */
import { Dialog } from '@/common/widgets/popups/Dialog';

/** Tells how long it is until the online lessons open. */
export class TipsModal extends Dialog<{ onClose?: () => void }> {
  private days = 0;

  override show(days: number): void {
    // Stored before the dialog opens, so that the message has the new number.
    this.days = days;
    super.show();
    this._refresh();
  }

  override onClose(): void {
    super.onClose();
    this.props.onClose?.();
  }

  override title() {
    return '温馨提示';
  }

  override renderBody() {
    return `亲，线上课程学习，将于正式开课前的${this.days}天，为您开通，敬请期待哟~`;
  }

  override buttons() {
    return [{ text: '好的，我知道啦', onPress: () => this.hide() }];
  }
}
