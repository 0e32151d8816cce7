export type WheelColumn = string[];
type ColumnsFor = (chosen: string[]) => WheelColumn[];

/**
 * Brings a choice in line with the columns that it leads to. Where a column no longer has the chosen
 * label, its first one is taken; where the column merely got shorter (a month with fewer days), its
 * last one.
 */
export function settle(columnsFor: ColumnsFor, wanted: string[], shown: WheelColumn[] = []) {
  const chosen = [...wanted];
  let columns = columnsFor(chosen);
  for (let place = 0; place < columns.length; place++) {
    const column = columns[place]!;
    if (column.includes(chosen[place]!)) continue;
    const isShortened = column.every((label, row) => label === shown[place]?.[row]);
    chosen[place] = (isShortened ? column.at(-1) : column[0]) ?? '';
    columns = columnsFor(chosen);
  }
  return { columns, chosen: chosen.slice(0, columns.length) };
}
