import { MembershipLevel } from '@/core/types';
import type {
  MemberBanner,
  MemberClassify,
  MemberCourseSection,
  MemberInfo,
  MemberList,
  MemberPack,
  QaChild,
  WeeklyQaTip,
} from '@/page/catalogue/member/records';

import { type Account, perAccount } from '../accounts';
import { vipOf } from '../bank';
import { PACK_CLASSES } from '../content/memberPacks';
import type { PackPlan } from '../content/packs';
import { type Call, Fault, type Replies } from '../frame';
import { packEntry } from './packs';
import { childrenOf } from './personal';

const packRow = (call: Call, pack: PackPlan): MemberPack => ({
  ...packEntry(call, pack),
  age_groups: String(pack.age),
  recommend_reason: pack.points.slice(0, 2),
});

const sections = (call: Call): MemberCourseSection[] =>
  PACK_CLASSES.flatMap((main) =>
    main.children.map(({ id, name, packs }) => ({
      id,
      name,
      main_id: main.id,
      main_name: main.name,
      num: 12_400 + main.id * 3_127,
      child: packs.map((pack) => packRow(call, pack)),
    })),
  );

type Banner = [title: string, title_sub: string, button: string, button_action: number];

/** For each tab (1 the camp's, 2 the courses'), what it says to whom. */
const banners: Record<number, Record<MembershipLevel, Banner>> = {
  1: {
    [MembershipLevel.none]: ['加入家庭教育陪跑营', '答疑、讲座和课程，陪您一整年', '立即加入', 1],
    [MembershipLevel.camp]: ['陪跑营会员', '您的陪跑师一直都在', '会员指南', 3],
    [MembershipLevel.course]: ['升级为陪跑营会员', '每周答疑，有问题就有回应', '立即升级', 1],
  },
  2: {
    [MembershipLevel.none]: ['开通课程会员', '660+ 育儿课免费学', '立即开通', 2],
    [MembershipLevel.camp]: ['陪跑营会员', '课程会员的内容您都可以学', '会员指南', 3],
    [MembershipLevel.course]: ['课程会员', '今天也和孩子一起进步', '会员指南', 4],
  },
};

function banner(call: Call, tab: number): MemberBanner {
  const vip = vipOf(call.account);
  const [title, title_sub, button, button_action] = banners[tab]![vip];
  return {
    avatar: call.avatar(),
    avatar_icon: call.address('/media/menu/special.png'),
    title,
    title_sub,
    button,
    button_action,
    vip_type: vip,
  };
}

/** How far each parent's question of this week is. */
const questions = perAccount(({ kind }) => ({ status: kind.referral ? 6 : 1 }));
export const askWeekly = (account: Account) => (questions(account).status = 2);

const weeklyQuestion = (call: Call): WeeklyQaTip => ({
  ID: 48,
  status: questions(call.account).status,
  number: 48,
  title: '作业写到九点半',
  desc_s: '本周由<mark>六位专家</mark>回答，周四中午截止提问',
  redirect: call.address('/wap/weekly?id=0'),
});

export const replies: Replies = {
  '/home/v2/memberInfo?methodGet=get': (call): MemberInfo => {
    const tab = call.number('member_type');
    if (!banners[tab]) throw new Fault(`member_type is ${tab}`);
    const tips = { member_tips: banner(call, tab) };
    if (tab === 2) return tips;
    return { ...tips, qa_tips: weeklyQuestion(call), live_pre: call.address('/wap/schedule') };
  },

  '/column/v1/qaUserChildren?methodGet=get': (call): { list: QaChild[] } => ({
    list: childrenOf(call).map((child) => ({ ...child, intact: !!child.name })),
  }),

  '/course/v2/memberClassify?methodGet=get': (): MemberClassify => ({
    list: PACK_CLASSES.map(({ id, name, children }) => ({
      id,
      name,
      child: children.map((child) => ({ id: child.id, name: child.name })),
    })),
  }),

  '/course/v2/memberList': (call): MemberList => {
    if (call.number('main_id') !== -1) throw new Fault('main_id is not -1');
    return { list: sections(call) };
  },
};
