/*
 * Pins down which membership is sold and the exact address of the web page that sells it.
 */
import type { MembershipGoods } from '../records';
import type { NewVipInfo } from './records';
import { goodsOnSale, webPayAddress } from './rules';

/**
 * Each id is the position in the list, so for the types 1, 3, 3 the expected 2 proves that the
 * last year card wins.
 */
const goods = (...types: (number | string)[]) =>
  types.map((type, id) => ({ id, type }) as MembershipGoods);

test.each([
  [[1, 3, 3], 2],
  [[1, '3', 2], 1],
  [[2, 1], 0],
  [[], undefined],
])('of memberships of the types %j number %s is sold', (types, id) => {
  expect(goodsOnSale(goods(...types))?.id).toBe(id);
});

test('the web page learns who buys', () => {
  const info = {
    wap_pay: { show: true, pay_url: 'https://wap.example/vip?us=T' },
    user_info: { name: '林 & 安', avatar: 'https://a.example/1.png', loc: '北京' },
    vip: { is_vip: 1, expire_at: 1800000000 },
  } as NewVipInfo;
  // The base address has a query already, hence the `&` before `loc`.
  expect(webPayAddress(info, 0)).toBe(
    'https://wap.example/vip?us=T&loc=北京&user_name=%E6%9E%97%20%26%20%E5%AE%89&avatar=https%3A%2F%2Fa.example%2F1.png&is_vip=1&expire_at=1800000000&blue=0&is_renew=',
  );
});
