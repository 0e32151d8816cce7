/*
 * Adapts the pull title bar to a page that begins with a picture. While `pullTop` is falsy the
 * title is empty and the share button white; after that the inherited title appears and the button
 * turns dark.
 */
import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { ShareButton } from '@/common/widgets/bars/ShareButton';
import { Variable } from '@/design/Variable';

/** Names the subject once its picture is scrolled away. */
export class SubjectDetailHeader extends PullTitleBar<{ onShare: () => void }> {
  protected override readonly clearHeight = 24;

  protected override title() {
    return this.pullTop ? super.title() : '';
  }

  protected override barProps() {
    const color = this.pullTop ? Variable.black_two : Variable.white;
    const { onShare } = this.props;
    return { right: <ShareButton parent={this} icon="Share" color={color} onShare={onShare} /> };
  }
}
