import type { NetType } from '@/core/Net';
import type { DetailPressEvent } from '@/page/course/pressEvent';
import type { ActivityWindow } from '@/page/home/records';
import type { StudyFeelFilter } from '@/page/special/feelings/records';

import type { ToastMessage } from './overlays/AppToast';
import type { UpgradeRequest } from './overlays/Upgrade';

/**
 * What the app's own signals carry; `unknown` where the name says it all. The compiler finds this file
 * by itself, so that every room may send what only the rooms above it can name.
 */
declare module '@/platform/events' {
  interface Signals {
    // by their names in `Event`
    showAppToast: ToastMessage;
    appActive: boolean;
    netChange: NetType;
    upgrade: UpgradeRequest;
    activity: { data: ActivityWindow };
    coupon: unknown;
    newCoupon: unknown;
    vipExpire: { data: number };
    share: unknown;
    course: unknown;
    press: DetailPressEvent;
    expertQuestion: unknown;
    oneDayVip: unknown;
    login: unknown;
    expert: unknown;
    classPackage: { msg: string; index: number | string };
    studyPlan: unknown;
    successPlan: unknown;
    stopVoice: unknown;
    zixun: { page?: string } | undefined;
    privacy: unknown;
    // the others
    AGREEPRIVACY: unknown;
    CourseNewTab: unknown;
    LectureReserved: unknown;
    LoginRefreshData: unknown;
    MembershipBegan: unknown;
    /** One at a time: pages in which another one could be paid close. */
    PaymentBegan: unknown;
    /** Whether there are messages to read. */
    HOMETIPS: boolean;
    RefreshSpecialCourse: unknown;
    RefreshStudyFell: StudyFeelFilter;
    refreshV1Order: unknown;
    refreshV1OrderDetail: unknown;
    /** The id of the topic that was opened. */
    ViewNums: number | string | undefined;
    /** Whether a wheel that covered the list has gone. */
    _scrollTopEnable: boolean;
    _scrollTopEnableNode: boolean;
  }
}
