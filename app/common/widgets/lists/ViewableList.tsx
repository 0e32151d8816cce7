import { List } from './List';

/**
 * A list of rows that play by themselves: `onViewableItemsChanged` tells which are in sight. A reload
 * keeps the row of the same `id` as it is, so a row reads what may change from `props`, not `param`.
 */
export class ViewableList<
  Row extends { id: number | string },
  Props extends object = object,
> extends List<Row, Props> {
  override renderSeparator() {
    return null;
  }

  override selfProps() {
    return { ...super.selfProps(), keyExtractor: ({ id }: Row) => String(id) };
  }
}
