import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { NaviRefresh } from '@/core/refreshRegistries';

/** A tab of "my questions and answers". The way back from a question reloads the tab that led there. */
export abstract class QaListPage<Row = unknown> extends PagedPage<Row> {
  /** The name under which the tab is reloaded. */
  protected abstract readonly tab: string;
  override per = 15;

  protected override willMount() {
    super.willMount();
    NaviRefresh.enable(this.tab, this);
  }

  protected override willUnmount() {
    super.willUnmount();
    NaviRefresh.disable(this.tab, this);
  }
}
