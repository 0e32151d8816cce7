/*
 * Fills in the shared lesson plan for counsellors; loading and drawing are left to the base class.
 */
import { Page } from '@/core/Page';

import { TraineePlan } from './TraineePlan';

/**
 * The line breaks and leading spaces belong to the string and reach the Text as they stand.
 */
const PROGRAMME = `家庭教育咨询师（中级）认证分为三个阶段，每个阶段都包含理论学习、面授辅导和个人实践。
    第一阶段从职业总论开始。六节线上音频课，依次讲解咨询师的职业定义、职业特点、职业伦理、职业态度、职业使命和发展前景。
    准备好了吗？让我们从第一课开始，走近这份帮助家庭的工作。`;

/** The online lessons of the counsellors. */
export class CounselorLearnHome extends TraineePlan {
  static override navigationOptions = Page.SubNaviHeader('咨询师中心');

  protected override readonly path = '/qanda/adCourses';
  protected override readonly banner = 'pic_banner_consultant';
  protected override readonly title = '家庭教育咨询师线上学习';
  protected override readonly programme = PROGRAMME;
}
