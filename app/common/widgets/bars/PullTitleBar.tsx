import type { ReactNode } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { PlainTitleBar, type TitleBarProps } from './PlainTitleBar';

/** Lies over the top of its screen, clear until something is scrolled under it. */
export class PullTitleBar<Props extends object = object> extends Area<Props & { title?: string }> {
  protected pullTop = false;
  /** How far the screen is scrolled before something lies under the bar. */
  protected readonly clearHeight: number = 50;

  /** For the `onScroll` of what scrolls under it. */
  follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    this.pull(nativeEvent.contentOffset.y > this.clearHeight);
  }

  private pull(pullTop: boolean): void {
    if (pullTop === this.pullTop) return;
    this.pullTop = pullTop;
    this._refresh();
  }

  protected title(): ReactNode {
    return this.props.title ?? '';
  }

  /** What subclasses change of the bar besides its title. */
  protected barProps(): Partial<TitleBarProps> {
    return {};
  }

  override renderArea() {
    return (
      <View style={[styles.over, this.pullTop && styles.line]}>
        <PlainTitleBar title={this.title()} isClear={!this.pullTop} {...this.barProps()} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Variable.light_grey },
});
