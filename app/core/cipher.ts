import { cbc } from '@noble/ciphers/aes.js';
import { md5 as md5Of } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import { ACCOUNT_CIPHER_KEY } from './AppConfig';

/** 32 lower-case hexadecimal digits. */
export const md5 = (text: string): string => bytesToHex(md5Of(utf8ToBytes(text)));

/** A phone number or password as the server wants it: AES-128-CBC, in hexadecimal. */
export function encryptField(text: string): string {
  const key = utf8ToBytes(ACCOUNT_CIPHER_KEY);
  // The server knows no other initialisation vector than the key itself.
  return bytesToHex(cbc(key, key).encrypt(utf8ToBytes(text)));
}
