import type { CoursePackLesson, CoursePackPart } from '@/common/util/lessonPlan';
import { amountDue } from '@/common/util/Money';
import type { LessonState } from '@/common/widgets/lists/LessonRow';
import { MembershipLevel, type CouponRecord } from '@/core/types';

import type { CatalogueEntry, CoursePackDetail, CoursePackRecord } from './records';

/** 0 what the pack is about, 1 its lessons. */
export type PackTab = 0 | 1;

/** Whoever may have begun to learn: a member or a buyer. */
export const isLearner = ({ is_vip, is_buy }: CoursePackDetail) => Boolean(is_vip || is_buy);

/** The tab after a load. A link brings its "0" as a text, which is the catalogue like all others. */
export function tabAfterLoad(asked: unknown, shown: PackTab, data: CoursePackDetail): PackTab {
  if (asked === undefined || (asked === 0 && isLearner(data))) return shown;
  return asked === 0 ? 0 : 1;
}

/** The lessons of a new load, with the parts folded as the user left them. */
export function keepFolds(
  courses: CatalogueEntry[],
  { is_part }: CoursePackRecord,
  before: CatalogueEntry[] = [],
): CatalogueEntry[] {
  if (!is_part) return courses;
  const parts = before as CoursePackPart[];
  return (courses as CoursePackPart[]).map((part) => ({
    ...part,
    hide: parts.find(({ part_id }) => part_id === part.part_id)?.hide ?? false,
  }));
}

/** The ages of a pack as the reports name them. */
export const reportedAge = ({ age_group }: CoursePackRecord) =>
  ({ '1': '0-6', '2': '6+' })[String(age_group)] ?? '0-6/6+';

/** A pack as the reports know it. */
export const reportedColumn = (pack: CoursePackRecord) => ({
  column_name: pack.name,
  column_subtitle: pack.desc,
  column_id: pack.id,
  column_age: reportedAge(pack),
});

type Progress = {
  /** 0 to 1, in tenths. */
  ratio: number;
  state: string;
  line: string;
};

/** How far the user is, in words that follow the rounded ratio. */
export function progressOf({ learned_num = 0, chapter_num }: CoursePackRecord): Progress {
  const ratio = chapter_num ? Math.min(1, Math.round((learned_num / chapter_num) * 10) / 10) : 0;
  const learned = `已学完${learned_num}/${chapter_num ?? 0}节课程，`;
  if (ratio === 0) return { ratio, state: '未学习', line: `${learned}快开始学习吧！` };
  if (ratio === 1) return { ratio, state: '已学完', line: `${learned}恭喜您完成本专栏学习！` };
  return { ratio, state: '学习中', line: `${learned}剩余课程正在路上，敬请期待` };
}

const VIDEO = 1;
const WITHOUT_LEARNED = 3;

/** What a lesson's row says of the user; nothing for one that is done but not owned. */
export function lessonState(
  { type, start_learn, done }: CoursePackLesson,
  { is_buy, is_vip, course_pack, type: kind }: CoursePackDetail,
): LessonState | undefined {
  if (!start_learn && !done) return 'new';
  if (type !== VIDEO) return undefined;
  if (!done) return 'begun';
  const isOwn = is_buy || (is_vip && course_pack.vip_price === 0);
  return isOwn && kind !== WITHOUT_LEARNED ? 'learned' : undefined;
}

/** What the user pays before coupon and coins. */
export function tierPrice({ is_vip, user_info, course_pack }: CoursePackDetail): number {
  if (!is_vip) return course_pack.price;
  const isCamp = user_info?.vip === MembershipLevel.camp;
  return isCamp ? course_pack.vip_price : course_pack.course_vip_price;
}

/** Who can't buy the pack, because it comes with the membership, needs no coupon for it. */
export const isUsable = ({ deduction_condition }: CouponRecord, data: CoursePackDetail) =>
  data.course_pack.is_vip_free !== 1 &&
  tierPrice(data) > 0 &&
  deduction_condition <= tierPrice(data);

/** The coupon of the purchase: the user's choice while the price allows it, else the best one offered. */
export function couponFor(data: CoursePackDetail, chosen?: CouponRecord): CouponRecord | undefined {
  if (chosen && isUsable(chosen, data)) return chosen;
  const worth = ({ deduction_price = 0 }: CouponRecord) => deduction_price;
  return (data.coupon ?? [])
    .filter((coupon) => isUsable(coupon, data))
    .reduce<CouponRecord | undefined>(
      (best, coupon) => (best && worth(best) >= worth(coupon) ? best : coupon),
      undefined,
    );
}

/** What is left to pay after coupon and coins. */
export const packDue = (data: CoursePackDetail, dedPrice: number) =>
  amountDue(tierPrice(data), dedPrice, data.balance);

/** The growth coins that go with the purchase. */
export const coinsTaken = (data: CoursePackDetail, dedPrice: number) =>
  amountDue(tierPrice(data), dedPrice) - packDue(data, dedPrice);

type MemberPrice = [price: 'vip_price' | 'course_vip_price', label: string];

const MEMBER_PRICES: Record<number, MemberPrice | undefined> = {
  [MembershipLevel.camp]: ['vip_price', '陪跑营专享'],
  [MembershipLevel.course]: ['course_vip_price', '课程会员专享'],
};

/** What the price bar says. It goes by the membership level alone. */
export function packOffer({ user_info, course_pack }: CoursePackDetail, dedPrice: number) {
  const { price } = course_pack;
  const [field, label] = MEMBER_PRICES[user_info?.vip ?? 0] ?? [];
  const own = field ? course_pack[field] : price;
  const due = amountDue(own, dedPrice);
  return own === price ? { due } : { due, full: price, label };
}
