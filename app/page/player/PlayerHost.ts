import type { CourseDetailData, CourseVideo } from '../course/records';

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
  /** The share and gift buttons are drawn when the screen has these. */
  onShare?(): void;
  onShareDonate?(): void;
}

/** The course page as its player sees it. A lesson goes by its id, the main video by -1. */
export interface CoursePlayerHost extends PlayerHost<CourseDetailData> {
  /** `fromPage` names the screen that the course was opened from. */
  param: { fromPage?: string };
  sceneID: number;
  /** Megabytes of the lesson. */
  videoSize: number;
  /** Raised for every fresh player; the page draws `DetailVideo` for even and `DetailVideo2` for odd numbers. */
  detailVideoReload: number;
  chooseScene(sceneID: number): void;
  /** Redraws the page; `playing` false takes the player away. */
  refreshNoData(param?: { playing?: boolean }): unknown;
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
