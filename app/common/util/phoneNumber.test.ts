/*
 * Checks the dialling codes of countries and the masking of phone numbers.
 */
import { COUNTRIES, diallingCodeOf, maskPhone } from './phoneNumber';

test.each([
  ['中国大陆 +86', '86'],
  ['美国  +1', '1'],
  ['加拿大  +1', '1'],
  ['澳大利亚 +0061', '0061'],
])('%s is dialled as %s', (country, code) => {
  expect(COUNTRIES).toContain(country);
  expect(diallingCodeOf(country)).toBe(code);
});

test('what is no country counts as the mainland', () => {
  expect(diallingCodeOf('火星')).toBe('86');
});

// The fourth to seventh digits are hidden whatever the length, so eight digits leave just one
// after the stars.
test.each([
  ['13812345678', '138****5678'],
  ['61234567', '612****7'],
])('of the number %s only %s is shown', (phone, shown) => {
  expect(maskPhone(phone)).toBe(shown);
});
