import { StoredValue, type StoredOptions } from './StoredValue';
import { UniqueCode } from './UniqueCode';

/** The values of all per-user stores, by the beginnings of their keys. */
export const userValues = new Map<string, Pick<StoredValue<unknown>, 'reset' | 'load'>>();

/** A stored value that belongs to the signed-in user. */
export function userValue<T>(prefix: string, initial: T, options?: StoredOptions): StoredValue<T> {
  const value = new StoredValue(() => prefix + UniqueCode.uniqueCode, initial, options);
  userValues.set(prefix, value);
  return value;
}
