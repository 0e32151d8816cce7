import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';

/** Names the app once the college's own name is scrolled under it. */
export class CollegeDetailBar extends PullTitleBar {
  protected override title() {
    return this.pullTop ? 'Venlora' : '';
  }
}
