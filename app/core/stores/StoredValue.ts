import { Storage, type KeyValueStore } from '@/platform/storage';

export type StoredOptions = {
  storage?: KeyValueStore;
  /** The value is saved as a JSON text that the storage then keeps like any text. */
  asText?: boolean;
  /** Whether a stored value makes sense; by default when it is of the same type as the initial one. */
  accepts?: (stored: unknown) => boolean;
};

const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * One value that outlives the app's process. Memory holds the truth: it changes at once and is then
 * written through. What can't be read or makes no sense leaves the value as it was.
 */
export class StoredValue<T> {
  value: T;
  private writes = 0;

  constructor(
    readonly key: string | (() => string),
    private readonly initial: T,
    private readonly options: StoredOptions = {},
  ) {
    this.value = initial;
  }

  async load(): Promise<void> {
    const { writes } = this;
    const stored = await this.read().catch(() => null);
    // A change that was made meanwhile is newer than what was read.
    if (stored === null || writes !== this.writes || !this.accepts(stored)) return;
    // Earlier versions may have stored records with fewer fields.
    this.value = isRecord(stored) ? { ...this.initial, ...(stored as T) } : (stored as T);
  }

  set(value: T): void {
    this.writes++;
    this.value = value;
    const stored = this.options.asText ? JSON.stringify(value) : value;
    this.storage.saveOrUpdate(this.fullKey(), stored).catch(() => undefined);
  }

  /** Changes some fields of a record. */
  patch(fields: Partial<T>): void {
    this.set({ ...this.value, ...fields });
  }

  /** Forgets the value in memory; what is stored stays. */
  reset(): void {
    this.writes++;
    this.value = this.initial;
  }

  private get storage(): KeyValueStore {
    return this.options.storage ?? Storage;
  }

  private fullKey(): string {
    return typeof this.key === 'string' ? this.key : this.key();
  }

  private async read(): Promise<unknown> {
    const stored = await this.storage.get(this.fullKey());
    return this.options.asText && stored !== null ? JSON.parse(String(stored)) : stored;
  }

  private accepts(stored: unknown): boolean {
    const { accepts } = this.options;
    if (accepts) return accepts(stored);
    return typeof stored === typeof this.initial && isRecord(stored) === isRecord(this.initial);
  }
}
