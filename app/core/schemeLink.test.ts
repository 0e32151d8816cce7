/*
 * Checks how links and copied texts become a screen with parameters, and where the web token goes
 * on the way. The token is written into addresses on the service's own host, while a foreign
 * address has to come back unchanged. Results are compared as exact texts, so even a left-over &
 * at the end of an address counts. Token and platform are handed in as arguments.
 */
import { H5_HOST } from './AppConfig';
import {
  convertBrowserLink,
  dropWebToken,
  fillWebToken,
  pageWithWebToken,
  parseSchemeLink,
  schemeOfAppLink,
  schemeOfClipboard,
  withWebToken,
} from './schemeLink';

const own = H5_HOST;
const foreign = 'https://elsewhere.example/page';
const encode = encodeURIComponent;

// A pair without a value or with a second equals sign is dropped: key&a=1=2&b=3 leaves b alone.
// The link's wapus doesn't reach the screen as a parameter; the page's address gets us with the
// current token instead.
test.each([
  [
    'orlesk://LearnDetail?courseID=12&fromPage=' + encode('首页'),
    'LearnDetail',
    { courseID: '12', fromPage: '首页' },
  ],
  ['orlesk://Search', 'Search', {}],
  // What the app alone may say to a screen.
  [
    'orlesk://HomeExpert?id=1&smsCode=1&pwd=1&rePwd=1&phoneNation=1&isClickCare=1&isPay=1&wx_account=1&onPress=1&title=1&text=1&textStyle=1&icon=1',
    'HomeExpert',
    { id: '1' },
  ],
  ['orlesk://InstructorBrowser?title=1', 'InstructorBrowser', { title: '1' }],
  ['orlesk://Search?key&a=1=2&b=3', 'Search', { b: '3' }],
  ['orlesk://Search?a=1?b=2', 'Search', {}],
  [`orlesk://Browser?url=${own}?x=1&wapus=T`, 'Browser', { url: `${own}?x=1&us=new%2F1&` }],
  [
    `orlesk://Browser?url=${encode(`${own}?x=1`)}&wapus=T`,
    'Browser',
    { url: `${own}?x=1&us=new%2F1&` },
  ],
  [
    `orlesk://Browser?url=${encode(own + '?us=old&id=5')}`,
    'Browser',
    { url: `${own}?us=new%2F1&id=5` },
  ],
  [`orlesk://Browser?url=${encode(foreign + '?us=its')}`, 'Browser', { url: `${foreign}?us=its` }],
])('%s opens %s', (link, name, params) => {
  // The slash in the token shows that it is encoded on its way into an address: new/1 becomes
  // new%2F1.
  expect(parseSchemeLink(link, 'new/1')).toEqual({ name, params });
});

// No scheme, two schemes, and an escape cut off in the middle, which can't be decoded.
test.each(['LearnDetail', 'orlesk://a://b', 'orlesk://Search?key=%E0%A4%A'])(
  '%s is malformed',
  (link) => expect(parseSchemeLink(link, '')).toBeNull(),
);

// Only places that the address already has are filled; without us or u nothing is added.
test.each([
  [`${own}?status=1&us=&id=5`, `${own}?status=1&us=T&id=5`],
  [`${own}?us=old&u=old`, `${own}?us=T&u=T&`],
  [`${own}?status=1`, `${own}?status=1`],
  [`${foreign}?us=old`, `${foreign}?us=old`],
])('the web token goes into %s', (address, filled) => {
  expect(fillWebToken(address, 'T')).toBe(filled);
});

// The question mark goes only when no parameter is left, and a place behind the # is cleared too.
test.each([
  [`${own}?us=T&id=5`, `${own}?id=5`],
  [`${own}?id=5&us=T`, `${own}?id=5&`],
  [`${own}?us=T`, own],
  [`${own}?us=T&u=T`, own],
  [`${own}?id=5&wapus=T&u=T`, `${own}?id=5&`],
  // A banner adds the places for the token also to an address that has them.
  [`${own}?u=T&id=5&us=T&u=T&status=1`, `${own}?id=5&status=1`],
  [`${own}?us=T#/course?id=5&u=T`, `${own}#/course?id=5&`],
])('a shared address loses the token: %s', (address, shared) => {
  expect(dropWebToken(address)).toBe(shared);
});

test('banners carry the web token to pages of the service only', () => {
  const link = (address: string) => `orlesk://Browser?url=${encode(address)}`;
  expect(withWebToken(link(own), 'a b')).toBe(`${link(own)}&wapus=a%20b&u=a%20b`);
  expect(withWebToken(link(foreign), 'a b')).toBe(link(foreign));
  expect(pageWithWebToken(`${own}?id=5`, 'a b')).toBe(`${own}?id=5&wapus=a%20b&u=a%20b`);
  // Without a token the empty places are still added.
  expect(pageWithWebToken(own, '')).toBe(`${own}?wapus=&u=`);
  expect(pageWithWebToken(foreign, 'a b')).toBe(foreign);
  expect(convertBrowserLink('orlesk://LearnDetail?courseID=1')).toBe(
    'orlesk://LearnDetail?courseID=1',
  );
});

const inner = 'orlesk://LearnDetail?courseID=5';
// On Android an ios_schema alone leads nowhere. Unencoded scheme text runs on until ios_schema, so
// &from=1 stays part of it.
test.each([
  [`https://a.example/x?android_schema=${encode(inner)}&ios_schema=other`, inner],
  [`https://a.example/x?ios_schema=other&from=1&android_schema=${encode(inner)}`, inner],
  [`https://a.example/x?ios_schema=${encode(inner)}`, null],
  [
    `https://a.example/x?android_schema=${inner}&from=1&ios_schema=orlesk://Search`,
    `${inner}&from=1`,
  ],
  [inner, inner],
  ['https://a.example/x', null],
])('an outside link leads to its scheme text: %s', (link, target) => {
  expect(schemeOfAppLink(link, 'android')).toBe(target);
});

// The text has to begin with the scheme, plain or encoded, and name a known route.
test.each([
  ['orlesk://Search', 'orlesk://Search'],
  [encode(inner), inner],
  ['the word orlesk alone', null],
  ['orlesk://NoSuchScreen', null],
  ['https://a.example/?a=orlesk://Search', null],
  ['orlesk://Search%', null],
])('a clipboard text is acted on only when it names a screen: %s', (text, target) => {
  expect(schemeOfClipboard(text)).toBe(target);
});
