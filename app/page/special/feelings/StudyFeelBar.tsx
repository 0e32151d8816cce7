/*
 * Draws the title bar with its post button from the fields of the parent page. It keeps no state,
 * so it has to be redrawn after the draft or the upload changes.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/common/widgets/Button';
import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
import { Area } from '@/core/Area';

import type { PostStudyFell } from '../PostStudyFell';

/** The title bar of the editor, with the button that posts what was written. */
export class StudyFeelBar extends Area<{ parent: PostStudyFell }> {
  /**
   * Text or one picture suffices; spaces count as text. During an upload the button shows as busy
   * instead of disabled.
   */
  private get enable(): boolean {
    const { content, imageArray } = this.props.parent;
    return Boolean(content) || imageArray.length > 0;
  }

  override renderArea() {
    const { parent } = this.props;
    return (
      <PlainTitleBar
        title="学后感受"
        right={
          <Button
            text="发布"
            small
            style={styles.button}
            disabled={!this.enable && !parent.isUploading}
            busy={parent.isUploading}
            onPress={parent.onSubmit}
          />
        }
      />
    );
  }
}

const styles = StyleSheet.create({ button: { marginRight: 16 } });
