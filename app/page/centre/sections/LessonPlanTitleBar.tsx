import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';

import type { LessonPlanReply } from '../records';

/** Names the plan once its heading is scrolled away. */
export class LessonPlanTitleBar extends PullTitleBar {
  protected override readonly clearHeight = 24;

  protected override title() {
    const { subject, info } = (this.parent?.data ?? {}) as LessonPlanReply;
    return (this.pullTop && (subject?.name || info?.name)) || '';
  }
}
