import { Area } from '@/core/Area';
import type { Base } from '@/core/Base';

import type { CoursePlayer, CoursePlayerHost, CoursePlayerProps } from './PlayerHost';

type Props = CoursePlayerProps & { parent: Base<object> & CoursePlayerHost };

/** Being built: the shape only. */
export class DetailVideo extends Area<Props> implements CoursePlayer {
  currentTime = 0;
  onBackAndroid = () => false;
  onBack() {}
  changeScene(_sceneID: number) {}
  syncLearnTime(_close: boolean, _restart = true) {}
  onStop() {}
  changeScreen() {}
  changePlay() {}
  seekTo(_seconds: number) {}
}

/** The same player under another type: what is drawn in its place starts afresh. */
export class DetailVideo2 extends DetailVideo {}
