import type { ReactNode } from 'react';

import { Dialog } from '@/common/widgets/popups/Dialog';

type Props = {
  title: string;
  msg?: string;
  /** Draws what a text can't say, in place of `msg`. */
  customMsg?: () => ReactNode;
  confirmText: string;
  cancleText: string;
  onConfirm: () => unknown;
  onCancle?: () => void;
  /** An answer may be missing still: `onConfirm` hides the question itself. */
  isKeptOpen?: boolean;
};

/** A question that the back key doesn't answer. */
export class AlertTip extends Dialog<Props> {
  override selfProps() {
    return { ...super.selfProps(), backButtonClose: false };
  }

  override title() {
    return this.props.title;
  }

  override buttons() {
    const { cancleText, confirmText } = this.props;
    return [
      { text: cancleText, outlined: true, onPress: this.handleCancle },
      { text: confirmText, onPress: this.handleConfirm },
    ];
  }

  private handleCancle = () => {
    this.hide();
    this.props.onCancle?.();
  };

  private handleConfirm = () => {
    if (!this.props.isKeptOpen) this.hide();
    this.props.onConfirm();
  };

  override renderBody() {
    return this.props.customMsg?.() ?? this.props.msg;
  }
}
