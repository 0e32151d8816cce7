import { PageRefresh, type Refreshable } from '@/core/refreshRegistries';
import type { RouteName } from '@/core/routes';

/** They show what is the parent's: memberships, packs and courses with all that these open, coupons and coins. */
const SHOW_PURCHASES: RouteName[] = [
  'AccompanyingStudyPlan',
  'AllYearStudyPlan',
  'BuyLive',
  'CollegeDetail',
  'CollegeHome',
  'ColumnDetail',
  'CourseBagDetail',
  'ConsultingService',
  'ExpertDetailHome',
  'ExpertMyQuestion',
  'ExpertQuestionDetail',
  'Home',
  'HomeExpert',
  'LearnBuyCourse',
  'LearnDetail',
  'LearnHome',
  'LearnListDev',
  'LiveDetail',
  'LiveDetailHome',
  'LiveHome',
  'MyCoupon',
  'MyCouponNew',
  'PersonalAccount',
  'PersonalHome',
  'PersonalPurchasedCourse',
  'PreOrderZXK',
  'QuestionAnswerNavi',
  'QuestionDetail',
  'SpecialDetail',
  'VipHome',
  'VipNewHome',
  'VipPayHome',
];

/**
 * Who has paid sees it everywhere: when the payment is known, however late, and after a visit to a screen that
 * sells (`seller`), as the answer may never come.
 */
export function renewPurchases(seller?: Refreshable): void {
  for (const screen of SHOW_PURCHASES)
    if (!seller || PageRefresh.find(screen) !== seller) PageRefresh.noticeRefresh(screen);
  PageRefresh.noticeRefresh('Search', { reload: true });
}
