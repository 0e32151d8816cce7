/*
 * Puts a question with two answers: one closes the dialog and goes back a screen, the other just
 * closes it.
 */
import { Dialog } from '@/common/widgets/popups/Dialog';

/** Asks who leaves a membership page to stay. */
export class BuyVipModal extends Dialog {
  override title() {
    return '确定要离开吗？';
  }

  override renderHeader() {
    return null;
  }

  override buttons() {
    return [
      { text: '离开', outlined: true, onPress: this.onClose2 },
      { text: '再看看', onPress: this.onClose1 },
    ];
  }

  onClose2 = (): void => {
    // Hidden first, so that it doesn't stay open over the screen returned to.
    this.hide();
    this.naviBack();
  };

  onClose1 = (): void => this.hide();

  override renderBody() {
    return '会员权益自购买之日起一年内有效。';
  }
}
