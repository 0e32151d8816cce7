import type { Base } from '@/core/Base';

import type { CourseNoteRow, NoteRelatedPage } from './records';

/** The first page, which comes with the course, and the ones that readers ask for. */
const FIRST_PAGE = 200;
const FURTHER_PAGE = 15;

/** What users noted about one course, as far as it has been asked for. */
export class CourseNotes {
  list: CourseNoteRow[] = [];
  /** How many of them a user without access may see. */
  num?: number;
  isComplete = false;
  /** The last request failed; the next one may not. */
  hasMissedPage = false;
  /** Counted in further pages, once the first one is there. */
  private nextPage = 0;
  private isLoading = false;

  constructor(
    private screen: Base<object>,
    private courseID: number,
  ) {}

  /** Asks for the notes after those which are there, and redraws the screen. */
  async loadMore(): Promise<void> {
    if (this.isLoading || this.isComplete) return;
    this.isLoading = true;
    this.hasMissedPage = false;
    const page = this.nextPage;
    const per = page ? FURTHER_PAGE : FIRST_PAGE;
    const { result, data } = await this.screen.query<NoteRelatedPage>('/column/v1/notes_related', {
      cid: this.courseID,
      page,
      per,
    });
    this.isLoading = false;
    this.hasMissedPage = result.error !== 0;
    if (!this.hasMissedPage) this.take(data?.list ?? [], per, data?.num);
    this.screen._refresh();
  }

  private take(list: CourseNoteRow[], per: number, num?: number) {
    // Pages of the second size don't begin where the first one ended, and new notes push old ones on.
    const known = new Set(this.list.map(({ note }) => note.id));
    this.list = [...this.list, ...list.filter(({ note }) => !known.has(note.id))];
    this.num ??= num;
    this.isComplete = list.length < per;
    this.nextPage = this.nextPage ? this.nextPage + 1 : Math.floor(FIRST_PAGE / FURTHER_PAGE);
  }
}
