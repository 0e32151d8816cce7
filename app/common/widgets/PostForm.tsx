/*
 * Lays out a posting screen: a title bar with the submit button above a scroll view that holds the
 * children. The button's state comes from `owner`, read at each draw, so the parent must redraw
 * the form when the editor among the children reports a change. A tap on the button runs `onPost`,
 * which locks the scroll view until `onSubmit` has settled.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { dismissKeyboard } from '@/platform/keyboard';

import { Button } from './Button';
import { PlainTitleBar } from './PlainTitleBar';
import type { PostOwner } from './PostEditor';

type Props = {
  title: string;
  owner: PostOwner;
  /**
   * The lock on the form lasts exactly as long as this promise, so it should resolve when the
   * sending is over and not when it has begun.
   */
  onSubmit: () => Promise<void>;
  /** The owner says itself what is missing. */
  mayBeEmpty?: boolean;
  /** Of what lies under the title bar. */
  style: StyleProp<ViewStyle>;
  keyboardDismissMode?: ScrollViewProps['keyboardDismissMode'];
  children: ReactNode;
};

/** A screen with a `PostEditor`, and in its title bar the button that posts what was written. */
export class PostForm extends Area<Props> {
  /**
   * A plain field, not React state: it has to be changed through `setPosting`, which also redraws,
   * or `pointerEvents` would keep its old value.
   */
  private isPosting = false;

  /** Nothing can be changed meanwhile: it would not go along. */
  private onPost = async () => {
    // `pointerEvents` stops touches but not typing into a field that already has the focus, so the
    // keyboard has to go first.
    dismissKeyboard();
    this.setPosting(true);
    await this.props.onSubmit();
    this.setPosting(false);
  };

  private setPosting(isPosting: boolean) {
    this.isPosting = isPosting;
    this._refresh();
  }

  override renderArea() {
    const { title, owner, mayBeEmpty, style, children } = this.props;
    // An empty post disables the button, with two exceptions: `mayBeEmpty` leaves the check to
    // `onSubmit`, and during an upload the button is shown busy instead.
    const isEmpty = !owner.content && !owner.imageArray.length;
    return (
      <View style={styles.page}>
        <PlainTitleBar
          title={title}
          right={
            <Button
              text="发布"
              small
              style={styles.button}
              disabled={isEmpty && !mayBeEmpty && !owner.isUploading}
              busy={owner.isUploading}
              onPress={this.onPost}
            />
          }
        />
        <ScrollView
          pointerEvents={this.isPosting ? 'none' : 'auto'}
          contentContainerStyle={style}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={this.props.keyboardDismissMode}
          automaticallyAdjustKeyboardInsets
        >
          {children}
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  button: { marginRight: 16 },
});
