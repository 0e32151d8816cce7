import { createRef, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { Pager, type PagerHandle } from './Pager';

type CarouselSettings = {
  sliderWidth: number;
  /** The way from one card to the next. */
  width: number;
  height: number;
  /** The card shown first. */
  index?: number;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  onSnapToItem?: (index: number) => void;
};

/** Cards in a row, the current one in the middle; for posters among others. */
export class CarouselView<Item = unknown, Props extends object = object> extends Area<
  Props & { data?: Item[] }
> {
  private pager = createRef<PagerHandle>();

  getData(): Item[] {
    return this.props.data ?? [];
  }

  renderOne(_card: { item: Item; index: number }): ReactElement | null {
    return null;
  }

  selfProps(): CarouselSettings {
    return {
      sliderWidth: Variable.wWdith,
      width: this.wp(61) + 2 * this.wp(2.5),
      height: (0.64 * Variable.wWdith * 168) / 96,
    };
  }

  /** A share of the window's width, in whole points. */
  wp(percent: number): number {
    return Math.round((percent * Variable.wWdith) / 100);
  }

  getCurrentIndex(): number {
    return this.pager.current?.getCurrentIndex() ?? 0;
  }

  override renderArea() {
    const { sliderWidth, width, height, style, ...settings } = this.selfProps();
    return (
      <Pager
        ref={this.pager}
        pages={this.getData().map((item, index) => (
          <View key={index} style={styles.card}>
            {this.renderOne({ item, index })}
          </View>
        ))}
        pageWidth={width}
        style={[{ width: sliderWidth, height }, style]}
        {...settings}
      />
    );
  }
}

const styles = StyleSheet.create({ card: { flex: 1 } });
