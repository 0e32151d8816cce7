/*
 * Keeps a paged screen entered in `VipNaviRefresh` under its route name from mounting to
 * unmounting; loading and paging are left to the base class.
 */
import { Page } from '@/core/Page';
import { VipNaviRefresh } from '@/core/refreshRegistries';
import type { Params } from '@/core/types';

import { PagedPage } from './PagedPage';

/** A list screen of the member tab. */
export class BasePage<
  Row = unknown,
  Reply = { list?: Row[] },
  Param extends object = Params,
  Props extends object = object,
> extends PagedPage<Row, Reply, Param, Props> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  override componentDidMount(): void {
    super.componentDidMount();
    VipNaviRefresh.enable(this.props.route?.name, this);
  }

  override componentWillUnmount(): void {
    super.componentWillUnmount();
    // Passes the same name and instance as on mounting, so that the two calls match.
    VipNaviRefresh.disable(this.props.route?.name, this);
  }
}
