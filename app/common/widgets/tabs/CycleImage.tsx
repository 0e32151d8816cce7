/*
 * Turns a list of items into pages for a `Pager` and lays dots over them. Subclasses override the
 * items, the drawing of one item or the settings, and `renderArea` asks for all three at each
 * render. The `Pager` keeps the current page and hands its index back to `renderDots`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { Pager } from './Pager';

type CycleSettings = {
  /** The page shown first. */
  index: number;
  loop: boolean;
  autoplay: boolean;
  /** Seconds for which a page stays. */
  autoplayTimeout: number;
  showsPagination: boolean;
  dotStyle: StyleProp<ViewStyle>;
  /**
   * Replaces `dotStyle` on the current dot instead of adding to it, which is why the default
   * repeats the plain dot.
   */
  activeDotStyle: StyleProp<ViewStyle>;
  /** From the dots to the lower edge. */
  paginationBottom: number;
  horizontal: boolean;
  /** The size; without one the pages fill their parent. */
  style?: StyleProp<ViewStyle>;
};

/** Pages that turn by themselves, such as banners and one-line news. */
export class CycleImage<Item = unknown, Props extends object = object> extends Area<
  Props & { data?: Item[] }
> {
  getData(): Item[] {
    return this.props.data ?? [];
  }

  renderOne(_item: Item, _index: number): ReactNode {
    return null;
  }

  /**
   * An override replaces the whole object, so it has to spread `super.selfProps()` to keep the
   * defaults.
   */
  selfProps(): CycleSettings {
    return {
      index: 0,
      loop: true,
      autoplay: true,
      autoplayTimeout: 3,
      showsPagination: true,
      dotStyle: styles.dot,
      activeDotStyle: [styles.dot, styles.activeDot],
      paginationBottom: 7,
      horizontal: true,
    };
  }

  override renderArea(): ReactNode {
    const { autoplay, autoplayTimeout, horizontal, style, ...settings } = this.selfProps();
    // Keys are positions: if the items are replaced by equally many, the pager stays on the page
    // it has reached.
    const pages = this.getData().map((item, index) => (
      <View key={index} style={styles.page}>
        {this.renderOne(item, index)}
      </View>
    ));
    return (
      <Pager
        // Other pages start from the first one again.
        key={pages.length}
        pages={pages}
        index={settings.index}
        loop={settings.loop && pages.length > 1}
        turnsAfter={autoplay ? autoplayTimeout : undefined}
        isVertical={!horizontal}
        style={style ?? styles.page}
        renderDots={(current) => this.renderDots(pages.length, current, settings)}
      />
    );
  }

  /**
   * `current` stays below `count` even in a loop: with 3 pages, place 4 marks dot 1.
   */
  private renderDots(
    count: number,
    current: number,
    { showsPagination, paginationBottom, dotStyle, activeDotStyle }: Partial<CycleSettings>,
  ) {
    // The pager expects an element, hence an empty fragment and not null.
    if (!showsPagination || count < 2) return <></>;
    return (
      <View style={[styles.dots, { bottom: paginationBottom }]}>
        {Array.from({ length: count }, (_none, index) => (
          <View key={index} style={index === current ? activeDotStyle : dotStyle} />
        ))}
      </View>
    );
  }
}

/**
 * `dots` spans the full width, so it lets touches through to the page below.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 4, margin: 3, backgroundColor: 'rgba(0,0,0,0.2)' },
  activeDot: { backgroundColor: Variable.white },
});
