/*
 * Wraps a `PlainTitleBar` in an absolutely placed view and switches it between clear and white
 * with a bottom line. The switch is `pullTop`, which the surrounding screen sets through `pull`.
 */
import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { PlainTitleBar } from './PlainTitleBar';

/** Lies over the top of its screen, clear until something is scrolled under it. */
export class PullTitleBar extends Area<{ title?: string }> {
  protected pullTop = false;

  /**
   * Can be called at every scroll event, since only a change of the value leads to a redraw.
   */
  pull(pullTop: boolean): void {
    if (pullTop === this.pullTop) return;
    this.pullTop = pullTop;
    this._refresh();
  }

  protected title(): string {
    return this.props.title ?? '';
  }

  override renderArea() {
    return (
      <View style={[styles.over, this.pullTop && styles.line]}>
        <PlainTitleBar title={this.title()} isClear={!this.pullTop} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Variable.light_grey },
});
