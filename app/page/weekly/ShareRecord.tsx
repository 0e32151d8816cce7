/*
 * Pages through the user's earlier weekly uploads: `askPage` fetches one page of the record, and
 * the list appears once there is something in it.
 */
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

import type { WeeklyShareUpload } from './records';
import { ShareRecordList } from './sections/ShareRecordList';

/** The screenshots of past weeks and how their reviews ended. */
export class ShareRecord extends PagedPage<WeeklyShareUpload> {
  static override navigationOptions = PagedPage.SubNaviHeader('查看往期上传记录');

  override per = 15;

  override askPage(page: number, per: number) {
    return this.query<{ list?: WeeklyShareUpload[] }>('/column/v1/weekly_share_record', {
      page,
      per,
    });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // No list yet and an empty one both lead to the notice below.
    if (this.dataList?.length) return <ShareRecordList parent={this} />;
    return <Empty desc="暂无记录" backgroundColor={Variable.background_new} topNum={36} />;
  }
}
