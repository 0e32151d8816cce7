/*
 * Checks the rules of the pack's page as plain functions, with no rendering or network. The cases
 * start from one shared pack and the `detail` builder, whose fields they override, and most run as
 * tables whose leading columns fill in the test's name.
 */
import type { CoursePackLesson, CoursePackPart } from '@/common/util/lessonPlan';
import { MembershipLevel, type CouponRecord } from '@/core/types';

import type { CoursePackDetail, CoursePackRecord } from './records';
import {
  coinsTaken,
  couponFor,
  keepFolds,
  lessonState,
  packDue,
  packOffer,
  progressOf,
  tabAfterLoad,
  tierPrice,
} from './rules';

const { none, camp, course } = MembershipLevel;
const pack = { price: 199_000, vip_price: 99_000, course_vip_price: 129_000 } as CoursePackRecord;
/**
 * `is_vip` follows from the level, so flag and tier agree unless `more`, spread last, overrides
 * them.
 */
const detail = (vip: MembershipLevel = none, more: Partial<CoursePackDetail> = {}) =>
  ({
    course_pack: pack,
    is_vip: vip !== none,
    user_info: { vip },
    ...more,
  }) satisfies CoursePackDetail;
const coupon = (id: number, deduction_price: number, deduction_condition = 0) =>
  ({ id, deduction_price, deduction_condition }) as CouponRecord;

// The shown tab is 1 in each row. The number 0 opens the introduction for a non-learner, while the
// text '0' fails the strict comparison and gives the catalogue.
test.each([
  ['a visitor of the pack', detail(), 0, 0],
  ['a member', detail(camp), 0, 1],
  ['who follows a link', detail(), '0', 1],
  ['who comes without a wish', detail(), undefined, 1],
])('%s sees the right tab', (_who, data, asked, tab) =>
  expect(tabAfterLoad(asked, 1, data)).toBe(tab),
);

test('folded parts stay folded in a new load, new parts are open', () => {
  const parts = (...ids: number[]) => ids.map((part_id) => ({ part_id }) as CoursePackPart);
  // Part 2 stands first here but second in the new load, so the test passes only if folds are
  // matched by `part_id`, not by place.
  const before = [{ ...parts(2)[0]!, hide: true }, ...parts(1)];
  const after = keepFolds(parts(1, 2, 3), { is_part: 1 } as CoursePackRecord, before);
  expect(after).toMatchObject([{ hide: false }, { hide: true }, { hide: false }]);
});

// The ratio is rounded to tenths before the words are chosen: 1/25 is 0.04 and becomes 0, 24/25 is
// 0.96 and becomes 1. With 0 lessons the division is skipped.
test.each([
  [1, 25, '未学习', 0],
  [10, 25, '学习中', 0.4],
  [24, 25, '已学完', 1],
  [0, 0, '未学习', 0],
])('%i of %i lessons are told as %s', (learned_num, chapter_num, state, ratio) =>
  expect(progressOf({ ...pack, learned_num, chapter_num })).toMatchObject({ state, ratio }),
);

const free = { ...pack, vip_price: 0 };
test.each([
  [
    'a member’s, when members learn free',
    { done: true },
    { is_vip: 1, course_pack: free },
    'learned',
  ],
  ['a member’s, when members pay', { done: true }, { is_vip: 1 }, undefined],
  ['a buyer’s', { done: true }, { is_buy: 1 }, 'learned'],
  ['a buyer’s, in a pack without such marks', { done: true }, { is_buy: 1, type: 3 }, undefined],
  ['begun', { start_learn: 1 }, {}, 'begun'],
  ['begun homework', { start_learn: 1, type: 3 }, {}, undefined],
  ['new homework', { type: 3 }, {}, 'new'],
])('the mark of a lesson that is %s', (_case, lesson, data, state) =>
  expect(
    lessonState({ type: 1, ...lesson } as CoursePackLesson, { course_pack: pack, ...data }),
  ).toBe(state),
);

// The price is 199000 in each row, so a condition of 199000 still fits, while 200000 or 300000
// doesn't.
test.each([
  ['the best that the price allows', [coupon(1, 5, 199_000), coupon(2, 9, 200_000)], undefined, 1],
  ['the first of equal ones', [coupon(1, 5), coupon(2, 5)], undefined, 1],
  ['the chosen one', [coupon(1, 9)], coupon(3, 5), 3],
  ['not a choice that the price no longer allows', [coupon(1, 9)], coupon(3, 50, 300_000), 1],
  ['none, when none fits', [coupon(1, 9, 300_000)], undefined, undefined],
])('a purchase uses %s', (_case, offered, chosen, id) =>
  expect(couponFor(detail(none, { coupon: offered }), chosen)?.id).toBe(id),
);

test.each([
  ['costs nothing', detail(camp, { course_pack: free })],
  ['comes with the membership', detail(none, { course_pack: { ...pack, is_vip_free: 1 } })],
])('a pack that %s uses no coupon', (_which, data) =>
  expect(couponFor(data, coupon(3, 5))).toBeUndefined(),
);

test.each([
  [none, 199_000, { due: 194_000 }],
  [camp, 99_000, { full: 199_000, label: '陪跑营专享', due: 94_000 }],
  [course, 129_000, { full: 199_000, label: '课程会员专享', due: 124_000 }],
] as const)('what level %i pays', (vip, price, offer) => {
  // With 20000 coins and a coupon of 5000, 25000 comes off. A coupon of the whole price leaves 0,
  // and one that leaves 8000 takes just 8000 of the coins.
  const data = detail(vip, { balance: 20_000 });
  expect(tierPrice(data)).toBe(price);
  expect(packOffer(data, 5_000)).toEqual(offer);
  expect(packDue(data, 5_000)).toBe(price - 25_000);
  expect(packDue(data, price)).toBe(0);
  expect(coinsTaken(data, price - 8_000)).toBe(8_000);
});
