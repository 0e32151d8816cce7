/*
 * Checks that the phone's storage returns, deletes, moves and forgets values, with both storage
 * packages replaced by maps in memory. The maps outlive a module reset, so calling `start` again
 * acts as a relaunch over the same stored data.
 */
import type * as PhoneStorage from './storage';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockOrdinary = new Map<string, string>();
const mockKeychain = new Map<string, string>();

const mockTextStore = (map: Map<string, string>) => ({
  get: async (key: string) => map.get(key) ?? null,
  set: async (key: string, text: string) => void map.set(key, text),
  remove: async (key: string) => void map.delete(key),
});

jest.mock('@react-native-async-storage/async-storage', () => {
  const { get, set, remove } = mockTextStore(mockOrdinary);
  return { __esModule: true, default: { getItem: get, setItem: set, removeItem: remove } };
});
jest.mock('expo-secure-store', () => {
  const { get, set, remove } = mockTextStore(mockKeychain);
  return { getItemAsync: get, setItemAsync: set, deleteItemAsync: remove };
});

/** The app as it starts on a phone. */
const start = () => {
  // Drops the installation id that the module remembers, so the next start must read it from the
  // map again.
  jest.resetModules();
  return jest.requireActual<typeof PhoneStorage>('./storage.ts');
};

beforeEach(() => [mockOrdinary, mockKeychain].forEach((map) => map.clear()));

it.each(['Storage', 'ProtectedStorage'] as const)('%s gives back what was saved', async (store) => {
  const value = { list: [1, '中文', null], empty: '' };
  await start()[store].saveOrUpdate('MSG/0', value);
  const { [store]: later } = start();
  expect(await later.get('MSG/0')).toEqual(value);
  // The protected store writes "/" as ".2f.", which keeps this key apart from "MSG/0".
  expect(await later.get('MSG_0')).toBeNull();
  await later.delete('MSG/0');
  expect(await later.get('MSG/0')).toBeNull();
});

it('takes a text that it did not write for nothing stored', async () => {
  mockOrdinary.set('HOME', '{"half":');
  expect(await start().Storage.get('HOME')).toBeNull();
});

it('takes the sign-in over from where earlier versions kept it, once', async () => {
  // The inner quotes are needed: the text moves over unparsed and is read as JSON afterwards.
  mockOrdinary.set('LOGIN_TOKEN', '"secret"');
  const { ProtectedStorage } = start();
  expect(await ProtectedStorage.get('LOGIN_TOKEN')).toBe('secret');
  expect(mockOrdinary.has('LOGIN_TOKEN')).toBe(false);
  await ProtectedStorage.saveOrUpdate('LOGIN_TOKEN', '');
  expect(await start().ProtectedStorage.get('LOGIN_TOKEN')).toBe('');
});

it('forgets the sign-in when the app was mockOrdinary, though the keychain keeps it', async () => {
  await start().ProtectedStorage.saveOrUpdate('LOGIN_TOKEN', 'secret');
  mockOrdinary.clear();
  // The id is the time in milliseconds, so two quick starts could get the same one. A second later
  // the id differs, and the kept value lies under a key nobody asks for.
  jest.useFakeTimers({ now: Date.now() + 1000 });
  expect(await start().ProtectedStorage.get('LOGIN_TOKEN')).toBeNull();
  jest.useRealTimers();
});
