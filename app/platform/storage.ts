import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { jsonStore } from './jsonStore';

export type { KeyValueStore } from './jsonStore';

/** What may be lost or read without harm: flags, positions, history. */
export const Storage = jsonStore({
  read: (key) => AsyncStorage.getItem(key),
  write: (key, text) => AsyncStorage.setItem(key, text),
  remove: (key) => AsyncStorage.removeItem(key),
});

let installation: Promise<string> | undefined;

/**
 * iOS keeps protected values when the app is deleted. Their keys carry the installation's own id, so
 * that a new installation doesn't find somebody signed in who never agreed to anything.
 */
async function protectedKey(key: string): Promise<string> {
  installation ??= installationId();
  installation.catch(() => (installation = undefined));
  // The protected storage takes letters, digits and ".-_" only.
  const plain = key.replace(/[^\w-]/g, (letter) => `.${letter.charCodeAt(0).toString(16)}.`);
  return `${await installation}.${plain}`;
}

async function installationId(): Promise<string> {
  const known = await Storage.get<string>('INSTALLATION');
  if (known) return known;
  const id = Date.now().toString(36);
  await Storage.saveOrUpdate('INSTALLATION', id);
  return id;
}

/** Push messages wake the app behind a locked screen, when it must still know who is signed in. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** Earlier versions kept the sign-in in the ordinary storage: it moves at its first reading. */
async function moveFromOrdinary(key: string): Promise<void> {
  const text = await AsyncStorage.getItem(key);
  if (text === null) return;
  await SecureStore.setItemAsync(await protectedKey(key), text, options);
  await AsyncStorage.removeItem(key);
}

/** Sign-in secrets: the phone's protected storage. */
export const ProtectedStorage = jsonStore({
  read: async (key) => {
    await moveFromOrdinary(key);
    return SecureStore.getItemAsync(await protectedKey(key), options);
  },
  write: async (key, text) => SecureStore.setItemAsync(await protectedKey(key), text, options),
  remove: async (key) => SecureStore.deleteItemAsync(await protectedKey(key), options),
});
