/*
 * Switches playInBack in the PlayBackground store and brings the notification into line with it.
 * The button holds no state of its own: drawing and tapping both read the store, so the choice is
 * not tied to one player.
 */
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { PlayBackground } from '@/core/stores/PlayBackground';
import { Variable } from '@/design/Variable';
import {
  hidePlaybackNotification,
  showPlaybackNotification,
} from '@/platform/playbackNotification';

import type { Playback } from '../Playback';
import { VideoButton } from './VideoButton';

/** Lets the sound go on while the app is in the background. */
export class VideoPlayBack extends Area<{ parent: Playback }> {
  private onPress = () => {
    const { parent } = this.props;
    // The state after the tap, worked out before the store is updated; the steps below all rely on
    // it.
    const isOn = !PlayBackground.playInBack;
    PlayBackground.update(isOn);
    GA.event(GA.CATE_LEARN, 'ClickVideoBackground', isOn ? 'on' : 'off');
    parent.showVideoToast(isOn ? '后台播放已开启' : '后台播放已关闭', parent.fullScreen);
    void (isOn ? showPlaybackNotification(parent.videoName) : hidePlaybackNotification());
    parent._refresh(); // the video view has to know
  };

  /**
   * The label says what a tap would do, the colour how things stand now.
   */
  override renderArea() {
    const isOn = PlayBackground.playInBack;
    return (
      <VideoButton
        label={isOn ? '关闭后台播放' : '开启后台播放'}
        icon="PlayBack"
        size={Variable.font24}
        color={isOn ? Variable.light_oragge : Variable.white}
        onPress={this.onPress}
      />
    );
  }
}
