/*
 * Wraps a `FlatList` whose data, rows, header and reaction to visibility come from methods that
 * subclasses override. `renderArea` asks `getData` and `renderHeader` at each draw, and rows are
 * drawn through `renderRow`. Changes of visibility arrive at `tellViewable`, which passes them on
 * to `onViewableItemsChanged`.
 */
import { createRef, type ReactElement, type ReactNode } from 'react';
import { FlatList, View } from 'react-native';

import { Area } from '@/core/Area';

import { DrawnRow, viewabilityConfig, type ListRow, type ViewableChanges } from './List';
import { UI } from './UI';

/** A list that tells which of its rows are on screen, for rows that play by themselves. */
export class ViewableList<
  Row extends { id: number | string },
  Props extends object = object,
> extends Area<Props & { data?: readonly Row[] }> {
  protected list = createRef<FlatList<Row>>();

  /**
   * Optional, without a body here: `onPullRefresh` does nothing in a subclass that has no further
   * pages.
   */
  loadNextPage?(done: () => void): void;

  getData(): readonly Row[] | null | undefined {
    return this.param.data;
  }

  renderRow(_row: ListRow<Row>): ReactElement | null {
    return null;
  }

  onViewableItemsChanged(_changes: ViewableChanges): void {}

  renderHeader(): ReactNode {
    return <View />;
  }

  onPullRefresh(): void {
    this.loadNextPage?.(this.onPullRefreshCallback);
  }

  /**
   * Handed to `loadNextPage` as its `done`; empty unless a subclass replaces it.
   */
  onPullRefreshCallback = (): void => {};

  /** The list view wants one and the same function at every draw. */
  private tellViewable = (changes: ViewableChanges) => this.onViewableItemsChanged(changes);

  /**
   * Row keys are the ids as strings, so ids must differ as text too: 1 and `'1'` would clash.
   */
  override renderArea(): ReactNode {
    const draw = (row: ListRow<Row>) => this.renderRow(row);
    return (
      <FlatList<Row>
        ref={this.list}
        data={this.getData()}
        renderItem={(row) => <DrawnRow {...row} draw={draw} />}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        scrollIndicatorInsets={{ right: 1 }}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={this.tellViewable}
        ListHeaderComponent={<>{this.renderHeader()}</>}
        ListFooterComponent={UI.getListEnd()}
      />
    );
  }
}
