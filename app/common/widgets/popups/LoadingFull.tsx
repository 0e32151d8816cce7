/*
 * Dims the whole screen and draws a white card with a spinner and a line of text, using the frame
 * and opening of `Popup`. The back key still closes it, as `backButtonClose` is kept from
 * `super.selfProps()`; that and `hide` both end in `onClose`.
 */
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type ActivityIndicatorProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';
import { StatusBar } from '@/platform/screen';

import { Popup } from './Popup';

type Props = ActivityIndicatorProps & {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  onClose?: () => void;
};

/** A spinner over the whole screen, for requests that the user has to wait for. */
export class LoadingFull extends Popup<Props> {
  /**
   * The status bar is shown again whether or not the owner passed an `onClose`.
   */
  override onClose() {
    StatusBar.setHidden(false);
    this.param.onClose?.();
  }

  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      style: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
    };
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    // `style` goes to the page. The other named props are kept off the spinner, and what remains
    // can override its default size and colour.
    const {
      style,
      textStyle,
      text: _text,
      onClose: _onClose,
      parent: _owner,
      ...spinner
    } = this.props;
    return (
      <View style={[styles.page, style]}>
        <View style={styles.card}>
          <ActivityIndicator size="large" color="#0092ec" {...spinner} />
          <Text style={[styles.text, textStyle]}>{this.param.text || '加载中...'}</Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    minWidth: 120,
    maxWidth: 240,
    alignItems: 'center',
    padding: 24,
    borderRadius: 16,
    backgroundColor: Variable.white,
  },
  text: { marginTop: 12, fontSize: Variable.font12, color: Variable.brownish_grey },
});
