/*
 * Answers what the member pages ask for: a banner by tab and membership, the weekly questions of
 * the account, its children, and the packs by class. weeklyQuestions turns the deeds of an account
 * into weeks, and both the tip on the camp's tab and the paged list of questions read it. The
 * packs come from PACK_CLASSES, once as bare class names and once as full rows with counts.
 */
import dayjs from 'dayjs';

import { MembershipLevel } from '@/core/types';
import type { QaServiceRecord } from '@/page/answer/records';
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

import type { Account } from '../accounts';
import { vipOf } from '../bank';
import { PACK_CLASSES } from '../content/memberPacks';
import { topicOf } from '../content/memberQuestions';
import { learnersOf, type PackPlan } from '../content/packs';
import { type Call, Fault, type Replies } from '../frame';
import { deedsOf, earlierDeeds } from '../history';
import { packEntry } from './packs';
import { childrenOf } from './personal';
import { weekOf } from './weekly';

const packRow = (call: Call, pack: PackPlan): MemberPack => ({
  ...packEntry(call, pack),
  age_groups: String(pack.age),
  recommend_reason: pack.points.slice(0, 2),
});

const sections = (call: Call): MemberCourseSection[] =>
  PACK_CLASSES.flatMap((main) => {
    // Counts over the whole main class, so each of its sections shows the same num: if one child
    // has packs of 100 and 200 learners and another a pack of 300, both get 600. The sum has no
    // start value, so a main class with children needs at least one pack among them, or reduce
    // throws.
    const learners = main.children.flatMap(({ packs }) => packs.map(learnersOf));
    return main.children.map(({ id, name, packs }) => ({
      id,
      name,
      main_id: main.id,
      main_name: main.name,
      num: learners.reduce((sum, count) => sum + count),
      child: packs.map((pack) => packRow(call, pack)),
    }));
  });

/**
 * banner unpacks these by position, so the order matters.
 */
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

/**
 * The tab must be a key of banners; the memberInfo reply checks that before it calls this.
 */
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

/** What an account has asked in 每周答疑, the newest first. What it did before today is answered. */
const weeklyQuestions = (account: Account) =>
  deedsOf(account, 'weekly')
    .map((deed) => ({
      week: weekOf(dayjs.unix(deed.time)),
      isAnswered: earlierDeeds(account).includes(deed),
    }))
    .reverse();

function weeklyTip(call: Call): WeeklyQaTip {
  const week = weekOf(dayjs());
  // The newest question is enough: if it is not of this week, none is.
  const [latest] = weeklyQuestions(call.account);
  // The status is 1 when nothing was asked this week, 2 while the question waits, and 6 once it is
  // answered. With week 12 now and the latest question from week 11 it is 1; without any question
  // latest is undefined, which gives 1 too.
  return {
    ID: week,
    status: latest?.week !== week ? 1 : latest.isAnswered ? 6 : 2,
    number: week,
    title: topicOf(week).title,
    desc_s: '育儿难题，<mark>直接问老师</mark>',
    redirect: call.address('/wap/weekly?id=0'),
  };
}

export const replies: Replies = {
  '/home/v2/memberInfo?methodGet=get': (call): MemberInfo => {
    const tab = call.number('member_type');
    if (!banners[tab]) throw new Fault(`member_type is ${tab}`);
    const tips = { member_tips: banner(call, tab) };
    // The courses' tab gets the banner alone.
    if (tab === 2) return tips;
    return { ...tips, qa_tips: weeklyTip(call), live_pre: call.address('/wap/schedule') };
  },

  '/column/v1/qaUserChildren?methodGet=get': (call): { list: QaChild[] } => ({
    list: childrenOf(call).map((child) => ({ ...child, intact: !!child.name })),
  }),

  '/column/v1/userQaList': (call): { list: QaServiceRecord[] } => ({
    list: call.pageOf(weeklyQuestions(call.account)).map(({ week, isAnswered }) => ({
      id: week,
      fq_time: `第${week}期答疑`,
      qa_name: isAnswered ? '老师已回复' : '等待回复',
      fq_title: topicOf(week).title,
      fq_desc: topicOf(week).question,
    })),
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
