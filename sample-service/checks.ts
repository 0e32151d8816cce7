import { createHash } from 'node:crypto';

import { Code, Fault } from './frame';

/** The parameters that every request carries, and their form. */
const common: Record<string, RegExp> = {
  lon: /^(-?\d+(\.\d+)?)?$/,
  lat: /^(-?\d+(\.\d+)?)?$/,
  pt: /^\S*$/,
  us: /^\S*$/,
  m: /^1$/,
  brand: /^/,
  mn: /^/,
  os: /^[012]$/,
  osv: /^/,
  cuid: /^([0-9a-f]{32})?$/,
  sr: /^\d+\*\d+$/,
  ts: /^\d{13}$/,
  av: /^\d+(\.\d+)+$/,
  s: /^[0-9a-f]{5}$/,
  mmid: /^\d+$/,
};

const unsigned = new Set(['s', 'mmid']);

/** The last 5 digits of the MD5 over all names and values, in the order of their names. */
export function signatureOf(fields: ReadonlyMap<string, string>): string {
  const text = [...fields.keys()]
    .filter((name) => !unsigned.has(name))
    .sort()
    .map((name) => name + fields.get(name))
    .join('');
  return createHash('md5').update(text).digest('hex').slice(-5);
}

/** Fails when a common parameter or the signature is not what the service expects. */
export function checkCommon(fields: ReadonlyMap<string, string>) {
  for (const [name, form] of Object.entries(common)) {
    const value = fields.get(name);
    if (value === undefined) throw new Fault(`the common parameter ${name} is missing`);
    if (!form.test(value)) throw new Fault(`the common parameter ${name} is "${value}"`);
  }
  const expected = signatureOf(fields);
  if (fields.get('s') !== expected)
    throw new Fault(
      `signed ${fields.get('s')}, expected ${expected}`,
      Code.badSignature,
      '签名错误',
    );
}

/** The caller's own parameters: what is left without the common ones. */
export const ownFields = (fields: ReadonlyMap<string, string>) =>
  new Map([...fields].filter(([name]) => !(name in common)));

/** The lists and records that are read field by field, as `thumb[0]`; all others come as JSON texts. */
const nested: Record<string, string | undefined> = {
  '/course_pack/v2/specialCourseNoteCommit': 'thumb',
  '/course_pack/v2/specialOrderPostSub': 'form_json',
};

/** Values that show a programming slip on the way to the form. */
export function checkOwn(path: string, fields: ReadonlyMap<string, string>) {
  for (const [name, value] of fields) {
    if (/^(undefined|null|NaN|\[object Object\])$/.test(value))
      throw new Fault(`${name} was sent as the text "${value}"`);
    if (name === nested[path]) throw new Fault(`${name} must be sent with nestedFields`);
    if (name.includes('[') && !nested[path]) throw new Fault(`${name} must be part of a JSON text`);
  }
}
