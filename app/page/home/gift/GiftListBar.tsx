import { StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

type Props = {
  /** Of the ground behind the title, from 0 to 0.95. */
  opacityNum?: number;
  /** There is no picture under it. */
  isPlain?: boolean;
  onShowRules?: () => void;
};

/** Some of what is scrolled under the bar shines through. */
export const MOST = 0.95;

/** Lies over the list and fills with colour as it scrolls. */
export class GiftListBar extends Area<Props> {
  override renderArea() {
    const opacity = this.props.isPlain ? MOST : Math.max(0, this.param.opacityNum ?? 0);
    return (
      <View style={styles.bar}>
        <View style={[styles.ground, { opacity }]} />
        <PlainTitleBar title="赠1得1" isClear right={this.renderRules()} />
      </View>
    );
  }

  private renderRules() {
    return (
      <Text
        style={styles.rules}
        accessibilityRole="button"
        onPress={() => this.props.onShowRules?.()}
      >
        规则说明
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: Variable.clear_blue_two },
  rules: { padding: 13, fontSize: Variable.font14, color: Variable.white },
});
