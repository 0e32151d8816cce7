import type { LearnDetail } from '../LearnDetail';

/** What every section of the course page is given: the page, whose `data` is the course. */
export type SectionProps = { parent: LearnDetail };
