/*
 * A title bar whose name stays empty until pullTop is set, and then shows the shortened course
 * title. The share button is there in both states and hands its tap to the caller.
 */
import { shortTitle } from '@/common/util/lessonPlan';
import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { ShareButton } from '@/common/widgets/bars/ShareButton';
import { Variable } from '@/design/Variable';

/** Names the course once its picture is scrolled away. */
export class SpecialStickyBar extends PullTitleBar<{ onShare: () => void }> {
  protected override title() {
    return this.pullTop ? shortTitle(this.props.title) : '';
  }

  protected override barProps() {
    const { onShare } = this.props;
    return { color: Variable.black_two, right: <ShareButton parent={this} onShare={onShare} /> };
  }
}
