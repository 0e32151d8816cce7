import { Browser } from '@/common/web/Browser';
import { H5_HOST } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { LoginToken } from '@/core/stores/LoginToken';

/** The orders of the web shop, on its own page. */
export class MallOrder extends Page {
  override renderPage() {
    const url = `${H5_HOST}/#/sc_order?u=${encodeURIComponent(LoginToken.getWebUS())}`;
    return <Browser parent={this} hideBar {...{ url }} />;
  }
}
