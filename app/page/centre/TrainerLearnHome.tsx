/*
 * Fills in the shared lesson plan for trainers; loading and drawing are left to the base class.
 */
import { Page } from '@/core/Page';

import { TraineePlan } from './TraineePlan';

/**
 * The line breaks are part of the string and separate the paragraphs on screen, so indenting these
 * lines would show.
 */
const PROGRAMME = `Venlora家庭教育职业培训由三门课程组成：指导师课程是入门课，培训师课程与咨询师课程是进阶课。您现在学习的是培训师课程。
学完之后，您会对家庭教育培训师这一职业有完整的认识，并能独立设计和讲授家庭教育课程、讲座与沙龙。
课程分为四个部分：职业态度，帮您理解培训师的角色与责任；基础知识，梳理儿童发展与家庭教育的核心理论；授课能力，练习备课、表达与现场互动；专业能力，学习从需求调研到课程交付的完整方法。`;

/** The online lessons of the trainers. */
export class TrainerLearnHome extends TraineePlan {
  static override navigationOptions = Page.SubNaviHeader('培训师中心');

  protected override readonly path = '/qanda/trCourses';
  protected override readonly banner = 'trainer_banner';
  protected override readonly title = '家庭教育培训师线上学习';
  protected override readonly programme = PROGRAMME;
}
