/*
 * Checks the rules for filter choices: the leading entry for everything, the name and id of the
 * first order, and the categories in a link's text.
 */
import { categoriesFor, ordersOf, withAll } from './listRules';

const all = { id: 0, name: '全部' };
const sleep = { id: 3, name: '睡眠' };

test('"全部" leads the choices, and only once', () => {
  expect(withAll([sleep])).toEqual([all, sleep]);
  expect(withAll(withAll([sleep]))).toEqual([all, sleep]);
  expect(withAll(undefined)).toEqual([all]);
});

test('the first order is the general one, whatever the service calls it', () => {
  const sort = [
    { id: 0, name: '默认' },
    { id: 2, name: '最新' },
  ];
  expect(ordersOf(sort)).toEqual([{ id: 0, name: '综合排序' }, sort[1]]);
  expect(ordersOf(sort, 999)[0]!.id).toBe(999);
});

// Each row holds a name, an age code, the text and the result. An id "3" must come out as the
// number 3; null, a bare string and a nameless entry drop out.
test.each([
  ['those of the age', 2, '{"0-6":[],"6+":[{"id":"3","name":"睡眠"}]}', [all, sleep]],
  ['none for the age', 1, '{"6+":[{"id":3,"name":"睡眠"}]}', [all]],
  ['no list', 1, undefined, [all]],
  ['a cut text', 1, '{"0-6":[{"id"', [all]],
  ['something else', 1, '{"0-6":[null,"睡眠",{"id":3}]}', [all]],
] as const)('categories of a link: %s', (_, age, list, expected) => {
  expect(categoriesFor(age, list)).toEqual(expected);
});
