import { PagedPage } from '@/common/widgets/lists/PagedPage';
import type { ResponseEnvelope } from '@/core/types';

import { CreditRecordList } from './credits/CreditRecordList';
import type { CreditRecord, CreditSummary } from './credits/records';

/** The summary comes with every first page. */
type CreditsReply = { list?: CreditRecord[]; summary?: CreditSummary };

/** The user's credits: how many there are, how to earn more, and where they came from. */
export class CreditsHome extends PagedPage<CreditRecord, CreditsReply> {
  static override navigationOptions = PagedPage.SubNaviHeader('我的积分');

  private summary?: CreditSummary;

  override async askPage(page: number, per: number): Promise<ResponseEnvelope<CreditsReply>> {
    const [records, summary] = await Promise.all([
      this.query<CreditsReply>('/personal/gradeList', { page, per }),
      page ? undefined : this.query<CreditSummary>('/qanda/grade'),
    ]);
    if (records.result.error !== 0 || !summary) return records;
    return { ...summary, data: { ...records.data, summary: summary.data } };
  }

  /** What was earned or spent from here shows there as well. */
  protected override didMount() {
    this.noticePageRefresh('PersonalHome');
  }

  protected override takePage(page: number): void {
    super.takePage(page);
    this.summary = this.data.summary ?? this.summary;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    if (!this.summary) return this.renderErr();
    return <CreditRecordList parent={this} summary={this.summary} isHideToast />;
  }
}
