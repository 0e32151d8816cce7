import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import type { ReplyResult } from '@/core/types';
import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';

import type { PlayerHost } from './PlayerHost';
import type { VideoPlayer } from './VideoPlayer';

export type VideoParams = {
  /** The player is drawn in place of the poster. */
  playing?: boolean;
};

/** A page about one video: its poster, which gives way to the player, and what belongs to it below. */
export abstract class VideoPage<Param extends VideoParams, Data extends object>
  extends Page<Param, Data>
  implements PlayerHost<Data>
{
  fullScreen = false;
  protected abstract readonly player: RefObject<VideoPlayer | null>;
  /** The video that the page was made ready for. */
  private shownID?: number;

  protected override willMount() {
    this._mergeParam({ playing: false }); // whatever a link says
    super.willMount();
  }

  protected override didMount() {
    // In full screen the back key leads out of it and no further.
    this.listenBack(() => this.fullScreen && Boolean(this.player.current?.onBackAndroid()));
    this.listen(
      Event.PRESS,
      ({ type }) => type === 'stopPlay' && this.player.current?.pause(),
      'videoPress',
    );
  }

  /** A failed reload leaves a running player alone. */
  protected override outlives(result: ReplyResult, isAwaited: boolean): boolean {
    const isPlaying = Boolean(this.param.playing) && result.error !== 0;
    return isPlaying || super.outlives(result, isAwaited);
  }

  /** For every record that arrives: a link may bring another video to the page that is open. */
  protected takeVideo(id: number): void {
    if (id === this.shownID) return;
    this.shownID = id;
    this._mergeParam({ playing: false });
    this.onOther();
  }

  /** The page is about another video than before: it starts afresh. */
  protected onOther(): void {}

  /** The loading view takes the player away. */
  override refresh(param: Partial<Param> = {}, callback?: () => void, quiet?: boolean) {
    return super.refresh({ ...param, playing: false }, callback, quiet);
  }

  /** The player comes up at once, and the record anew. */
  protected startPlay(): void {
    this.refreshNoData({ playing: true });
    this.renew();
  }

  /** The poster comes back. */
  stopPlay = (): void => {
    if (this.param.playing) this.refreshNoData({ playing: false });
  };

  showHeader(): void {
    this._refresh();
  }

  hideHeader(): void {
    this._refresh();
  }

  /** The page under the phone's status bar. */
  protected renderBelowBar(children: ReactNode) {
    if (isIOS) this.statusBarLight();
    else this.statusBarBlackWhite();
    const isCinema = this.param.playing && this.fullScreen;
    return (
      <View style={styles.page}>
        {!isCinema && <View style={styles.statusBar} />}
        {children}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  statusBar: { height: Variable.barHeight, backgroundColor: isIOS ? '#000' : Variable.white },
});
