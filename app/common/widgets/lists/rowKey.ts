const keys = new WeakMap<object, string>();
let lastKey = 0;

/**
 * The key of a list row: one and the same for a record as long as it is in memory. A reload brings new
 * records and so new rows; rows keep the record they were made with and would go on showing the old one.
 * A row of several records has a key made of theirs.
 */
export function rowKey(item: unknown, index: number): string {
  if (Array.isArray(item)) return item.map(rowKey).join() || String(index);
  if (typeof item !== 'object' || item === null) return `at${index}`;
  const key = keys.get(item) ?? String(++lastKey);
  keys.set(item, key);
  return key;
}
