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
import { COURSES } from '../content/courses';
import { type Call, Refusal, type Replies } from '../frame';
import { courseOf, learnStatus } from './course';

const MODULES: [name: string, weeks: number][] = [
  ['情绪管理', 4],
  ['安全感的建立', 3],
  ['生活习惯', 4],
  ['入园准备', 2],
  ['学习习惯', 4],
  ['亲子沟通', 3],
  ['手机与游戏', 2],
  ['青春期', 4],
];
const HALF = 4;

function moduleOf(call: Call, id: number): PlanModule {
  const found = MODULES[id - 1];
  if (!found) throw new Refusal('学习模块不存在');
  const [name, num_week] = found;
  return {
    id,
    name,
    num_week,
    img: call.address(`/media/pack/${id}-1.png`),
    age_group: id > HALF ? 2 : 1,
    mark: id === 1 || id === HALF + 1 ? 1 : 0,
  };
}

const modules = (call: Call, from: number) =>
  Array.from({ length: HALF }, (_, place) => moduleOf(call, from + place));

const list = (call: Call): PlanModuleList => ({
  module_1: modules(call, 1),
  module_2: modules(call, HALF + 1),
  is_vip: isMember(call.account),
});

/** The kinds of the days of a week. */
const DAYS: [week_name: string, title: string, type: number, qa_day?: number][] = [
  ['周一', '听课：先看见孩子的感受', 110],
  ['周二', '解析：哭闹背后的三种需要', 131],
  ['周三', '直播讲座回看', 120, 1],
  ['周四', '作业：和孩子聊一件今天的心情', 141],
  ['周五', '听课：怎样说孩子才愿意听', 110, 2],
  ['周六', '加餐：和爸爸一起听的讲座', 210],
  ['周日', '模块测验', 230],
];

function detail(call: Call): PlanModuleDetail {
  const id = Number(call.optional('module_id') ?? 1);
  const module = moduleOf(call, id);
  return {
    module,
    weeks: Array.from({ length: module.num_week }, (_, week) => ({
      title: ['看见情绪', '接住情绪', '说出情绪', '一起想办法'][week]!,
      lock: week > 1,
      days: DAYS.map(([week_name, title, type, qa_day = 0], day): PlanDay => ({
        id: id * 100 + week * 10 + day + 1,
        m_id: id,
        num_sort_w: week + 1,
        week_name,
        title,
        type,
        t_id: type % 100 === 10 && type < 200 ? COURSES[(id + week + day) % COURSES.length]!.id : 3,
        qa_day,
        lock: week === 1 && day > 2,
      })),
    })),
    vip_exp_rem: endOf(call.account),
  };
}

/** A text of some paragraphs with a picture, for a day of the plan or a lecture. */
export const materialFor = (call: Call, id: number): PlanMaterial => ({
  template: 'text,mp3,graphic,pdf',
  text: '孩子发脾气的时候，往往不是故意和您作对。他的大脑还没有长好“刹车”，需要大人先帮他慢下来。\n这一课，我们来看哭闹背后的三种需要：被看见、被接住、有选择。每一种都有一句可以马上用的话。\n第一句：“你很生气，因为积木倒了。”说出他的感受，他就知道您在。\n第二句：“我在这里，等你准备好。”不讲道理，也不离开。\n第三句：“你想先收积木，还是先喝水？”给他两个都可以的选择。\n今天晚上，先试第一句就够了。',
  mp3: 1,
  mp3_url: call.address('/media/files/melody.m4a'),
  mp3_duration: 39,
  graphic: `<div><b>记住三个词：看见、接住、选择。</b></div><div>把它们写在便签上，贴在冰箱旁边。</div><div><img src="${call.address(`/media/cover/${(id % 9) + 1}.png`)}"></div><div>一周以后，您会发现自己说话慢了一点，孩子哭得也短了一点。</div>`,
  pdf: '情绪卡片（可打印）',
  pdf_url: call.address('/media/worksheet.pdf'),
});

function analysis(call: Call): PlanMaterial {
  const id = call.number('id');
  const course = COURSES[id % COURSES.length]!;
  return {
    ...materialFor(call, id),
    target: {
      type: 1,
      id: course.id,
      thumb: call.address(`/media/cover/${course.id}.png`),
      name: course.name,
      desc: '15分钟 · 听完更容易明白',
    },
  };
}

const CHALLENGE = [2, 5, 8];
const REASONS = ['先稳住自己，再帮孩子', '每天都用得上的一句话', '让约定真的有用'];
const claimed = perAccount(() => ({ isDone: false }));
const statusOf = ({ account }: Call, id: number) => learnStatus(account, courseOf(id));
const hasLearned = (call: Call) => CHALLENGE.every((id) => statusOf(call, id) === 3);

const challenge = (call: Call): ChallengeInfo => ({
  courses: CHALLENGE.map((id, place) => ({
    id,
    thumb: call.address(`/media/cover/${id}.png`),
    name: COURSES.find((course) => course.id === id)!.name,
    sub_name: `第${place + 1}门课`,
    desc: REASONS[place]!,
    learn_status: statusOf(call, id),
  })),
  is_done: hasLearned(call),
  received: claimed(call.account).isDone,
});

function claim(call: Call): ChallengeReward {
  const status = hasLearned(call) ? 0 : -1;
  if (status === 0) claimed(call.account).isDone = true;
  const gift_link = call.address(`/wap/gift?id=5&ut=${call.account.id}`);
  return { status, user: { vip: vipOf(call.account) }, gift_link };
}

export const replies: Replies = {
  '/accompany/list': list,
  '/accompany/module?methodGet=get': detail,
  '/accompany/add': (call) => {
    for (const id of call.text('modules').split(',')) moduleOf(call, Number(id));
    return {};
  },
  '/accompany/analysis': analysis,
  '/course/v1/challenge_list': challenge,
  '/course/v1/challenge_recv': claim,
};
