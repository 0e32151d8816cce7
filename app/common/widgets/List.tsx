import { createRef, memo, type ReactElement, type ReactNode } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type FlatListProps,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewToken,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { Hr } from './Hr';
import type { Done } from './PagedPage';
import { rowKey } from './rowKey';
import { UI } from './UI';

export type ListSettings<Row> = Partial<FlatListProps<Row>>;
export type ListRow<Row> = ListRenderItemInfo<Row>;
export type ViewableChanges = { viewableItems: ViewToken[]; changed: ViewToken[] };

/** A row counts as seen when a fifth of it has been on screen for a while, once the user scrolls. */
const viewabilityConfig = {
  minimumViewTime: 400,
  itemVisiblePercentThreshold: 20,
  waitForInteraction: true,
};

type DrawnRowProps = ListRow<unknown> & { draw: (row: ListRow<never>) => ReactElement | null };

/** Draws a row again when the list is drawn again, not whenever the list view takes in more rows. */
const DrawnRow = memo(({ draw, ...row }: DrawnRowProps) => draw(row as ListRow<never>));

/** Rows that stay drawn around the visible part, in heights of the list. */
const DRAWN_HEIGHTS = 7;

/**
 * The base of long lists. It draws only the rows around the visible part; what a subclass defines of
 * the optional hooks below switches a feature on. For the rows of a `PagedPage` take `PagedList`.
 * A short list inside a scroll view gets `scrollEnabled: false` in `selfProps`.
 */
export class List<Row = unknown, Props extends object = object, PageData = unknown> extends Area<
  Props & { data?: readonly Row[]; isHideToast?: boolean },
  PageData
> {
  protected list = createRef<FlatList<Row>>();
  private hasScrolled = false;

  /** In place of the hairline between rows. */
  renderSeparator?(): ReactNode;
  renderHeader?(): ReactNode;
  /** In place of the built-in foot. */
  renderFooter?(): ReactNode;
  onScroll?(event: NativeSyntheticEvent<NativeScrollEvent>): void;
  /** Reloads from the first page after a pull-down. */
  onDropRefresh?(done: Done): void;
  /** Asks for the next page; `isLastPage` tells whether there is one. Both switch paging on. */
  loadNextPage?(done?: Done): void;
  isLastPage?(): boolean;
  /** Hears which rows come into sight and which leave it, once the user has scrolled. */
  onViewableItemsChanged?(changes: ViewableChanges): void;
  /** A value whose change redraws the rows. */
  extraData?(): unknown;

  getData(): readonly Row[] | null | undefined {
    return this.param.data;
  }

  renderRow(_row: ListRow<Row>): ReactElement | null {
    return null;
  }

  _renderSeparator(): ReactNode {
    if (this.renderSeparator) return this.renderSeparator();
    return (
      <View style={styles.separator}>
        <Hr marginLeft={15} lineStyle={styles.hairline} />
      </View>
    );
  }

  /** The settings of the list view; subclasses add theirs. */
  selfProps(): ListSettings<Row> {
    const settings: ListSettings<Row> = {};
    if (this.renderHeader) settings.ListHeaderComponent = <>{this.renderHeader()}</>;
    if (this.renderFooter) settings.ListFooterComponent = <>{this.renderFooter()}</>;
    if (this.onScroll) settings.onScroll = (event) => this.onScroll?.(event);
    if (this.onDropRefresh) {
      // The indicator closes at once; the rows follow when the reply is there.
      const reload = () => this.onDropRefresh?.(true);
      settings.refreshControl = UI.refreshControlNoRefresh(reload, this);
    }
    if (this.loadNextPage && this.isLastPage) {
      settings.onEndReachedThreshold = 0.01;
      settings.onEndReached = this.onPullRefresh;
    }
    if (this.onViewableItemsChanged) {
      settings.viewabilityConfig = viewabilityConfig;
      settings.onViewableItemsChanged = this.tellViewable;
    }
    if (this.extraData) settings.extraData = this.extraData();
    return settings;
  }

  onPullRefresh = (): void => {
    const isLast = this.isLastPage?.();
    // A short list ends on screen as soon as it is drawn: nobody has asked for more yet.
    if (isLast && !this.hasScrolled) return;
    this.loadNextPage?.();
    if (isLast && !this.param.isHideToast) this.showMsg('没有更多数据了');
  };

  scrollToTop(): void {
    this.list.current?.scrollToOffset({ offset: 0 });
  }

  private noteScroll = () => {
    // In the browser the list view doesn't notice by itself that the user scrolls.
    if (!this.hasScrolled) this.list.current?.recordInteraction();
    this.hasScrolled = true;
  };

  /** The list view wants one and the same function at every draw. */
  private tellViewable = (changes: ViewableChanges) => this.onViewableItemsChanged?.(changes);

  /** The built-in foot: more is coming, or this is the end. */
  protected renderEnd(): ReactElement {
    return this.isLastPage?.() === false ? UI.getFlatListPullView() : UI.getListEnd();
  }

  override renderArea(): ReactNode {
    const { onScroll, ...settings } = this.selfProps();
    const draw = (row: ListRow<Row>) => this.renderRow(row);
    return (
      <FlatList<Row>
        ref={this.list}
        data={this.getData()}
        renderItem={(row) => <DrawnRow {...row} draw={draw} />}
        keyExtractor={rowKey}
        showsVerticalScrollIndicator={false}
        scrollIndicatorInsets={{ right: 1 }}
        ItemSeparatorComponent={<>{this._renderSeparator()}</>}
        windowSize={DRAWN_HEIGHTS}
        ListFooterComponent={this.renderEnd()}
        {...settings}
        onScroll={(event) => {
          this.noteScroll();
          onScroll?.(event);
        }}
      />
    );
  }
}

const styles = StyleSheet.create({
  separator: { backgroundColor: Variable.white },
  hairline: { backgroundColor: Variable.light_grey },
});
