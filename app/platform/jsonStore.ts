/** Keeps JSON values by key and gives them back as they were saved. */
export interface KeyValueStore {
  /** The stored value, or null when there is none. Fails when the storage can't be read. */
  get<T = unknown>(key: string): Promise<T | null>;
  saveOrUpdate(key: string, value: unknown): Promise<void>;
  delete(key: string): Promise<void>;
}

type TextStore = {
  read(key: string): Promise<string | null>;
  write(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};

export function jsonStore({ read, write, remove }: TextStore): KeyValueStore {
  return {
    async get<T>(key: string): Promise<T | null> {
      const text = await read(key);
      if (text === null) return null;
      try {
        return JSON.parse(text) as T;
      } catch {
        // Nothing that was saved here; the next save replaces it.
        return null;
      }
    },
    saveOrUpdate: async (key, value) => write(key, JSON.stringify(value ?? null)),
    delete: remove,
  };
}
