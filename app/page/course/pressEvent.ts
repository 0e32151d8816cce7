import type { LessonPage } from './LessonPage';

/**
 * What is asked of course pages by the bus event "press". A message is for the page that it names as
 * `that`; "stopPlay" is for all of them. The main video goes by -1.
 */
export type DetailPressEvent =
  /** Starts a lesson while no player is drawn. */
  | { type: 'onStartLearn'; sceneID: number; that: LessonPage }
  /** Another lesson for the player that is drawn. */
  | { type: 'changeScene'; sceneID: number; that: LessonPage }
  | { type: 'stopPlay' };
