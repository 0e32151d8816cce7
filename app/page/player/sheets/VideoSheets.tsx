/*
 * Mounts the player's three choice panels together and opens the wanted one through its ref. Each
 * panel keeps for itself whether it is shown.
 */
import { createRef } from 'react';

import { Area } from '@/core/Area';

import type { VideoPlayer } from '../VideoPlayer';
import { VideoDefi } from './VideoDefi';
import { VideoRateNew } from './VideoRateNew';
import { VideoRates } from './VideoRates';

/** The player's choices of speed and quality. */
export class VideoSheets extends Area<{ parent: VideoPlayer }> {
  private defi = createRef<VideoDefi>();
  private rate = createRef<VideoRates>();
  private rateModal = createRef<VideoRateNew>();

  chooseDefi(): void {
    this.defi.current?.show();
  }

  chooseRate(): void {
    const { fullScreen } = this.props.parent;
    // Decided at the moment of the call. Each panel draws only in its own mode, so the other one
    // would stay invisible.
    (fullScreen ? this.rate : this.rateModal).current?.show();
  }

  override renderArea() {
    const { parent } = this.props;
    return (
      <>
        <VideoDefi ref={this.defi} parent={parent} />
        <VideoRates ref={this.rate} parent={parent} />
        <VideoRateNew ref={this.rateModal} parent={parent} />
      </>
    );
  }
}
