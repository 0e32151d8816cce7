/*
 * Shows items as the pages of a carousel that turns by itself, with dots laid over its lower edge.
 * A subclass gives the items in `getData`, draws each in `renderOne` and sets the behaviour in
 * `selfProps`. `renderArea` builds the elements of all pages up front and hands them with the
 * settings to `Pager`, where carousel and dots share one progress value.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel, Pagination, type PaginationDotStyle } from 'react-native-reanimated-carousel';

import { Area } from '@/core/Area';

import { leaveScrolling } from './CarouselView';

export type CycleSettings = {
  /** The page shown first. */
  index: number;
  loop: boolean;
  autoplay: boolean;
  /** Seconds for which a page stays. */
  autoplayTimeout: number;
  showsPagination: boolean;
  dotStyle: PaginationDotStyle;
  activeDotStyle: PaginationDotStyle;
  /** From the dots to the lower edge. */
  paginationBottom: number;
  /**
   * When false the pages turn vertically, and `leaveScrolling` is left off: it gives up a drag
   * after 10 points up or down, which is the very movement that turns such pages.
   */
  horizontal: boolean;
  /** The size; without one the pager fills its parent. */
  style?: StyleProp<ViewStyle>;
  onIndexChanged?: (index: number) => void;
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
   * An override replaces the whole object, so spread `super.selfProps()` into it to keep the other
   * defaults.
   */
  selfProps(): CycleSettings {
    return {
      index: 0,
      loop: true,
      autoplay: true,
      autoplayTimeout: 3,
      showsPagination: true,
      dotStyle: { width: 6, height: 6, borderRadius: 4, backgroundColor: 'rgba(0,0,0,0.2)' },
      activeDotStyle: { width: 6, height: 6, borderRadius: 4, backgroundColor: '#fff' },
      paginationBottom: 7,
      horizontal: true,
    };
  }

  override renderArea(): ReactNode {
    // The fallback covers an override of `getData` that yields null at run time: it gives no pages
    // instead of an error.
    const pages = (this.getData() ?? []).map((item, index) => (
      <View key={index} style={styles.page}>
        {this.renderOne(item, index)}
      </View>
    ));
    // The pager keeps its place for a given number of pages only.
    return <Pager key={pages.length} pages={pages} {...this.selfProps()} />;
  }
}

/**
 * The first page is held within the range: index 5 with three pages opens page 2, and without
 * pages it is 0.
 */
function Pager({ pages, ...settings }: CycleSettings & { pages: ReactElement[] }) {
  const progress = useSharedValue(settings.index);
  // A single page has nowhere to turn to, so looping, autoplay, dragging and dots all need at
  // least two, whatever the settings say.
  const isPager = pages.length > 1;
  return (
    <View style={settings.style ?? styles.fill}>
      <Carousel
        style={styles.carousel}
        data={pages}
        renderItem={({ item }) => item}
        defaultIndex={Math.min(settings.index, Math.max(0, pages.length - 1))}
        loop={isPager && settings.loop}
        autoplay={isPager && settings.autoplay}
        autoplayInterval={settings.autoplayTimeout * 1000}
        scrollEnabled={isPager}
        orientation={settings.horizontal ? 'horizontal' : 'vertical'}
        onConfigurePanGesture={settings.horizontal ? leaveScrolling : undefined}
        progress={progress}
        onSnapToItem={settings.onIndexChanged}
      />
      {isPager && settings.showsPagination && (
        <View pointerEvents="none" style={[styles.dots, { bottom: settings.paginationBottom }]}>
          <Pagination
            count={pages.length}
            progress={progress}
            dotStyle={settings.dotStyle}
            activeDotStyle={settings.activeDotStyle}
            containerStyle={styles.dotRow}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  carousel: { width: '100%', height: '100%' },
  page: { flex: 1 },
  dots: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  dotRow: { gap: 6 },
});
