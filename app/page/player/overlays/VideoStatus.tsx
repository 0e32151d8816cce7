import { createRef } from 'react';

import { Area } from '@/core/Area';

import type { Playback } from '../Playback';
import { VideoLoading, VideoPlayNow } from './covers';

/** What is over sooner shows no cover. */
const MOMENT_MS = 300;
/** While playback stalls again and again, the cover comes no more often than that. */
const GAP_MS = 5000;

/** Says that the stream is loading: the first time with what will play, later in a few words. */
export class VideoStatus extends Area<{ parent: Playback }> {
  private playNow = createRef<VideoPlayNow>();
  private loading = createRef<VideoLoading>();
  private lastTime = 0;
  private timer?: ReturnType<typeof setTimeout>;

  protected override willUnmount() {
    clearTimeout(this.timer);
  }

  show(): void {
    this.coverIn(MOMENT_MS);
  }

  showStall(): void {
    this.coverIn(Math.max(MOMENT_MS, this.lastTime + GAP_MS - Date.now()));
  }

  hide(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.playNow.current?.hide();
    this.loading.current?.hide();
  }

  private coverIn(milliseconds: number) {
    this.timer ??= setTimeout(this.cover, milliseconds);
  }

  private cover = () => {
    this.timer = undefined;
    if (!this.props.parent.playing || this.playNow.current?.isShown) return;
    this.lastTime = Date.now();
    this.loading.current?.show();
  };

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
