import { ScrollView, type ScrollViewProps } from 'react-native';

import { Area } from '@/core/Area';
import { dismissKeyboard } from '@/platform/keyboard';

/** Where a post is written. While it is sent nothing can be changed: it would not go along. */
export class PostFields extends Area<ScrollViewProps> {
  private isSending = false;

  send = async (post: () => Promise<void>): Promise<void> => {
    dismissKeyboard();
    this.rest(true);
    await post();
    this.rest(false);
  };

  private rest(isSending: boolean) {
    this.isSending = isSending;
    this._refresh();
  }

  override renderArea() {
    return (
      <ScrollView
        pointerEvents={this.isSending ? 'none' : 'auto'}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        {...this.props}
      />
    );
  }
}
