import { jsonStore } from './jsonStore';

export type { KeyValueStore } from './jsonStore';

export const Storage = jsonStore({
  read: async (key) => localStorage.getItem(key),
  write: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
});

/** A browser has no safer place of its own for what a page must read again. */
export const ProtectedStorage = Storage;
