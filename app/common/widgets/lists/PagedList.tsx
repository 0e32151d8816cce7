import { List } from './List';
import type { Done, PagedPage } from './PagedPage';
import { UI } from './UI';

/** Draws the rows of its parent, a `PagedPage`, and asks it for more. Subclasses draw `renderRow`. */
export class PagedList<Row = unknown, Props extends object = object> extends List<
  Row,
  Props & { parent: PagedPage<Row, unknown, object> }
> {
  protected get owner() {
    return this.props.parent;
  }

  override getData() {
    return this.owner.dataList;
  }

  override loadNextPage(done?: Done) {
    this.owner.loadNextPage(done);
  }

  override isLastPage() {
    return this.owner.isLastPage();
  }

  override onDropRefresh(done: Done) {
    this.owner.reloadRows(done);
  }

  protected override renderEnd() {
    if (!this.owner.hasMissedPage) return super.renderEnd();
    return UI.getListRetry(() => this.loadNextPage());
  }
}
