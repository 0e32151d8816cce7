import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { AgeGroup, type AgeGroupCode } from '@/core/stores/AgeGroup';
import type { Params } from '@/core/types';

import type { ExpertQuestionRecord, ExpertTopData } from '../records';
import { ExpertQuestionFeedList } from './ExpertQuestionFeedList';

type Answers = { list?: ExpertQuestionRecord[] };
type Props = {
  /** The tag to begin with. */
  tag?: number | string;
  rootData: ExpertTopData;
  /** Brings `rootData` anew. */
  onReload: () => void;
};

/** What the questions are chosen by: an age group, and a tag or 0. */
type Choice = { selectYeart: AgeGroupCode; groupID: number };

/** The answered questions of one age group and tag. */
export class ExpertQuestionFeed extends PagedPage<ExpertQuestionRecord, Answers, Params, Props> {
  override per = 20;
  choice: Choice = {
    selectYeart: AgeGroup.getAgeGroupCode(),
    groupID: Number(this.props.tag) || 0,
  };
  /** What the rows on screen were chosen by. */
  private shown = this.choice;

  override askPage(page: number, per: number) {
    const { selectYeart: age_group, groupID: tag_id } = this.choice;
    return this.query<Answers>('/expert/v1/questions', { page, per, age_group, tag_id });
  }

  protected override takePage(page: number) {
    super.takePage(page);
    this.shown = this.choice;
  }

  /** The retry: what stands above the answers may be missing, too. */
  override refresh(param?: Params, callback?: () => void, quiet?: boolean) {
    if (!quiet) this.props.onReload();
    return super.refresh(param, callback, quiet);
  }

  override reloadRows(done?: () => void) {
    super.reloadRows(done);
    this.props.onReload();
  }

  /** If its rows can't be had, the choice goes back to those that are shown. */
  choose(choice: Choice): void {
    this.choice = choice;
    this._refresh();
    this.reloadRows(() => {
      if (this.choice !== choice || this.shown === choice) return;
      this.choice = this.shown;
      this._refresh();
    });
  }

  override renderPage() {
    return <ExpertQuestionFeedList parent={this} rootData={this.props.rootData} />;
  }
}
