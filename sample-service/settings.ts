import { createCipheriv, createDecipheriv } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

// The client is built with the same files, so both sides agree on the keys. The first one counts.
for (const name of ['.env.local', '.env']) {
  const file = join(__dirname, '..', name);
  if (!existsSync(file)) continue;
  for (const [setting, value] of Object.entries(parseEnv(readFileSync(file, 'utf8'))))
    process.env[setting] ??= value;
}

/** Every phone number gets this code by "SMS". */
export const SMS_CODE = '2468';

/** Every account has this password until its user sets another one. */
export const PASSWORD = 'abc123';

/** 16 characters: both the key and the first block of the account fields' cipher. */
const accountKey = () => Buffer.from(process.env.EXPO_PUBLIC_ACCOUNT_KEY ?? '');

/** The text of an enciphered account field, or undefined when it was not made with our key. */
export function decipher(hex: string): string | undefined {
  if (!/^([0-9a-f]{32})+$/.test(hex)) return undefined;
  try {
    const cipher = createDecipheriv('aes-128-cbc', accountKey(), accountKey());
    return cipher.update(hex, 'hex', 'utf8') + cipher.final('utf8');
  } catch {
    return undefined;
  }
}

export function encipher(text: string): string {
  const cipher = createCipheriv('aes-128-cbc', accountKey(), accountKey());
  return cipher.update(text, 'utf8', 'hex') + cipher.final('hex');
}
