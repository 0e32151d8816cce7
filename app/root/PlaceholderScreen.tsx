import { UnderConstruction } from '@/common/widgets/UnderConstruction';
import { Page } from '@/core/Page';

/** Stands in for every screen that is still to be built. */
export class PlaceholderScreen extends Page {
  static override navigationOptions = Page.SubNaviHeader('敬请期待');

  override renderPage() {
    return <UnderConstruction name={this.ownRoute()} />;
  }
}
