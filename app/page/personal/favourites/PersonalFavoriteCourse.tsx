/*
 * Loads the user's favourites page by page and shows them in a list, or a notice while there are
 * none. The page supplies the request, and the list lays out the rows.
 */
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';

import { FavoriteCourseRow } from './FavoriteCourseRow';
import type { FavoriteRecord } from './records';

type Reply = { list?: FavoriteRecord[] };

/** The favourite courses and episodes, the latest first. */
export class PersonalFavoriteCourse extends PagedPage<FavoriteRecord> {
  override askPage(page: number, per: number) {
    return this.query<Reply>('/collect/list', { page, per });
  }

  override renderPage() {
    // Covers both a list that isn't there yet and one that is empty.
    if (!this.dataList?.length) return <Empty desc="您还未收藏任何课程" topNum={42} />;
    return <FavoriteCourseList parent={this} />;
  }
}

class FavoriteCourseList extends PagedList<FavoriteRecord> {
  override selfProps() {
    return { ...super.selfProps(), contentContainerStyle: { paddingTop: 5 } };
  }

  /**
   * The rows bring their own vertical padding of 10, so 20 lies between the contents of two
   * neighbours.
   */
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<FavoriteRecord>) {
    return <FavoriteCourseRow parent={this} data={item} />;
  }
}
