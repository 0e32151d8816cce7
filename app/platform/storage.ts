/** Keeps JSON values by key and gives them back as they were saved. */
export interface KeyValueStore {
  /** The stored value, or null when there is none. Fails when the storage can't be read. */
  get<T = unknown>(key: string): Promise<T | null>;
  saveOrUpdate(key: string, value: unknown): Promise<void>;
  delete(key: string): Promise<void>;
}

declare const notBuilt: KeyValueStore;

/** What may be lost or read without harm: flags, positions, history. */
export const Storage: KeyValueStore = notBuilt;

/** Sign-in secrets: the phone's protected storage. */
export const ProtectedStorage: KeyValueStore = notBuilt;
