/*
 * Joins the page's own lecture, as header, with the rows of earlier ones. It keeps no data itself:
 * everything is read from `LiveComment` at each render.
 */
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';

import { LiveItem } from '../LiveItem';
import type { LiveLecture } from '../records';
import type { LiveComment } from './LiveComment';
import { LiveHeader } from './LiveHeader';

/** Earlier lectures below the page's own. One that is tapped takes the place of the page. */
export class LiveList extends PagedList<LiveLecture, { parent: LiveComment }> {
  private get comment() {
    return this.props.parent;
  }

  /**
   * `data` and `dataList` may be missing before the reply; then the level is undefined and the
   * heading for earlier lectures is left out.
   */
  override renderHeader() {
    const { lecture, data, dataList, onPressButton, showModal1 } = this.comment;
    return (
      <LiveHeader
        parent={this}
        lecture={lecture}
        vip={data?.user?.vip}
        hasEarlier={Boolean(dataList?.length)}
        onPressButton={onPressButton}
        onRefused={showModal1}
      />
    );
  }

  /**
   * Rows take the level from the same reply as the header.
   */
  override renderRow({ item }: ListRow<LiveLecture>) {
    return (
      <LiveItem
        parent={this}
        data={item}
        vip={this.comment.data?.user?.vip}
        onShare={this.comment.onShare}
        stopPlay={this.comment.props.parent.stopPlay}
        replaceRouter
      />
    );
  }

  override renderSeparator() {
    return null;
  }
}
