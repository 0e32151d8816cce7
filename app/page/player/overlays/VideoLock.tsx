/*
 * Draws the lock button at the left of a full-screen picture and flips `isLockScreen` on the
 * parent, which holds the state. One timer serves both the delayed press and the hiding after a
 * touch, so starting either cancels the other.
 */
import { createRef } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { PlayerScreen } from '../PlayerScreen';
import { VideoAnimated } from './VideoAnimated';

/** Full screen: keeps the picture from hearing touches, as when a child holds the phone. */
export class VideoLock extends Area<{ parent: PlayerScreen }> {
  /**
   * Empty outside full screen, where nothing is drawn, so showing and hiding then do nothing.
   */
  private fade = createRef<VideoAnimated>();
  private timer?: ReturnType<typeof setTimeout>;

  protected override willUnmount() {
    // Also drops a press that is still waiting, so the lock doesn't flip after the button has
    // gone.
    clearTimeout(this.timer);
  }

  show(): void {
    this.fade.current?.show();
  }

  hide(): void {
    this.fade.current?.hide();
  }

  /** A touch of the locked picture brings the button back for a while. */
  showAutoHide(): void {
    this.show();
    // Another touch within the five seconds starts them afresh.
    this.later(5000, () => this.hide());
  }

  /**
   * The lock flips half a second after the last press: two presses 200 ms apart flip it once, not
   * there and back.
   */
  onPress = (): void =>
    this.later(500, () => {
      const { parent } = this.props;
      parent.isLockScreen = !parent.isLockScreen;
      parent.autoHide(1);
      // The flag lies on the parent, so the button has to redraw itself to change its icon and
      // label.
      this._refresh();
    });

  private later(milliseconds: number, then: () => void) {
    clearTimeout(this.timer);
    this.timer = setTimeout(then, milliseconds);
  }

  override renderArea() {
    const { fullScreen, isLockScreen } = this.props.parent;
    if (!fullScreen) return null;
    return (
      <VideoAnimated ref={this.fade} style={styles.place}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={isLockScreen ? '解锁屏幕' : '锁定屏幕'}
          hitSlop={{ top: 10, bottom: 10, left: 5, right: 20 }}
          style={styles.button}
          onPress={this.onPress}
        >
          <IconFont
            name={isLockScreen ? 'VideoLock' : 'VideoUnlock'}
            size={Variable.font28}
            color={Variable.white}
          />
        </TouchableOpacity>
      </VideoAnimated>
    );
  }
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 24, top: 0, bottom: 0, justifyContent: 'center' },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
});
