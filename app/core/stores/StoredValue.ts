import { Storage, type KeyValueStore } from '@/platform/storage';

export type StoredOptions = {
  storage?: KeyValueStore;
  /** The value is stored as a JSON text of its own. Phones hold both forms: a key keeps its own. */
  asText?: boolean;
  /** Whether a stored value makes sense; by default when it is of the same type as the initial one. */
  accepts?: (stored: unknown) => boolean;
  /** What a stored record of an earlier version means by a field that it lacks, unless its initial value. */
  lacking?: object;
};

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * One value that outlives the app's process: what every store is made of. Memory holds the truth; it
 * changes at once and is then written through. What can't be read leaves the value as it was.
 */
export class StoredValue<T> {
  value: T;
  private changes = 0;

  constructor(
    private readonly key: string | (() => string),
    private readonly initial: T,
    private readonly options: StoredOptions = {},
  ) {
    this.value = initial;
  }

  readonly load = async (): Promise<void> => {
    const { changes } = this;
    const stored = await this.read().catch(() => null);
    // A change that was made meanwhile is newer than what was read.
    if (stored === null || changes !== this.changes || !this.accepts(stored)) return;
    // Records of earlier versions may lack fields.
    const { lacking } = this.options;
    this.value = isRecord(stored)
      ? { ...this.initial, ...lacking, ...(stored as T) }
      : (stored as T);
  };

  readonly set = (value: T): void => {
    this.changes++;
    this.value = value;
    const stored = this.options.asText ? JSON.stringify(value) : value;
    this.storage.saveOrUpdate(this.storageKey(), stored).catch(() => undefined);
  };

  /** Forgets the value in memory; what is stored stays. */
  reset(): void {
    this.changes++;
    this.value = this.initial;
  }

  /** One field of a record. */
  readonly get = <Name extends keyof T>(name: Name): T[Name] => this.value[name];
  readonly record = <Name extends keyof T>(name: Name, value: T[Name]): void =>
    this.set({ ...this.value, [name]: value });

  private get storage(): KeyValueStore {
    return this.options.storage ?? Storage;
  }

  private storageKey(): string {
    return typeof this.key === 'string' ? this.key : this.key();
  }

  private async read(): Promise<unknown> {
    const stored = await this.storage.get(this.storageKey());
    return this.options.asText && stored !== null ? JSON.parse(String(stored)) : stored;
  }

  private accepts(stored: unknown): boolean {
    if (this.options.accepts) return this.options.accepts(stored);
    return typeof stored === typeof this.initial && isRecord(stored) === isRecord(this.initial);
  }
}
