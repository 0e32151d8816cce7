/*
 * Deciphers the output of encryptField() with Node's own AES and compares md5() with known
 * digests.
 */
import { createDecipheriv } from 'node:crypto';

import { ACCOUNT_CIPHER_KEY } from './AppConfig';
import { encryptField, md5 } from './cipher';

// Padding adds 1 to 16 bytes, so 16 letters need a second block, hence 64 digits; the two Chinese
// characters take 6 bytes.
test.each([
  ['', 32],
  ['13800138000', 32],
  ['fifteen letters', 32],
  ['sixteen letters!', 64],
  ['密码', 32],
])('enciphers "%s" as the server reads it', (text, digits) => {
  const hex = encryptField(text);
  expect(hex).toMatch(new RegExp(`^[0-9a-f]{${digits}}$`));
  const decipher = createDecipheriv('aes-128-cbc', ACCOUNT_CIPHER_KEY, ACCOUNT_CIPHER_KEY);
  expect(decipher.update(hex, 'hex', 'utf8') + decipher.final('utf8')).toBe(text);
});

it('hashes the UTF-8 bytes', () => {
  expect(md5('abc')).toBe('900150983cd24fb0d6963f7d28e17f72');
  expect(md5('中文')).toBe('a7bac2239fcdcb3a067903d8077c4a07');
});
