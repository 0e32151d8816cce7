/*
 * Checks that the two status scales stay apart, that poster addresses come out as a list, and that
 * the token is added to the shop's own addresses alone.
 */
import { H5_HOST } from '@/core/AppConfig';

import { goodsPage, postersOf, recordLine, reviewLine, shopPage } from './rules';

// Each row holds a status, this week's text and the record's text. The 9 stands for an unknown
// number: empty in one scale, in review in the other.
test.each([
  [0, '', '已通过'],
  [1, '审核中，预计3个工作日内审核完成', '审核中'],
  [2, '审核通过', '审核中'],
  [3, '审核未通过：看不到时间', '审核中'],
  [-2, '', '未通过'],
  [9, '', '审核中'],
])('status %d means one thing for this week and another in the record', (status, task, record) => {
  expect(reviewLine({ status, notes: '看不到时间' }).text).toBe(task);
  expect(recordLine(status).text).toBe(record);
});

test('one poster comes as an address, several as a list', () => {
  expect(postersOf({ poster_image: 'a.png' })).toEqual(['a.png']);
  expect(postersOf({ poster_image: ['a.png', 'b.png'] })).toEqual(['a.png', 'b.png']);
  expect(postersOf({ poster_image: '' })).toEqual([]);
});

// The plus sign shows that the token is encoded, as a bare one can be read as a space in a query.
test('the shop learns who comes, other sites don’t', () => {
  expect(goodsPage(3, 'a+b')).toBe(`${H5_HOST}/#/sc_detail?id=3&u=a%2Bb&from=weekshare`);
  expect(shopPage(`${H5_HOST}/#/sc`, 'a+b')).toBe(`${H5_HOST}/#/sc?u=a%2Bb`);
  expect(shopPage(`${H5_HOST}/#/sc?from=week`, 'a+b')).toBe(`${H5_HOST}/#/sc?from=week&u=a%2Bb`);
  expect(shopPage('https://shop.example/', 'a+b')).toBe('https://shop.example/');
});
