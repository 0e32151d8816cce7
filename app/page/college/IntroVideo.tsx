import { SERVER_HOST } from '@/core/AppConfig';
import { Http } from '@/core/Http';
import type { PlayerProps } from '@/page/player/PlayerScreen';
import { VideoPlayer } from '@/page/player/VideoPlayer';

type Props = PlayerProps & { videoId: number | string };

/** Plays the film of an age, of which there is one quality. */
export class IntroVideo extends VideoPlayer<Props> {
  override videoName = '课程';
  override defis = [{ id: 'SD', name: '标清' }];
  /** All films are reported as one course. */
  protected override courseID = 6001;

  constructor(props: Props) {
    super(props);
    this.refreshM3u8();
  }

  protected override refreshM3u8() {
    this.m3u8 = Http.buildGetUrl(`${SERVER_HOST}/newres/downloadm3u8`, {
      course_id: this.props.videoId,
      scene_id: this.sceneID,
      defi: this.defi,
    });
  }

  /** The film is all that its screen has to show. */
  override onBackAndroid(): boolean {
    this.leaveFullScreen();
    this.naviBack();
    return true;
  }
}
