import { StyleSheet, View } from 'react-native';

import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';

import { SpecialTabs, type SpecialTabsProps } from './SpecialTabs';

/** The names of the tabs once more, as long as those in the page are scrolled away. */
export class SpecialFloatHeader extends Area<SpecialTabsProps> {
  private isShown = false;

  show(isShown: boolean): void {
    if (isShown === this.isShown) return;
    this.isShown = isShown;
    this._refresh();
  }

  override renderArea() {
    if (!this.isShown) return null;
    const { checked, hasTrial, onPress } = this.props;
    return (
      <View style={styles.over}>
        <SpecialTabs checked={checked} hasTrial={hasTrial} onPress={onPress} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: TAB_HEADER_HEIGHT, left: 0, right: 0 },
});
