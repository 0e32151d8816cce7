import type { CourseBagDetail } from '../CourseBagDetail';

/** What every section of the pack's page is given: the page, whose `data` is the pack. */
export type SectionProps = { parent: CourseBagDetail };
