/*
 * Puts a submit button into the right end of a `PlainTitleBar`. It reads `owner` afresh at each
 * draw and does not watch it, so the parent has to redraw the bar after a change, for instance
 * from the editor's `onChange`.
 */
import { StyleSheet } from 'react-native';

import { Area } from '@/core/Area';

import { Button } from './Button';
import { PlainTitleBar } from './PlainTitleBar';
import type { PostOwner } from './PostEditor';

type Props = { title: string; owner: PostOwner; onSubmit: () => Promise<void> };

/** The title bar over a `PostEditor`, with the button that posts what was written. */
export class PostBar extends Area<Props> {
  override renderArea() {
    const { title, owner, onSubmit } = this.props;
    // While the first picture is uploading both parts are still empty; the `isUploading` test
    // below then shows the button busy instead of disabled.
    const isEmpty = !owner.content && !owner.imageArray.length;
    return (
      <PlainTitleBar
        title={title}
        right={
          <Button
            text="发布"
            small
            style={styles.button}
            disabled={isEmpty && !owner.isUploading}
            busy={owner.isUploading}
            onPress={onSubmit}
          />
        }
      />
    );
  }
}

const styles = StyleSheet.create({ button: { marginRight: 16 } });
