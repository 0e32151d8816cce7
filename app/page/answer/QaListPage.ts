import { PagedPage } from '@/common/widgets/PagedPage';
import { Page } from '@/core/Page';
import { NaviRefresh } from '@/core/refreshRegistries';
import type { Params } from '@/core/types';

/** A tab of "my questions and answers". The way back from a question reloads the tab that led there. */
export class QaListPage<Row = unknown, Reply = { list?: Row[] }> extends PagedPage<
  Row,
  Reply,
  Params,
  /** The name under which the tab is reloaded. */
  { name: string }
> {
  static override navigationOptions = Page.NoneNaviHeader();

  override per = 15;

  protected override willMount() {
    super.willMount();
    NaviRefresh.enable(this.props.name, this);
  }

  protected override willUnmount() {
    super.willUnmount();
    NaviRefresh.disable(this.props.name, this);
    this.unlock();
  }
}
