import type { Base } from '@/core/Base';

import type { StudyFeelFilter, StudyFeelNote, StudyFeelPage } from './records';

const PATH = '/course_pack/v2/specialCourseNoteList?methodGet=get';

/** What learners wrote about one special course, as far as it has been asked for. */
export class StudyFeelings {
  self: StudyFeelFilter = 0;
  /** Undefined until the first page is there. */
  dataArray?: StudyFeelNote[];
  isComplete = false;
  /** The last request failed; the next one may not. */
  hasMissedPage = false;
  private readonly per = 10;
  /** The next one to ask for. */
  private page = 0;
  private loading = false;
  private latest = 0;

  constructor(private screen: Base<{ id: number | string }>) {}

  /** Brings the first page of a filter. The rows of the same one stay until it is there. */
  show(self: StudyFeelFilter = this.self): Promise<void> {
    if (self !== this.self) this.dataArray = undefined;
    this.self = self;
    return this.ask(0);
  }

  /** Asks for the notes after those which are there. */
  async loadMore(): Promise<void> {
    if (!this.loading && !this.isComplete) await this.ask(this.page);
  }

  /** Takes out a note that was deleted. */
  drop(note: StudyFeelNote): void {
    this.dataArray = this.dataArray?.filter((one) => one !== note);
    void this.show();
  }

  private async ask(page: number) {
    const { per, self } = this;
    const load = ++this.latest;
    this.loading = true;
    this.hasMissedPage = false;
    this.screen._refresh();
    const { id } = this.screen.param;
    const { result, data } = await this.screen.query<StudyFeelPage>(PATH, { id, self, per, page });
    if (load !== this.latest) return;
    this.loading = false;
    this.hasMissedPage = result?.error !== 0;
    if (!this.hasMissedPage) this.take(data?.list ?? [], page);
    this.screen._refresh();
  }

  private take(list: StudyFeelNote[], page: number) {
    const before = page ? (this.dataArray ?? []) : [];
    // A note that was written meanwhile has pushed the last ones on to this page.
    const known = new Set(before.map(({ id }) => id));
    this.dataArray = [...before, ...list.filter(({ id }) => !known.has(id))];
    this.isComplete = list.length < this.per;
    this.page = page + 1;
  }
}
