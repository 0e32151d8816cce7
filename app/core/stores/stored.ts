import { ProtectedStorage, Storage } from '@/platform/storage';

import { UniqueCode } from './UniqueCode';

type Options = {
  /** The key ends with the user's hash, taken at each read and write. */
  perUser?: boolean;
  /** Saved as a JSON text instead of the value itself. Both forms are what devices hold. */
  asText?: boolean;
  /** Kept in the phone's protected storage. */
  isSecret?: boolean;
};

/** Stores to be emptied and read again when another user signs in. */
export const perUserStores = new Set<{ reset(): void; init(): Promise<void> }>();

/**
 * A value that outlives the app. It is read once at start; from then on the memory is the truth, and
 * every change is written through without waiting.
 */
export class Stored<T> {
  value: T;

  constructor(
    private readonly key: string,
    private readonly initial: T,
    private readonly options: Options = {},
  ) {
    this.value = initial;
    if (options.perUser) perUserStores.add(this);
  }

  /** Nothing stored, or nothing readable, leaves the value as it is. */
  async init(): Promise<void> {
    try {
      const saved = await this.storage().get(this.storageKey());
      if (saved === null || saved === undefined) return;
      this.value = (this.options.asText ? JSON.parse(String(saved)) : saved) as T;
    } catch {
      // An unreadable value must not keep the app from starting.
    }
  }

  save(value: T): void {
    this.value = value;
    const saved = this.options.asText ? JSON.stringify(value) : value;
    this.storage()
      .saveOrUpdate(this.storageKey(), saved)
      .catch(() => undefined);
  }

  reset(): void {
    this.value = this.initial;
  }

  private storageKey(): string {
    return this.options.perUser ? this.key + UniqueCode.uniqueCode : this.key;
  }

  private storage() {
    return this.options.isSecret ? ProtectedStorage : Storage;
  }
}

/** A stored record that is read and written field by field. */
export class StoredRecord<T extends object> extends Stored<T> {
  override async init(): Promise<void> {
    const before = this.value;
    await super.init();
    // Fields that an older version did not store keep their defaults.
    this.value = { ...before, ...this.value };
  }

  get<Field extends keyof T>(field: Field): T[Field] {
    return this.value[field];
  }

  record<Field extends keyof T>(field: Field, value: T[Field]): void {
    this.save({ ...this.value, [field]: value });
  }
}
