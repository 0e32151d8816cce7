import { createRef } from 'react';

import { Area } from '@/core/Area';

import type { VideoPlayer } from '../VideoPlayer';
import { VideoLoading, VideoPlayNow } from './covers';

/** The loading cover comes no more often, so that a weak network doesn't make the picture flicker. */
const GAP_MS = 5000;

/** Says that the stream is loading: the first time with what will play, later in a few words. */
export class VideoStatus extends Area<{ parent: VideoPlayer }> {
  private playNow = createRef<VideoPlayNow>();
  private loading = createRef<VideoLoading>();
  private lastTime = 0;
  private timer?: ReturnType<typeof setTimeout>;

  protected override willUnmount() {
    clearTimeout(this.timer);
  }

  show = (): void => {
    if (!this.props.parent.playing || this.playNow.current?.isShown) return;
    this.lastTime = Date.now();
    this.loading.current?.show();
  };

  /** Playback has stalled. */
  showInTime(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.show, Math.max(0, this.lastTime + GAP_MS - Date.now()));
  }

  hide(): void {
    clearTimeout(this.timer);
    this.playNow.current?.hide();
    this.loading.current?.hide();
  }

  override renderArea() {
    const { parent } = this.props;
    return (
      <>
        <VideoLoading ref={this.loading} parent={parent} />
        <VideoPlayNow ref={this.playNow} parent={parent} show />
      </>
    );
  }
}
