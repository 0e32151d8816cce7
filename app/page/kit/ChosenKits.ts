import { PagedPage } from '@/common/widgets/lists/PagedPage';

import type { KitList, KitQuestion } from './records';

/**
 * Parenting kits as the parent has chosen them. The rows stay until those of another choice arrive;
 * when they don't come, the choice is taken back.
 */
export abstract class ChosenKits<Choice, Param extends object> extends PagedPage<
  KitQuestion,
  KitList,
  Param
> {
  abstract choice: Choice;
  /** What the rows on screen, and so their further pages, were chosen by. */
  protected shownChoice?: Choice;
  private asked?: Choice;

  /** A choice as the service reads it. */
  protected abstract paramsOf(choice: Choice): { topic_id: unknown; age: string };

  override async askPage(page: number, per: number) {
    const choice = page ? this.shownChoice! : this.choice;
    if (!page) this.asked = choice;
    const params = { page, per, ...this.paramsOf(choice) };
    const reply = await this.query<KitList>('/column/v1/silk_qes_list', params);
    if (reply.result?.error !== 0 && choice === this.choice)
      this.choice = this.shownChoice ?? choice;
    return reply;
  }

  protected override takePage(page: number): void {
    super.takePage(page);
    if (!page) this.choice = this.shownChoice = this.asked!;
  }

  override rowsOf(reply: KitList | undefined) {
    return reply?.qes;
  }

  protected choose(choice: Choice): void {
    this.choice = choice;
    this._refresh();
    this.reloadRows();
  }
}
