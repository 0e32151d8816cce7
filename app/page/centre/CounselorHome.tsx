/*
 * Adapts the shared trainee centre to counsellors by filling in its path, wording, pictures and
 * the store of the score flag. The base class loads and draws the page and calls onNaviCourse when
 * the lessons are pressed.
 */
import { createRef } from 'react';

import { Page } from '@/core/Page';
import { CounselorDate } from '@/core/stores/scoreFlags';

import type { TraineeInfo } from './records';
import { TipsModal } from './sections/TipsModal';
import { TraineeHome } from './TraineeHome';

/** The centre of who is trained as a counsellor. */
export class CounselorHome extends TraineeHome {
  static override navigationOptions = Page.SubNaviHeader('咨询师中心');

  protected override readonly revealed = CounselorDate;
  protected override readonly path = '/qanda/advisory';
  protected override readonly profession = '咨询师';
  protected override readonly background = 'pic_consultant_bg';
  protected override readonly banner = 'pic_banner_consultant';
  private tips = createRef<TipsModal>();

  override onNaviCourse({ learn_limit_days: days = 0 }: TraineeInfo): void {
    // A missing limit counts as 0 and opens the lessons, as does -1; a limit of 3 shows the modal
    // with 3 instead.
    if (days > 0) this.tips.current?.show(days);
    else this.naviToPush('CounselorLearnHome');
  }

  override renderPage() {
    return (
      <>
        {super.renderPage()}
        <TipsModal ref={this.tips} parent={this} />
      </>
    );
  }
}
