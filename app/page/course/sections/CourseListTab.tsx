import { RelateCourse } from './RelateCourse';
import { RellevantLive } from './RellevantLive';
import { Scene } from './Scene';
import type { SectionProps } from './SectionProps';

/** The lessons, and what else the parent of such a child may like. */
export const CourseListTab = ({ parent }: SectionProps) => (
  <>
    <Scene parent={parent} />
    <RelateCourse parent={parent} />
    <RellevantLive parent={parent} />
  </>
);
