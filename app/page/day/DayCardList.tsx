import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';
import type { DayCard } from '@/page/home/records';

import { DaySignList } from './sections/DaySignList';

/** A thought on bringing up children for every day: each can be taken by sharing it. */
export class DayCardList extends PagedPage<DayCard> {
  static override navigationOptions = PagedPage.SubNaviHeader('育儿日签');

  override askPage(page: number, per: number) {
    return this.query<{ list?: DayCard[] }>('/column/v1/daySign_list', { page, per });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    if (this.dataList?.length) return <DaySignList parent={this} />;
    return <Empty desc="暂无日签" backgroundColor={Variable.background_new} />;
  }
}
