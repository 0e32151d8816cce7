/*
 * Draws a toggle for the course's collect_status, where -1 means that it is no favourite. A tap
 * only starts a timer, which further taps restart; when it runs out, one request goes to the
 * service. The shared course data, the player and the button change only after that has succeeded.
 */
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Variable } from '@/design/Variable';

import type { VideoPlayer } from '../VideoPlayer';
import { VideoButton } from './VideoButton';

/** Taps in quick succession are one wish. */
const QUIET_MS = 100;

/** Makes the course a favourite, and takes that back. */
export class VideoLike extends Area<{ parent: VideoPlayer }> {
  private timer?: ReturnType<typeof setTimeout>;

  /**
   * A tap still waiting is dropped here; a request already under way is not cancelled.
   */
  protected override willUnmount() {
    clearTimeout(this.timer);
  }

  private onPress = () => {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.send, QUIET_MS);
  };

  private send = async () => {
    const { parent } = this.props;
    const { courseID, data } = parent.getInfo()!;
    // From -1 this is false: -1 is sent, and 1 is stored on success.
    const wasFavorite = data.collect_status !== -1;
    const { result } = await this.query('/collect/done', {
      target_id: courseID,
      type: 1,
      status: wasFavorite ? 1 : -1, // what it was before the tap
    });
    if (result.error !== 0) return;
    data.collect_status = wasFavorite ? -1 : 1; // the course page reads it there
    parent.showFavorite(!wasFavorite);
    this._refresh();
  };

  override renderArea() {
    const course = this.props.parent.getInfo();
    // Without a course there is no button to tap, which is why send may assert that getInfo
    // returns one.
    if (!course || LoginState.getVisitorState()) return null;
    const isFavorite = course.data.collect_status !== -1;
    return (
      <VideoButton
        label={isFavorite ? '取消收藏' : '收藏'}
        icon={isFavorite ? 'FavoritedNew' : 'FavoriteNew'}
        size={24}
        color={isFavorite ? Variable.light_oragge : Variable.white}
        onPress={this.onPress}
      />
    );
  }
}
