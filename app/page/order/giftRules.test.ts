/*
 * Checks which message the gift address rules give for a complete address with a few fields
 * changed.
 */
import type { GiftAddress } from './records';
import { missingInAddress } from './giftRules';

const complete: GiftAddress = {
  name: '林晓雯',
  phone: '13800001234',
  location: '北京市-北京市-海淀区',
  code: '110108',
  address: '中关村南大街5号',
};

// Name and phone missing together ask for the name, which pins the order. A single space counts as
// filled in.
test.each<[Partial<GiftAddress>, string | undefined]>([
  [{}, undefined],
  [{ name: ' ', address: ' ' }, undefined],
  [{ name: '', phone: '' }, '请填写收货人姓名'],
  [{ phone: '1380000123' }, '请填写收货人手机号'],
  [{ phone: '138000012345' }, '请填写收货人手机号'],
  [{ location: -1, address: '' }, '请选择所在地区'],
  [{ address: '' }, '请填写详细地址'],
])('%j asks for %s', (change, asked) => {
  expect(missingInAddress({ ...complete, ...change })).toBe(asked);
});
