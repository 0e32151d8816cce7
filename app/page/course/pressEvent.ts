import type { LessonPage } from './LessonPage';
import type { CourseScene } from './records';

/**
 * What is asked of course pages by the bus event "press". A message is for the page that it names as
 * `that`; "stopPlay" is for all of them. The main video goes by -1.
 */
export type DetailPressEvent =
  /** Starts a lesson while no player is drawn. */
  | { type: 'onStartLearn'; sceneID: number; that: LessonPage }
  /** Another lesson for the player that is drawn. */
  | { type: 'changeScene'; sceneID: number; that: LessonPage }
  /** Follows one of the two above: the lesson at place `num`. */
  | { type: 'statusUpdate'; sceneVideos: CourseScene[]; num: number; that: LessonPage }
  /** Follows one of the two above: the main video. */
  | { type: 'playMainVideo'; that: LessonPage }
  | { type: 'stopPlay' };
