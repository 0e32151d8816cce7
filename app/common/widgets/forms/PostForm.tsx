/*
 * Puts a post's fields under a title bar whose button posts them. The tap goes through the
 * `fields` ref to `PostFields.send`, which closes the keyboard and blocks the fields while
 * `onSubmit` runs. Whether there is anything to post is read from `owner` at each drawing; as that
 * object is changed in place, the screen has to draw this form again when the editor reports a
 * change.
 */
import { createRef, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { PlainTitleBar } from '../bars/PlainTitleBar';
import { Button } from '../parts/Button';
import type { PostOwner } from './PostEditor';
import { PostFields } from './PostFields';

type Props = {
  title: string;
  owner: PostOwner;
  /**
   * The fields can be used again once this promise has resolved.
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
  private fields = createRef<PostFields>();

  override renderArea() {
    const { title, owner, mayBeEmpty, style, children } = this.props;
    // A single space already counts as text. During a first upload both are still empty, but the
    // button is then busy instead of disabled.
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
              onPress={() => this.fields.current?.send(this.props.onSubmit)}
            />
          }
        />
        <PostFields
          ref={this.fields}
          contentContainerStyle={style}
          keyboardDismissMode={this.props.keyboardDismissMode}
        >
          {children}
        </PostFields>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  button: { marginRight: 16 },
});
