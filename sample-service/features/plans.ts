/*
 * Serves study plans made of modules, weeks and seven days each, the reading material behind a
 * day, and a challenge of three courses with a gift. `detail` packs module, week and day into one
 * number, and `analysis` takes it apart again, so the two must change together. Learning progress
 * comes from `./course`; the one thing stored here is whether an account has claimed its gift.
 */
import dayjs from 'dayjs';

import type { ChallengeInfo, ChallengeReward } from '@/page/plan/challenge/records';
import type {
  PlanDay,
  PlanMaterial,
  PlanModule,
  PlanModuleDetail,
  PlanModuleList,
} from '@/page/plan/records';

import { perAccount } from '../accounts';
import { endOf, isMember, vipOf } from '../bank';
import { type ModulePlan, MODULES, type WeekPlan } from '../content/plans';
import { type Call, Refusal, type Replies } from '../frame';
import { courseEntry, courseOf, learnStatus } from './course';
import { materialWith } from './material';

/**
 * `list` splits the modules by place and `record` by id. The two agree because ids are expected to
 * run from 1 in list order, which `moduleOf` needs as well.
 */
const HALF = MODULES.length / 2;

/**
 * `mark` is 1 for the first module of each half: with 12 modules these would be 1 and 7.
 */
const record = (call: Call, { id, name, weeks }: ModulePlan): PlanModule => ({
  id,
  name,
  num_week: weeks.length,
  img: call.address(`/media/pack/module-${id}.png`),
  age_group: id > HALF ? 2 : 1,
  mark: id === 1 || id === HALF + 1 ? 1 : 0,
});

function list(call: Call): PlanModuleList {
  const modules = MODULES.map((plan) => record(call, plan));
  return {
    module_1: modules.slice(0, HALF),
    module_2: modules.slice(HALF),
    is_vip: isMember(call.account),
  };
}

function moduleOf(id: number): ModulePlan {
  // Id 0, one past the end and NaN all find nothing here and end in the refusal.
  const found = MODULES[id - 1];
  if (!found) throw new Refusal('学习模块不存在');
  return found;
}

type Day = [week_name: string, title: string, type: number, t_id: number, qa_day?: number];

/**
 * The order from Monday to Sunday is fixed: the place of a day goes into its id and is compared
 * with today's weekday in `detail`. Days without a fifth value get `qa_day` 0 there.
 */
const daysOf = ({ courses: [first, second], lectures: [replay, extra] }: WeekPlan): Day[] => [
  ['周一', `听课：${first.name}`, 110, first.id],
  ['周二', `解析：${first.name}`, 131, first.id],
  ['周三', `讲座回看：${replay.name}`, 120, replay.id, 1],
  ['周四', '作业：挑一个方法，在家试试', 141, first.id],
  ['周五', `听课：${second.name}`, 110, second.id, 2],
  ['周六', `加餐：${extra.name}`, 210, extra.id],
  ['周日', '模块测验', 230, 0],
];

function detail(call: Call): PlanModuleDetail {
  const module = moduleOf(Number(call.optional('module_id') ?? 1));
  // Module 2, second week, Thursday gives 200 + 10 + 3 = 213, which leaves one digit for the week.
  // For the lock, `(day() + 6) % 7` turns dayjs's Sunday-first count into Monday = 0: on a
  // Wednesday it is 2, so Monday to Wednesday of the second week are open and the rest locked. The
  // first week is open and later weeks are locked.
  return {
    module: record(call, module),
    weeks: module.weeks.map((plan, week) => ({
      title: plan.title,
      lock: false,
      days: daysOf(plan).map(([week_name, title, type, t_id, qa_day = 0], day): PlanDay => ({
        id: module.id * 100 + week * 10 + day,
        m_id: module.id,
        num_sort_w: week + 1,
        week_name,
        title,
        type,
        t_id,
        qa_day,
        // The second week is this one.
        lock: week > 1 || (week === 1 && day > (dayjs().day() + 6) % 7),
      })),
    })),
    vip_exp_rem: endOf(call.account),
  };
}

/** The id is that of a day, as `detail` puts it together. */
function analysis(call: Call): PlanMaterial {
  const id = call.number('id');
  // 213 gives module 2 and week index 1. The last digit is ignored, so the days of one week share
  // the same material.
  const week = moduleOf(Math.floor(id / 100)).weeks[Math.floor(id / 10) % 10];
  // An unknown module has already been refused by `moduleOf`; this catches a week the module
  // doesn't have.
  if (!week) throw new Refusal('学习内容不存在');
  const [course] = week.courses;
  const { name, thumb = '', time_desc } = courseEntry(call, course);
  const text = [
    course.about,
    '听完这门课，可以记住三句话：',
    ...course.points.map((point, place) => `${place + 1}. ${point}`),
    '不用一下子都做到。今天先挑一句，找个不着急的时候，和孩子试一次。',
    '没用上也没关系，明天换一句再试。',
  ].join('\n');
  return {
    ...materialWith(call, text, `/media/cover/${course.id}.png`),
    target: { type: 1, id: course.id, thumb, name, desc: `${time_desc} · 听完更容易明白` },
  };
}

/**
 * Course ids in the order shown, as the place also gives the number in `sub_name`.
 */
const CHALLENGE = [38, 28, 16];
const claimed = perAccount(() => ({ isDone: false }));
const statusOf = ({ account }: Call, id: number) => learnStatus(account, courseOf(id));
/**
 * Needs status 3 for all three courses; one that was just started isn't enough.
 */
const hasLearned = (call: Call) => CHALLENGE.every((id) => statusOf(call, id) === 3);

const challenge = (call: Call): ChallengeInfo => ({
  courses: CHALLENGE.map(courseOf).map(({ id, name, points }, place) => ({
    id,
    thumb: call.address(`/media/cover/${id}.png`),
    name,
    sub_name: `第${place + 1}门课`,
    desc: points[0]!,
    learn_status: statusOf(call, id),
  })),
  is_done: hasLearned(call),
  received: claimed(call.account).isDone,
});

function claim(call: Call): ChallengeReward {
  // 0 means the claim succeeded, -1 that courses are still open. Claiming again gives 0 too, since
  // the flag is simply set once more.
  const status = hasLearned(call) ? 0 : -1;
  if (status === 0) claimed(call.account).isDone = true;
  const gift_link = call.address(`/wap/gift?id=5&ut=${call.account.id}`);
  return { status, user: { vip: vipOf(call.account) }, gift_link };
}

export const replies: Replies = {
  '/accompany/list': list,
  '/accompany/module?methodGet=get': detail,
  '/accompany/add': (call) => {
    // One unknown id refuses the whole request. An empty `modules` splits into one empty string,
    // which becomes id 0 and is refused as well.
    for (const id of call.text('modules').split(',')) moduleOf(Number(id));
    return {};
  },
  '/accompany/analysis': analysis,
  '/course/v1/challenge_list': challenge,
  '/course/v1/challenge_recv': claim,
};
