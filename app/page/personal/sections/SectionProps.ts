import type { PersonalHomeSummary } from '../records';
import type { PersonalHome } from '../PersonalHome';

/** What the sections of the tab are given. */
export type SectionProps = {
  /** The tab, which leads on. */
  parent: PersonalHome;
  summary: Partial<PersonalHomeSummary>;
};
