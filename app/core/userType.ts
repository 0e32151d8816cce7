import { Analytics } from '@/platform/analytics';

import { MembershipLevel } from './types';

/** What the analytics call the levels of membership. */
const userTypes: Record<number, string | undefined> = {
  [MembershipLevel.none]: '非会员',
  [MembershipLevel.camp]: '高级会员',
  [MembershipLevel.course]: '课程会员',
};

/** Tells the analytics what kind of member the user is, whenever the service has said so. */
export function tellUserType(level: number | undefined): void {
  const user_type = level && userTypes[level];
  if (user_type) Analytics.registerSuperProperties({ user_type });
}
