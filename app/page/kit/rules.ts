import type { KitDetail, KitQuestion } from './records';

export const OrderType = { HOT: 1, NEW: 2 } as const;
export type OrderType = (typeof OrderType)[keyof typeof OrderType];

const SEXES: Record<number, string | undefined> = { 1: '男孩', 2: '女孩' };

export const sexText = ({ sex = 0 }: Pick<KitQuestion, 'sex'>) => SEXES[sex] ?? '未知';

/** The children's ages that kits can be looked for by; the last stands for all older ones. */
export const AGES = Array.from({ length: 15 }, (_none, place) => place + 1);
export const ageLabel = (age: number) => (age === AGES.length ? `${age - 1}岁+` : `${age}岁`);

/** In rising order, whatever the order of the taps. */
export const agesText = (ages: Iterable<number>) => [...ages].sort((a, b) => a - b).join(',');

type Access = Pick<KitDetail, 'is_vip' | 'is_authority' | 'surplus_unlock_number'>;

export const canRead = ({ is_vip, is_authority }: Access) => !!is_vip || !!is_authority;

/** What the foot says before the number of chances, and what its button does; members see none. */
export function footOf({ is_vip, is_authority, surplus_unlock_number }: Access) {
  if (is_vip) return undefined;
  const text = is_authority ? '解锁成功，你还剩余' : '你还剩余';
  if (surplus_unlock_number <= 0) return { text, button: '开通会员' } as const;
  return { text, button: is_authority ? undefined : ('免费解锁' as const) };
}
