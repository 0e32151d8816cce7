import { VideoGesture } from '../gestures/VideoGesture';

/** Swipes are for full screen: in the feed they scroll it. */
export class RaiseVideoGesture extends VideoGesture {
  protected override levelTravel = 10;
  protected override levelSteps = { brightness: 0.05, volume: 0.06 };

  protected override hearsSwipes() {
    return this.props.parent.fullScreen;
  }
}
