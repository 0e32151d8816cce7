import type { CourseDetailData, CourseInfo, CourseVideo, Lesson } from './records';

/** The course's main video among its lessons. */
export const MAIN_VIDEO = -1;

/** The lesson by its id; below 1 the main video. */
export const lessonOf = (video: CourseVideo, sceneID: number): Lesson | undefined =>
  sceneID < 1 ? video : video.scene_video?.find(({ id }) => id === sceneID);

/** The user may only try the course. A course can be on sale and free at once. */
export const isOnTrial = ({ is_show_sell, is_free }: CourseInfo): boolean =>
  Boolean(is_show_sell && !is_free);

/** There is something to watch for this user: the course or at least its trial. */
export const mayWatch = ({ info, has_share_video }: CourseDetailData): boolean =>
  !isOnTrial(info) || Boolean(has_share_video);

/** What somebody reads who may not watch, or not go on. */
export type Refusal = {
  lines: string[];
  /** Leads to the membership that opens the course. Other courses are not sold here. */
  button?: string;
};

const NO_ACCESS = '您当前暂无观看权限哦';

export function refusalOf({ ctype, only_senior }: CourseInfo): Refusal {
  if (ctype === 2) return { lines: [NO_ACCESS] };
  if (ctype === 3) return { lines: ['本视频为专项提升付费课，', NO_ACCESS] };
  return only_senior
    ? { lines: ['加入陪跑营，看完整版，并可解锁全部育儿课程'], button: '加入陪跑营' }
    : { lines: ['开通会员看完整版，并可解锁全部育儿课程，每天1元畅学'], button: '立即开通' };
}

/** The same at the end of a trial. */
export function trialEndOf({ ctype }: CourseInfo): Refusal {
  if (ctype === 2) return { lines: ['您当前暂无权限观看完整视频哦'] };
  if (ctype === 3) return { lines: ['试看结束，本视频为专项提升付费课，', NO_ACCESS] };
  return {
    lines: ['试看结束，开通会员看完整版，', '并可解锁全部育儿课程'],
    button: '每天1元畅学，立即开通',
  };
}

/** The membership page, open at the offer that unlocks the course. */
export const offerFor = ({ only_senior }: CourseInfo): object =>
  only_senior
    ? { showCourseVip1: true, fromPage: '课程详情页播放区-加入陪跑营免费学' }
    : { showCourseVip: true, fromPage: '课程详情页播放区-加入课程会员' };

/** The materials are open to members whatever the course. */
export const mayReadMaterial = ({ info, is_vip }: CourseDetailData): boolean =>
  Boolean(is_vip) || !isOnTrial(info);

/** The introduction, the list of lessons and the materials. */
export type CourseTab = 'Brief' | 'CourseList' | 'Data';

export const isAudio = ({ c_kind }: CourseInfo) => c_kind === 2;

export function tabsOf(info: CourseInfo): CourseTab[] {
  const tabs: CourseTab[] = isAudio(info) ? ['Brief'] : ['Brief', 'CourseList'];
  return info.material ? [...tabs, 'Data'] : tabs;
}

/** The list of lessons; an audio course has none. */
export const openingTab = (info: CourseInfo): CourseTab => (isAudio(info) ? 'Brief' : 'CourseList');

const KINDS: Record<number, string> = { 1: '父母课程', 2: '职业课程' };

/** How analytics knows a course, whatever happens to it. */
export const courseProperties = (
  { info, video, special_column_name, special_column_id }: CourseDetailData,
  sceneID: number,
  fromPage = '',
) => ({
  course_id: info.course_id,
  course_name: info.name,
  course_age: info.age_group_new,
  course_firstcate: KINDS[info.ctype] ?? '其他课程',
  course_secondcate: info.ccate,
  course_length: lessonOf(video, sceneID)?.duration ?? 0,
  special_column_name,
  special_column_id,
  course_source_page: fromPage,
});
