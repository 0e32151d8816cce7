/*
 * Draws the back button, the title and, at the right, a spinner, a share button or nothing. The
 * bar holds no state of its own: the screen above it switches `isSharing` and gets the taps
 * through the handlers.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  title?: string;
  /**
   * This hides the button only; the spinner of `isSharing` is drawn all the same.
   */
  hideShare?: boolean;
  /** Gets true, to tell this button from the phone's back key. */
  onPress: (fromBar: true) => void;
  /**
   * Without a handler the button is still drawn, and a tap on it does nothing.
   */
  onPressShare?: () => void;
  /** What is to be shared isn't there yet. */
  isSharing?: boolean;
};

/** The title bar above a web page. */
export class StickyBar extends Area<Props> {
  override renderArea() {
    // `isSharing` is tested first, so the spinner takes the button's place and there is nothing to
    // tap a second time.
    const { title, hideShare, isSharing } = this.props;
    return (
      <View style={styles.bar}>
        <PlainTitleBar
          parent={this}
          title={title || 'Venlora'}
          onBack={() => this.param.onPress(true)}
          right={
            isSharing ? (
              <ActivityIndicator style={styles.share} />
            ) : (
              !hideShare && this.renderShare()
            )
          }
        />
      </View>
    );
  }

  private renderShare() {
    return (
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={() => this.param.onPressShare?.()}
      >
        <IconFont name="ShareNew" size={Variable.font26} color={Variable.black_two} />
      </TouchableOpacity>
    );
  }
}

/**
 * `elevation` draws the shadow on Android; offset, opacity and radius shape it on iOS. Spinner and
 * button use the same `share` style, so both keep the height of 44.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: Variable.white,
    zIndex: 1,
    elevation: 3,
    shadowColor: '#000',
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 3,
  },
  share: { height: 44, paddingHorizontal: 15, justifyContent: 'center' },
});
