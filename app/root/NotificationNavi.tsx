import { View } from 'react-native';

import { Page } from '@/core/Page';
import { getInitialLink } from '@/platform/appLife';

/** A trampoline: a link to this route carries another one in `navi`, which opens in its place. */
export class NotificationNavi extends Page<{ navi: string }> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override didMount() {
    const open = () => this.openTarget();
    getInitialLink().then(open, open);
    this.naviBack();
  }

  private openTarget() {
    try {
      this.naviByScheme(decodeURIComponent(this.param.navi));
    } catch {
      this.showMsg('Scheme格式错误');
    }
  }

  override renderPage() {
    return <View />;
  }
}
