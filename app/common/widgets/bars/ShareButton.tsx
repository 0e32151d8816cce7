/*
 * Draws a share icon, whose shape and colour the parent may choose, and decides at the tap between
 * login and sharing. The login state is read at that moment, so a change of it needs no redraw.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = { onShare?: () => void; icon?: IconName; color?: string };

/** Shares the screen, from the right end of its title bar. Visitors sign in first. */
export class ShareButton extends Area<Props> {
  /**
   * For a visitor `onShare` is not called, so the parent needs no login check of its own for this
   * tap; without `onShare` a signed-in user's tap does nothing.
   */
  private onPress = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.props.onShare?.();
  };

  override renderArea() {
    const { icon = 'NewShare', color = Variable.black_two } = this.props;
    return (
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={this.onPress}
      >
        <IconFont name={icon} size={Variable.font22} color={color} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  share: { height: 44, paddingHorizontal: 15, justifyContent: 'center' },
});
