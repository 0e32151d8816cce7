import type { CourseDetailData, CourseVideo } from '@/page/course/records';

/** What a screen provides to the player that it shows. It hands itself over as the player's `parent`. */
export interface PlayerHost<Record = unknown> {
  /** The screen's record, read when the player is made. */
  data: Record;
  /** The player fills the screen. The player sets it; a new player starts as it finds it. */
  fullScreen: boolean;
  /** The strip above the player, which full screen has no room for. */
  showHeader?(): void;
  hideHeader?(): void;
  /** Playback pauses at that second. */
  _sensorEnd?(seconds: number): void;
  /**
   * Opens the share sheet. The button is drawn when the screen has this. The player plays on, maybe in
   * full screen: the screen makes room first with the player's `onStop()`.
   */
  onShare?(): void;
}

/** The course page as its player sees it. A lesson goes by its id, the main video by -1. */
export interface CoursePlayerHost extends PlayerHost<CourseDetailData> {
  /** `fromPage` names the screen that the course was opened from. */
  param: { fromPage?: string };
  sceneID: number;
  /** Raised for every fresh player; the page draws `DetailVideo` for even and `DetailVideo2` for odd numbers. */
  detailVideoReload: number;
  chooseScene(sceneID: number): void;
  /** Redraws the page; `playing` false takes the player away. */
  refreshNoData(param?: { playing?: boolean }): unknown;
  /** Opens the gift sheet, as `onShare` does its own. Not asked while `vip_give` leaves no right to gifts. */
  onShareDonate(): void;
  /**
   * The star, in full screen: makes the course a favourite or takes that back. The page sends one request
   * for its own star and this one, keeps `data.collect_status` and redraws. Settles with the reply.
   */
  changeFavorite(): Promise<void>;
}

/** What the course page may ask of its player, besides drawing it. */
export interface CoursePlayer {
  /** How far the lesson is, in seconds. */
  currentTime: number;
  /** Pauses and leaves full screen: something of the page comes up. */
  onStop(): void;
  /** Plays that lesson in place of this one. */
  changeScene(sceneID: number): void;
  /** The back key: true when it has left full screen. */
  onBackAndroid(): boolean;
}

/** What the course page gives to its player, besides itself as `parent`. */
export type CoursePlayerProps = {
  /** The page's own record, not a copy: the player marks lessons in it as finished. */
  video: CourseVideo;
  courseID: number | string;
  sceneID?: number;
  isFullScreen?: boolean;
  /** A lesson starts, or starts again. */
  onPlay: (sceneID: number) => void;
  /** The end of a trial offers the membership. */
  naviBuyVip: () => void;
};
