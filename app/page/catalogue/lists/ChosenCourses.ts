import type { CourseEntry } from '@/common/util/courseEntry';
import { PagedPage } from '@/common/widgets/PagedPage';
import type { Params, ResponseEnvelope } from '@/core/types';

/**
 * A screen whose list comes whole in one reply, as the parent has chosen above it. The rows stay until
 * those of another choice arrive; when they don't come, the choice is taken back.
 */
export abstract class ChosenCourses<
  Choice extends object,
  Reply,
  Param extends object = Params,
> extends PagedPage<CourseEntry, Reply, Param> {
  /** What is chosen, with names where the screen shows them. */
  abstract dropDownParams: Choice;
  /** The choice that the rows on screen belong to. */
  protected shownChoice: Choice | undefined;
  private asked: Choice | undefined;

  protected abstract askCourses(choice: Choice): Promise<ResponseEnvelope<Reply>>;

  override async askPage() {
    const asked = this.dropDownParams;
    this.asked = asked;
    const reply = await this.askCourses(asked);
    if (reply.result?.error !== 0 && asked === this.dropDownParams)
      this.dropDownParams = this.shownChoice ?? asked;
    return reply;
  }

  protected override takePage(page: number): void {
    super.takePage(page);
    this.dropDownParams = this.asked!;
    this.shownChoice = this.asked;
  }

  protected choose(change: Partial<Choice>): void {
    this.dropDownParams = { ...this.dropDownParams, ...change };
    this.reloadRows();
    this._refresh();
  }

  override isLastPage(): boolean {
    return true;
  }

  override loadNextPage(): void {}
}
