import { StyleSheet, TouchableOpacity } from 'react-native';

import { PullTitleBar } from '@/common/widgets/PullTitleBar';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** Names the subject once its picture is scrolled away. */
export class SubjectDetailHeader extends PullTitleBar<{ onShare: () => void }> {
  protected override title() {
    return this.pullTop ? super.title() : '';
  }

  protected override barProps() {
    return { right: this.renderShare() };
  }

  private renderShare() {
    return (
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={this.props.onShare}
      >
        <IconFont
          name="Share"
          size={20}
          color={this.pullTop ? Variable.black_two : Variable.white}
        />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  share: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center' },
});
