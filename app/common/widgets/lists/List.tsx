import {
  FlashList,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list';
import { createRef, type ReactElement, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
  type ViewToken,
} from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { hasNativeAnimation } from '@/platform/system';

import { Hr } from '../forms/Hr';
import { Fence } from '../parts/Fence';
import type { Done } from './PagedPage';
import { rowKey } from './rowKey';
import { UI } from './UI';

type ListSettings<Row> = Partial<FlashListProps<Row>>;
export type ListRow<Row> = ListRenderItemInfo<Row>;
export type ViewableChanges = { viewableItems: ViewToken[]; changed: ViewToken[] };

/** A row counts as seen when a fifth of it has been on screen for a while, once the user scrolls. */
const viewabilityConfig = {
  minimumViewTime: 400,
  itemVisiblePercentThreshold: 20,
  waitForInteraction: true,
};

/** Whether two lists, or two rows of several records, are made of the same records. */
const isSame = (a: unknown, b: unknown): boolean =>
  a === b ||
  (Array.isArray(a) &&
    Array.isArray(b) &&
    a.length === b.length &&
    a.every((part, place) => isSame(part, b[place])));

/** The list view leaves a row out whose key it has met before, as when two pages overlap. */
function uniqueKeys<Row>(rows: readonly Row[], keyOf: (row: Row, place: number) => string) {
  const known = new Set<string>();
  return rows.map((row, place) => {
    const key = keyOf(row, place);
    const unique = known.has(key) ? `${key} again at ${place}` : key;
    known.add(unique);
    return unique;
  });
}

/**
 * The base of long lists. It draws only the rows around the visible part; what a subclass defines of
 * the optional hooks below switches a feature on. For the rows of a `PagedPage` take `PagedList`.
 * A short list inside a scroll view gets `scrollEnabled: false` in `selfProps`.
 */
export class List<Row = unknown, Props extends object = object, PageData = unknown> extends Area<
  Props & { data?: readonly Row[] | null; isHideToast?: boolean },
  PageData
> {
  protected list = createRef<FlashListRef<Row>>();
  /** Those drawn last. The list view takes another array for news, and would ask for more at its end. */
  private rows: readonly Row[] = [];
  private keys: string[] = [];
  private watched = this.rows;
  private inSight: ViewToken[] = [];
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
    return this.props.data;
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

  /** The built-in foot: more is coming, or this is the end. */
  protected renderEnd(): ReactElement {
    return this.isLastPage?.() === false ? UI.getFlatListPullView() : UI.getListEnd();
  }

  /** Other rows in the same places are news. */
  override componentDidUpdate() {
    if (this.rows !== this.watched) this.list.current?.recomputeViewableItems();
    this.watched = this.rows;
  }

  /** The list view tells which places are in sight; what has come and gone there is found out here. */
  private tellViewable = ({ viewableItems }: ViewableChanges) => {
    const isIn = (rows: ViewToken[], { key }: ViewToken) => rows.some((row) => row.key === key);
    const come = viewableItems.filter((row) => !isIn(this.inSight, row));
    const gone = this.inSight.filter((row) => !isIn(viewableItems, row));
    this.inSight = viewableItems;
    if (!come.length && !gone.length) return;
    const changed = [...come, ...gone.map((row) => ({ ...row, isViewable: false }))];
    this.onViewableItemsChanged?.({ viewableItems, changed });
  };

  /** The list view wants one and the same at every draw. */
  private Separator = () => this._renderSeparator();

  /** The list view fails when a row tells its size after the list has become shorter. */
  private Cell = ({ onLayout, ...cell }: ViewProps & { index: number }) => (
    <View {...cell} onLayout={(event) => cell.index < this.rows.length && onLayout?.(event)} />
  );

  override renderArea(): ReactNode {
    const {
      onScroll,
      keyExtractor = rowKey,
      stickyHeaderIndices,
      style,
      ...settings
    } = this.selfProps();
    const rows = this.getData() ?? [];
    if (!isSame(rows, this.rows)) {
      this.rows = [...rows];
      this.keys = uniqueKeys(rows, keyExtractor);
    }
    const { keys } = this;
    // Subclasses count as scroll views do, where the header is the first.
    const above = settings.ListHeaderComponent ? 1 : 0;
    return (
      <FlashList<Row>
        ref={this.list}
        data={this.rows}
        // The list view uses its rows again for others; many of ours keep what they were made with.
        renderItem={(row) => (
          <Fence key={keys[row.index]} record={row.item}>
            {() => this.renderRow(row)}
          </Fence>
        )}
        keyExtractor={(_row, place) => keys[place]!}
        showsVerticalScrollIndicator={false}
        scrollIndicatorInsets={{ right: 1 }}
        ItemSeparatorComponent={this.Separator}
        CellRendererComponent={this.Cell}
        maintainVisibleContentPosition={{ disabled: true }}
        stickyHeaderConfig={{ useNativeDriver: hasNativeAnimation, hideRelatedCell: true }}
        ListFooterComponent={this.renderEnd()}
        {...settings}
        stickyHeaderIndices={stickyHeaderIndices?.map((place) => place - above)}
        style={[styles.list, style]}
        onScroll={(event) => {
          this.hasScrolled = true;
          onScroll?.(event);
        }}
      />
    );
  }
}

const styles = StyleSheet.create({
  /** As high as its rows where nothing gives it a height, as in a pop-up. */
  list: { flex: 0, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  separator: { backgroundColor: Variable.white },
  hairline: { backgroundColor: Variable.light_grey },
});
