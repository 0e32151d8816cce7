import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';

type Props = {
  /** Of the title bar, where that lies over the page. */
  top?: number;
  renderTabs: () => ReactNode;
};

/** The names of a page's tabs once more, as long as those in the page are scrolled away. */
export class FloatingTabs extends Area<Props> {
  private isShown = false;

  show(isShown: boolean): void {
    if (isShown === this.isShown) return;
    this.isShown = isShown;
    this._refresh();
  }

  override renderArea() {
    const { top = 0, renderTabs } = this.props;
    return this.isShown && <View style={[styles.over, { top }]}>{renderTabs()}</View>;
  }
}

const styles = StyleSheet.create({ over: { position: 'absolute', left: 0, right: 0 } });
