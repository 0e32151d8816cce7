/*
 * Draws a share icon as a button and decides at the tap what it does. The login state is asked for
 * at that moment, not when drawing, so signing in needs no redraw here.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** Shares the screen, from the right end of its title bar. Visitors sign in first. */
export class ShareButton extends Area<{ onShare?: () => void; color?: string }> {
  /**
   * A visitor gets the login in place of `onShare`; the tap is not remembered, so sharing
   * afterwards takes another one.
   */
  private onPress = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.props.onShare?.();
  };

  override renderArea() {
    return (
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={this.onPress}
      >
        <IconFont
          name="NewShare"
          size={Variable.font22}
          color={this.props.color ?? Variable.black_two}
        />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  share: { height: 44, paddingHorizontal: 15, justifyContent: 'center' },
});
