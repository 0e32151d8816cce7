/*
 * Pins down the order rules: how an amount is written, which screen a purchase leads to, and what
 * a sign-up form still lacks or finally sends.
 */
import type { PurchasedOrder } from './records';
import { filledForm, goodsScreen, missingEntry, paidAmount } from './rules';

/**
 * The cast lets a case give just the fields its rule reads; the payment is online unless the case
 * says otherwise.
 */
const order = (facts: Partial<PurchasedOrder>) => ({ pay_type: 1, ...facts }) as PurchasedOrder;

// Amounts are in thousandths of a yuan, so 1500 is 1.50. Nothing paid, or another way of payment,
// gives dashes.
test.each([
  [1, 12_000, '12'],
  [1, 1500, '1.50'],
  [1, 100, '0.10'],
  [1, 0, '--'],
  [3, 12_000, '--'],
])('an order settled by way %i for %i shows %s', (pay_type, pay_price, shown) => {
  expect(paidAmount(order({ pay_type, pay_price }))).toBe(shown);
});

test.each([
  [{ goods_type: 1, goods_id: 1000 }, ['VipHome', { showCourseVip1: true, newTitle: true }]],
  [{ goods_type: 1, goods_id: 1001 }, ['VipHome', { showCourseVip: true, newTitle: true }]],
  [{ goods_type: 6, goods_id: 8 }, ['CourseBagDetail', { courseBagId: 8 }]],
  [
    { goods_type: -99, goods_id: 31, goods_type_r: 5 },
    ['SpecialDetail', { id: 5, class_id: 31, fromPage: '订单列表页' }],
  ],
  [{ goods_type: 2, goods_id: 8 }, undefined],
])('%j leads to its goods', (facts, screen) => {
  expect(goodsScreen(order(facts), '订单列表页')).toEqual(screen);
});

test('a sign-up form names what is missing, and takes the region from the wheel', () => {
  const entry = (key: string, name: string, value = '') => ({ key, name, value });
  // The region already has an old value, yet with -1 the form still asks for one, and the chosen
  // region replaces the old text. The empty code is never asked for.
  const region = [entry('receiver_location', '地区', '旧'), entry('receiver_loc_code', '编码')];
  const formOf = (name: string) => ({
    list: [entry('name', '姓名', name), ...region],
    add_note: '',
    up_note: '',
  });
  expect(missingEntry(formOf(''), -1)).toBe('请填写姓名');
  expect(missingEntry(formOf('林'), -1)).toBe('请选择地区');
  expect(missingEntry(formOf('林'), '甲-乙-丙')).toBeUndefined();
  const sent = filledForm(formOf('林'), '甲-乙-丙', '110108').list.map(({ value }) => value);
  expect(sent).toEqual(['林', '甲-乙-丙', '110108']);
});
