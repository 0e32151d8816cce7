import { SERVER_HOST } from '@/core/AppConfig';
import type { Base } from '@/core/Base';
import { Http } from '@/core/Http';
import type { PlayerHost } from '@/page/player/PlayerHost';
import type { PlayerProps } from '@/page/player/PlayerScreen';
import type { PositionKey } from '@/page/player/ResumePoint';
import { VideoPlayer } from '@/page/player/VideoPlayer';

import type { LiveLecture } from '../records';

type Host = PlayerHost<LiveLecture> & { _finish(): void };

type Props = PlayerProps & {
  parent: Base<object> & Host;
  liveID: number;
  /** What of the recording plays; another part needs another player. */
  scene_id: number;
  /** The stream is loaded again. */
  onPlay: () => void;
};

/** Plays the recording of a lecture, or the trial of it. */
export class LiveDetailVideo extends VideoPlayer<Props> {
  override videoName = this.host.data.name;

  constructor(props: Props) {
    super(props);
    this.refreshM3u8();
  }

  override get host(): Host {
    return this.props.parent;
  }

  protected override refreshM3u8() {
    const { liveID, scene_id } = this.props;
    this.defis = this.host.data.video?.defi ?? this.defis;
    this.m3u8 = Http.buildGetUrl(`${SERVER_HOST}/res/livem3u8`, {
      scene_id,
      live_id: liveID,
      defi: this.defi,
    });
  }

  override reload(): void {
    super.reload();
    this.props.onPlay();
  }

  protected override onFinish() {
    this.host._sensorEnd?.(this.currentTime);
    this.leaveFullScreen();
    this.host._finish();
  }

  /** Trial and whole go on where the other was left. */
  protected override positionKey(): PositionKey {
    return [`live${this.props.liveID}`, this.props.liveID];
  }
  protected override defiSelf() {
    return 'HD';
  }
  protected override getVideoMessage() {
    return { size: this.host.data.video?.size ?? 0 };
  }
  protected override addPlaybackListener() {
    return true;
  }
}
