/*
 * Shows the special courses as a paged list: `PagedPage` gets its rows through `askPage`, and an
 * event from elsewhere in the app makes it load them again.
 */
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';

import type { SpecialCourseRecord } from './records';
import { SpecialList } from './sections/SpecialList';

const PATH = '/course_pack/v2/specialCourseList?methodGet=get';

/** All special courses; also a top tab of Home. */
export class SpecialCourse extends PagedPage<SpecialCourseRecord> {
  static override navigationOptions = Page.SubNaviHeader('专项课');

  protected override didMount() {
    this.listen('RefreshSpecialCourse', () => this.reloadRows());
  }

  override askPage(page: number, per: number) {
    return this.query<{ list?: SpecialCourseRecord[] }>(PATH, { page, per });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The placeholder needs both no rows and no list in `data`. An empty array in `data.list`
    // counts as a list, so it leads to `SpecialList`.
    const isEmpty = !this.dataList?.length && !this.data?.list;
    return isEmpty ? <Empty desc="敬请期待" /> : <SpecialList parent={this} />;
  }
}
