import { MembershipLevel } from '@/core/types';

import { type CoursePlan, courseWith } from './courses';

/** The sample course packs. Amounts in thousandths of a yuan. */
export type PackPlan = {
  id: number;
  name: string;
  desc: string;
  keywords: string[];
  /** 1 up to six years, 2 older, 0 all ages. */
  age: 0 | 1 | 2;
  price: number;
  /** For members of the camp, and for course members. */
  vipPrice: number;
  courseVipPrice: number;
  /** Comes with a membership and is not sold alone. */
  isForMembers?: true;
  /** For whom it is made, and what they take home. */
  points: string[];
  /** The courses part by part; a pack of one part shows its lessons alone. */
  parts: [name: string, courses: number[], homework?: string][];
};

const packs: Omit<PackPlan, 'id'>[] = [
  {
    name: '正面管教：不吼不罚，孩子也会听',
    desc: '给总在“催”和“吼”之间的父母',
    keywords: ['正面管教', '亲子沟通', '情绪'],
    age: 1,
    price: 199_000,
    vipPrice: 0,
    courseVipPrice: 99_500,
    points: ['看懂哭闹背后的需要', '把命令换成孩子听得进的话', '和孩子一起定守得住的规则'],
    parts: [
      ['先看懂孩子', [2, 17, 26], '记录一次发脾气的前后五分钟'],
      ['换一种说法', [3, 34, 28], '写下今天的三句肯定'],
      ['把规则变成习惯', [9, 13, 24], '画一条睡前路线'],
      ['全家一起来', [10, 15, 22]],
    ],
  },
  {
    name: '亲子共读一年计划',
    desc: '每周一本书，读出好习惯',
    keywords: ['阅读启蒙'],
    age: 1,
    price: 129_000,
    vipPrice: 39_900,
    courseVipPrice: 69_900,
    points: ['选对书，也选对时间', '让孩子自己讲下去', '从一本书走到一个爱好'],
    parts: [['', [5, 40, 21, 27, 36], '拍下孩子的读书角']],
  },
  {
    name: '青春期沟通密码',
    desc: '听懂沉默，才能走进房门',
    keywords: ['青春期'],
    age: 2,
    price: 168_000,
    vipPrice: 0,
    courseVipPrice: 168_000,
    points: ['先连接，再引导', '手机、零花钱和朋友怎么谈', '吵过以后怎样和好'],
    parts: [
      ['门为什么关上了', [4, 25]],
      ['约定怎么守得住', [16, 12, 22], '开一次二十分钟的家庭会议'],
      ['陪他走过低谷', [37, 35, 18]],
    ],
  },
  {
    name: '时间管理养成记',
    desc: '从磨蹭到主动，一次一小步',
    keywords: ['学习习惯', '自律'],
    age: 2,
    price: 99_500,
    vipPrice: 9_900,
    courseVipPrice: 19_900,
    points: ['把作业切成看得见的小块', '让孩子自己排一周的计划', '父母什么时候可以放手'],
    parts: [['', [1, 30, 6, 33, 11]]],
  },
  {
    name: '从容父母的第一年',
    desc: '从第一声啼哭到第一步路',
    keywords: ['新手父母'],
    age: 1,
    price: 89_000,
    vipPrice: 0,
    courseVipPrice: 0,
    isForMembers: true,
    points: ['读懂哭声里的六种需要', '吃和睡，慢慢排出节奏', '爸爸妈妈也要照顾好自己'],
    parts: [['', [20, 26, 13, 38]]],
  },
];

export const PACKS: readonly PackPlan[] = packs.map((pack, index) => ({ id: index + 1, ...pack }));

export const priceFor = (vip: MembershipLevel, { price, vipPrice, courseVipPrice }: PackPlan) =>
  ({
    [MembershipLevel.none]: price,
    [MembershipLevel.camp]: vipPrice,
    [MembershipLevel.course]: courseVipPrice,
  })[vip];

export const learnersOf = ({ id }: PackPlan) => 867 + id * 1_733;

export const coursesOfPack = ({ parts }: PackPlan): CoursePlan[] =>
  parts.flatMap(([, courses]) => courses.map((id) => courseWith(id)!));

export const packWith = (course: CoursePlan) =>
  PACKS.find((pack) => coursesOfPack(pack).includes(course));
