import { StyleSheet, TouchableOpacity } from 'react-native';

import { shortTitle } from '@/common/util/lessonPlan';
import { PullTitleBar } from '@/common/widgets/PullTitleBar';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** Names the course once its picture is scrolled away. */
export class SpecialStickyBar extends PullTitleBar<{ onShare: () => void }> {
  protected override title() {
    return this.pullTop ? shortTitle(this.props.title) : '';
  }

  protected override barProps() {
    return { color: Variable.black_two, right: this.renderShare() };
  }

  private renderShare() {
    return (
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={this.props.onShare}
      >
        <IconFont name="ShareNew" size={Variable.font24} color={Variable.black_two} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  share: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center' },
});
