/*
 * Shows the shortened pack name, or a general title when that comes out empty, and leaves sharing
 * to the page.
 */
import { shortTitle } from '@/common/util/lessonPlan';
import { ShareTitleBar } from '@/common/widgets/bars/ShareTitleBar';

import type { SectionProps } from './SectionProps';

export const CoursePackTitleBar = ({ parent }: SectionProps) => (
  <ShareTitleBar
    parent={parent}
    title={shortTitle(parent.data.course_pack.name) || '父母成长专栏'}
    onShare={parent.onShare}
  />
);
