/*
 * Checks how request parameters become texts, in which order they are sent and how they are
 * signed. toSent() converts, signatureOf() hashes, and addPhoneInfo() and addPhone() build on
 * both. The clock and the token are fixed before each test, while visitor state and consent are
 * shared and must be put back.
 */
import { addPhone, addPhoneInfo, signatureOf, toSent } from './RequestParams';
import { LoginState } from './stores/LoginState';
import { LoginToken } from './stores/LoginToken';
import { Privacy } from './stores/Privacy';
import { UploadFile } from './UploadFile';

const picture = new UploadFile('blob:1', '1.jpg');
const NOW = 1709546400000;

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  LoginToken.updateToken('token');
});
// The last test switches to visitor state, which would otherwise empty the token for whatever runs
// after it.
afterEach(() => LoginState.updateVisitorState(false));

// Names sort by character code, so capitals come first, then the underscore, then small letters.
// Files and lists of files drop out: the fourth row signs just "abc", and the last has nothing
// left to sign.
test.each([
  // MD5 of "abc", of "C3a1b2" and of "A1_2a3".
  [{ a: 'bc' }, '17f72'],
  [{ b: '2', a: '1', C: '3' }, 'e48a3'],
  [{ a: '3', _: '2', A: '1' }, 'e29ac'],
  [{ pics: [picture], a: 'bc', pic: picture }, '17f72'],
  [{ pic: picture }, ''],
])('signs %j with "%s"', (params, signature) => expect(signatureOf(params)).toBe(signature));

it('sends everything but texts and files as JSON, and nothing for what is missing', () => {
  const sent = toSent({
    text: '12',
    number: 12,
    yes: true,
    list: [1, 'a'],
    record: { a: [] },
    none: [],
    zero: 0,
    no: false,
    empty: '',
    null: null,
    undefined,
    picture,
    pictures: [picture],
  });
  expect(sent).toEqual({
    text: '12',
    number: '12',
    yes: 'true',
    list: '[1,"a"]',
    record: '{"a":[]}',
    none: '[]',
    zero: '0',
    no: 'false',
    empty: '',
    picture,
    pictures: [picture],
  });
  expect(sent.pictures).toEqual([picture]);
});

it('adds the common parameters after the own ones, then the signature, then mmid', () => {
  const own = { z: 1, ts: 'mine', s: 'mine', mmid: 'mine', a: null };
  const sent = addPhoneInfo(own);
  // An own ts keeps its early place, though its value is overwritten. Own s and mmid are removed
  // before signing and added anew at the end, and a is null, so it is left out.
  expect(Object.keys(sent).join()).toBe('z,ts,lon,lat,pt,us,m,brand,mn,os,osv,cuid,sr,av,s,mmid');
  // Before consent nothing tells of the phone.
  expect(sent).toMatchObject({ brand: '', mn: '', osv: '', cuid: '', av: '2.0.2.187', os: '2' });
  expect(sent).toMatchObject({ z: '1', ts: String(NOW), us: 'token', m: '1', mmid: '0' });
  // mmid joins after the signing, so it has to be taken out before the signature is computed
  // again.
  const { s, mmid: _, ...signed } = sent;
  expect(s).toBe(signatureOf(signed));
  expect(own).toEqual({ z: 1, ts: 'mine', s: 'mine', mmid: 'mine', a: null });
});

it('tells of the phone after consent', () => {
  Privacy.update('loginChecked', true);
  expect(addPhoneInfo({})).toMatchObject({ brand: 'Venlora', mn: 'Browser', osv: '14' });
  Privacy.update('loginChecked', false);
});

it('signs the address of a recording with the token alone', () => {
  // MD5 of "id7ustoken" and of "id7us".
  expect(Object.entries(addPhone({ id: 7 })).join(';')).toBe('id,7;us,token;s,97eec');
  LoginState.updateVisitorState(true);
  expect(addPhone({ id: 7 })).toEqual({ id: '7', us: '', s: 'ab3cc' });
});
