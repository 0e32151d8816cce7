/*
 * Fills a `PlainTitleBar` with a title and a share button it draws itself. A tap goes to
 * `onShare`, which asks for the login state at that moment and either opens the login or calls the
 * parent's handler.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { PlainTitleBar } from './PlainTitleBar';

type Props = { title: string; onShare?: () => void };

/** A white title bar whose button shares the screen. Visitors sign in first. */
export class ShareTitleBar extends Area<Props> {
  /**
   * The method and the prop share a name: this one holds the visitor check, so code with a ref to
   * the bar should call it and not the prop. Without the prop, a signed-in user's tap does
   * nothing.
   */
  onShare = (): void => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.props.onShare?.();
  };

  override renderArea() {
    return <PlainTitleBar parent={this} title={this.props.title} right={this.renderShare()} />;
  }

  private renderShare() {
    return (
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={this.onShare}
      >
        <IconFont name="ShareNew" size={Variable.font22} color={Variable.black_two} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  share: { height: 44, paddingHorizontal: 15, justifyContent: 'center' },
});
