/*
 * Loads a live lecture by its id and gives its live_content to MaterialPage as the material,
 * stopping the voice before each status change is passed on.
 */
import { MaterialPage } from './material/MaterialPage';
import type { PlanMaterial } from './records';

type Lecture = { live_content?: PlanMaterial };

/** The materials of a lecture that is over. */
export class AnalysisLive extends MaterialPage<Lecture | null> {
  override loadRemoteData() {
    return { req: this.query<Lecture>('/live/live_detail_v2', { id: this.param.data.id }) };
  }

  /**
   * Undefined while there is no reply or it lacks live_content.
   */
  protected material() {
    return this.data?.live_content;
  }

  override _setStatus(src: string): void {
    this.stopVoice();
    super._setStatus(src);
  }
}
