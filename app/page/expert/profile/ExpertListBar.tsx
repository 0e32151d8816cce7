import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';

/** Over a picture; white with the name of the app once that is scrolled away. */
export class ExpertListBar extends PullTitleBar {
  protected override title() {
    return this.pullTop ? 'Venlora' : '';
  }

  override renderArea() {
    if (this.pullTop) this.statusBarBlackWhite();
    else this.statusBarLight();
    return super.renderArea();
  }
}
