/*
 * Lists the user's own questions below a header about the current round. Rows and round come from
 * separate requests: the rows through `askPage`, the round through `loadRound` into `rootData`,
 * which the list's header reads from its owner. A new question, announced by an event, reloads
 * both.
 */
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Event } from '@/core/Event';
import { Variable } from '@/design/Variable';
import { QaListPage } from '@/page/answer/QaListPage';

import { AskRoundHeader } from './mine/AskRoundHeader';
import { QuestionItem } from './mine/QuestionItem';
import type { ExpertQuestionRecord, ExpertTopData } from './records';

/** What the user has asked the experts, and the way to ask them again. */
export class MyExpertHome extends QaListPage<ExpertQuestionRecord> {
  protected readonly tab = 'MyExpertHome';
  /**
   * Starts as an empty object so that the header can render before the first reply.
   */
  rootData: ExpertTopData = {};

  protected override didMount() {
    void this.loadRound();
    this.listen(Event.EXPERT_QUESTION, () => {
      void this.loadRound();
      this.reloadRows();
    });
  }

  /**
   * A failed or empty reply leaves the last known round on screen. `rootData` is a plain field, so
   * without `_refresh` the new value wouldn't be drawn.
   */
  private async loadRound() {
    const { result, data } = await this.query<ExpertTopData>('/expert/v1/top');
    if (result?.error !== 0 || !data) return;
    this.rootData = data;
    this._refresh();
  }

  override askPage(page: number, per: number) {
    return this.query<{ list?: ExpertQuestionRecord[] }>('/expert/v1/own_questions', { page, per });
  }

  override renderPage() {
    return <OwnQuestionList parent={this} />;
  }
}

class OwnQuestionList extends PagedList<ExpertQuestionRecord, { parent: MyExpertHome }> {
  /**
   * The style given here replaces one from `super.selfProps()` as a whole; it isn't merged with
   * it.
   */
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.background_new } };
  }

  override renderHeader() {
    return <AskRoundHeader parent={this} rootData={this.owner.rootData} />;
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<ExpertQuestionRecord>) {
    return <QuestionItem parent={this} data={item} />;
  }
}
