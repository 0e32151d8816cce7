import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { ShareButton } from '@/common/widgets/bars/ShareButton';
import { Variable } from '@/design/Variable';

type Props = {
  title: string;
  /** There is no campaign: no picture under the bar, and nothing to share. */
  isPlain?: boolean;
  onShare: () => void;
};

/** Names the screen once its picture is scrolled away. */
export class CampaignBar extends PullTitleBar<Props> {
  private get isWhite() {
    return this.pullTop || this.props.isPlain;
  }

  protected override title() {
    return this.isWhite ? this.props.title : '';
  }

  protected override barProps() {
    const color = this.isWhite ? Variable.black_two : Variable.white;
    const right = !this.props.isPlain && (
      <ShareButton parent={this} color={color} onShare={this.props.onShare} />
    );
    return { isClear: !this.isWhite, right };
  }
}
