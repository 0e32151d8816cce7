/*
 * Checks how a text splits around its marked phrase, also with missing or repeated marks, and how
 * values are read from an address.
 */
import { getKeyValue, markedParts } from './weeklyRules';

test.each([
  ['本周由<mark>六位专家</mark>回答', ['本周由', '六位专家', '回答']],
  ['没有重点', ['没有重点', '', '']],
  ['截止<mark>周四', ['截止', '周四', '']],
  ['一<mark>二</mark>三</mark>四<mark>五', ['一', '二', '三']],
])('%s is shown in its parts', (text, parts) => {
  expect(markedParts(text)).toEqual(parts);
});

// Of two equal keys the later wins, even with an empty value.
test.each([
  ['https://h5/#/week?id=0&a=1', '0'],
  ['https://h5/#/week|id=7&a=1', '7'],
  ['https://h5/#/week?id=0&id=', ''],
  ['https://h5/#/week', undefined],
])('%s names the question %s', (address, id) => {
  expect(getKeyValue(address).id).toBe(id);
});
