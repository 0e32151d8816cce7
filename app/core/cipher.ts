import { cbc } from '@noble/ciphers/aes.js';
import { md5 as md5Of } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import { ACCOUNT_CIPHER_KEY } from './AppConfig';

/** 32 lower-case hexadecimal digits. */
export const md5 = (text: string): string => bytesToHex(md5Of(utf8ToBytes(text)));

/** A phone number, which may come as a number, or a password as the server wants it: AES-128-CBC, in hexadecimal. */
export function encryptField(text: string | number): string {
  const key = utf8ToBytes(ACCOUNT_CIPHER_KEY);
  // The server knows no other initialisation vector than the key itself.
  return bytesToHex(cbc(key, key).encrypt(utf8ToBytes(String(text))));
}

const OPENSSL_MARK = utf8ToBytes('Salted__');

/** AES-256-CBC under a pass phrase, as OpenSSL writes it: salted, so that no two results are alike, and in Base64. */
export function encryptWithPhrase(text: string, phrase: string): string {
  const salt = Uint8Array.from({ length: 8 }, () => Math.floor(Math.random() * 256));
  const seed = concatBytes(utf8ToBytes(phrase), salt);
  const first = md5Of(seed);
  const second = md5Of(concatBytes(first, seed));
  const vector = md5Of(concatBytes(second, seed));
  const cipher = cbc(concatBytes(first, second), vector).encrypt(utf8ToBytes(text));
  return btoa(String.fromCharCode(...OPENSSL_MARK, ...salt, ...cipher));
}
