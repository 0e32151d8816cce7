/*
 * Pins down the age texts and, for each mix of membership, unlocking and chances, the access and
 * the foot.
 */
import { ageLabel, agesText, canRead, footOf } from './rules';

// Sorted as text, these ages would come out as 1,15,3.
test('ages go to the service in rising order', () => {
  expect(agesText(new Set([15, 3, 1]))).toBe('1,3,15');
  expect([1, 14, 15].map(ageLabel)).toEqual(['1岁', '14岁', '14岁+']);
});

// toEqual ignores undefined properties, so a foot without a button matches the second row.
test.each([
  [{ is_vip: 1, surplus_unlock_number: 0 }, true, undefined],
  [{ is_authority: 1, surplus_unlock_number: 2 }, true, { text: '解锁成功，你还剩余' }],
  [
    { is_authority: 1, surplus_unlock_number: 0 },
    true,
    { text: '解锁成功，你还剩余', button: '开通会员' },
  ],
  [{ surplus_unlock_number: 2 }, false, { text: '你还剩余', button: '免费解锁' }],
  [{ surplus_unlock_number: 0 }, false, { text: '你还剩余', button: '开通会员' }],
])('%j', (access, isOpen, foot) => {
  expect(canRead(access)).toBe(isOpen);
  expect(footOf(access)).toEqual(foot);
});
