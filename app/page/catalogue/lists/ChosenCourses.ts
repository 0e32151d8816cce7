import type { CourseEntry } from '@/common/util/courseEntry';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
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
  dropDownParams: Choice = this.firstChoice();
  /** The choice that the rows on screen belong to. */
  protected shownChoice: Choice | undefined;
  private asked: Choice | undefined;

  /** What the screen opens with. */
  protected abstract firstChoice(): Choice;

  protected abstract askCourses(choice: Choice): Promise<ResponseEnvelope<Reply>>;

  /** To a link that names something else the open screen is a new one. */
  override _mergeParam(param: Partial<Param> = {}) {
    const isOther = this.namesOther(param);
    super._mergeParam(param);
    if (!isOther) return;
    this.dropDownParams = this.firstChoice();
    this.shownChoice = undefined;
  }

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
