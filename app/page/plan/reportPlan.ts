import { Analytics } from '@/platform/analytics';
import { Storage } from '@/platform/storage';

/** Whether the user has made a plan before. Only earlier versions of the app noted it. */
const hasMadePlan = (): Promise<boolean> =>
  Storage.get('MAKEPLAN').then(
    (value) => String(value) === '1',
    () => false,
  );

export async function reportPlan(): Promise<boolean> {
  const isKnown = await hasMadePlan();
  Analytics.track('click_submit_plan', {
    is_first_make_plan: isKnown ? '修改计划' : '首次制定',
  });
  return isKnown;
}
