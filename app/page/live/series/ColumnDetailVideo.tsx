/*
 * Plays one episode of the series through the shared video player: it builds the stream address
 * from the episode's id and the quality, and reports a play for credits. isNeedUpload answers
 * whether credits are still open, from the login state, a running report and the finish mark in
 * VideoProcess. showToast asks it before promising credits, and uploadCreditsSubmit sets that mark
 * once the service has accepted the report.
 */
import { SERVER_HOST } from '@/core/AppConfig';
import type { Base } from '@/core/Base';
import { Http } from '@/core/Http';
import { LoginState } from '@/core/stores/LoginState';
import { VideoProcess } from '@/core/stores/VideoProcess';
import type { PlayerHost } from '@/page/player/PlayerHost';
import type { PlayerProps } from '@/page/player/PlayerScreen';
import { VideoPlayer } from '@/page/player/VideoPlayer';

import type { ColumnDetailData } from './records';
import { creditNotice } from './rules';

type Props = PlayerProps & {
  parent: Base<object> & PlayerHost<ColumnDetailData>;
  columnID: number;
  /** The stream is loaded again. */
  onPlay: () => void;
};

const KIND = 'COLUMN';

/** Plays an episode of the series. Who sees all of it for the first time gets credits. */
export class ColumnDetailVideo extends VideoPlayer<Props> {
  /**
   * Read once, when the player is built, through the host getter, so the parent must have loaded
   * its data by then.
   */
  override videoName = this.host.data.column.name;
  override defis = [{ id: 'SD', name: '标清' }];
  private isReporting = false;

  constructor(props: Props) {
    super(props);
    // The address needs columnID from props, so it can only be built after super has returned.
    this.refreshM3u8();
  }

  override get host(): PlayerHost<ColumnDetailData> {
    return this.props.parent;
  }

  protected override refreshM3u8() {
    this.m3u8 = Http.buildGetUrl(`${SERVER_HOST}/res/columnm3u8`, {
      column_id: this.props.columnID,
      defi: this.defi,
    });
  }

  override reload(): void {
    super.reload();
    this.props.onPlay();
  }

  /** Visitors have no account for credits. */
  protected override async isNeedUpload() {
    // Both quick checks come first, so a visitor or a running report never reaches the lookup in
    // VideoProcess.
    if (LoginState.getVisitorState() || this.isReporting) return false;
    return !(await VideoProcess.getFinish(KIND, this.props.columnID));
  }

  protected override async showToast() {
    // A duration of 1500 seconds gives a notice of 26 credits.
    const msg = creditNotice(this.duration);
    if (await this.isNeedUpload())
      this.showMsg({ msg, position: 'top', positionValue: 24, time: 3 });
  }

  /** Counts as finished once the service knows; else the next play tells it again. */
  protected override async uploadCreditsSubmit(total: number, position: number) {
    // Taken before the wait, so the mark below goes to the episode that was reported.
    const { columnID } = this.props;
    this.isReporting = true;
    // The position is capped at the total: with a total of 600, a position of 601 is sent as 600.
    const { result } = await this.queryOnce('/newlearn/seen', {
      c_id: columnID,
      c_type: 2,
      v_id: 0,
      total,
      duration: Math.min(position, total),
    });
    this.isReporting = false;
    if (result.error === 0) VideoProcess.updateFinish(KIND, columnID, true);
  }

  protected override defiSelf() {
    return 'SD';
  }
  protected override getVideoMessage() {
    return { size: this.host.data.column.size };
  }
  protected override addPlaybackListener() {
    return true;
  }
}
