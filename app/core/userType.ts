import { Analytics } from '@/platform/analytics';

import { MembershipLevel } from './types';

/** Camp members go by several names in the analytics, depending on who reports. */
type CampName = '高级会员' | '陪跑营' | '家庭教育陪跑营';

/** Tells the analytics what kind of member the user is, whenever the service has said so. */
export function tellUserType(level: number | undefined, camp: CampName = '高级会员'): void {
  const userTypes: Record<number, string | undefined> = {
    [MembershipLevel.none]: '非会员',
    [MembershipLevel.camp]: camp,
    [MembershipLevel.course]: '课程会员',
  };
  const user_type = level && userTypes[level];
  if (user_type) Analytics.registerSuperProperties({ user_type });
}
