/*
 * Adapts the shared trainee centre to trainers through its fields; loading, drawing and the exam
 * are left to the base classes.
 */
import { Page } from '@/core/Page';
import { TrainerData } from '@/core/stores/scoreFlags';

import { TraineeHome } from './TraineeHome';

/** The centre of who is trained as a trainer. */
export class TrainerHome extends TraineeHome {
  static override navigationOptions = Page.SubNaviHeader('培训师中心');

  protected override readonly revealed = TrainerData;
  protected override readonly path = '/qanda/trainer';
  protected override readonly profession = '培训师';
  protected override readonly background = 'trainer_home_bg';
  protected override readonly banner = 'trainer_banner';

  /**
   * Takes no info: the lessons open at once, whatever learn_limit_days says.
   */
  override onNaviCourse(): void {
    this.naviToPush('TrainerLearnHome');
  }
}
