import { createRef, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Carousel,
  type CarouselPanGesture,
  type CarouselRef,
} from 'react-native-reanimated-carousel';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

export type CarouselSettings = {
  sliderWidth: number;
  /** The way from one card to the next. */
  width: number;
  height: number;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  onSnapToItem?: (index: number) => void;
};

/** Cards in a row, the current one in the middle; for posters among others. */
export class CarouselView<Item = unknown, Props extends object = object> extends Area<
  Props & { data?: Item[] }
> {
  private carousel = createRef<CarouselRef>();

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
    return this.carousel.current?.getCurrentIndex() ?? 0;
  }

  override renderArea() {
    const { sliderWidth, width, height, style, ...settings } = this.selfProps();
    const margin = (sliderWidth - width) / 2;
    return (
      <Carousel
        ref={this.carousel}
        loop={false}
        data={this.getData()}
        renderItem={({ item, index }) => (
          <View style={styles.card}>{this.renderOne({ item, index })}</View>
        )}
        style={[styles.fill, { width: sliderWidth, height }, style]}
        itemSize={width}
        itemAnimation={(place) => {
          'worklet';
          return { transform: [{ translateX: margin + place * width }] };
        }}
        onConfigurePanGesture={leaveScrolling}
        {...settings}
      />
    );
  }
}

/** Lets a drag up or down scroll the page around a horizontal pager. */
export function leaveScrolling(gesture: CarouselPanGesture): void {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]).config.touchAction = 'pan-y';
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 }, card: { flex: 1 } });
