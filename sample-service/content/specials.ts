import { type CoursePlan, courseWith } from './courses';

/** The special courses, as they are written down. Prices in yuan. */
export type SpecialPlan = {
  id: number;
  title: string;
  sub_title: string;
  desc: string;
  price: number;
  price_value: number;
  buy_num: number;
  /** Its next classes; none: nobody can join now. */
  classes: number[];
  /** Its lessons; a dozen of them are taught in three parts. */
  courses: number[];
  /** Joined without choosing a class. */
  isAtOnce?: true;
  /** What it trains for: 1 instructor, 2 counsellor, 3 trainer. */
  training?: 1 | 2 | 3;
};

export const SPECIALS: readonly SpecialPlan[] = [
  {
    id: 1,
    title: '专注力提升特训班',
    sub_title: '二十一天，从坐得住到学得进',
    desc: '每天十五分钟亲子练习，班主任陪着您一起记录孩子的变化',
    price: 699,
    price_value: 999,
    buy_num: 3286,
    classes: [11, 12, 13],
    courses: [6, 42, 1, 33, 30, 11, 36, 21, 40, 23, 18, 38],
  },
  {
    id: 2,
    title: '情绪管理父母营',
    sub_title: '先安顿自己，再陪伴孩子',
    desc: '七节小课和一本情绪日记，帮您在发火之前停下来',
    price: 199,
    price_value: 399,
    buy_num: 8120,
    classes: [21],
    courses: [38, 2, 17, 34, 26, 3, 37],
    isAtOnce: true,
  },
  {
    id: 3,
    title: '青春期沟通特训班',
    sub_title: '让孩子愿意把门打开',
    desc: '十二个真实家庭的对话，一句一句拆给您听',
    price: 899,
    price_value: 1299,
    buy_num: 1954,
    classes: [],
    courses: [4, 28, 25, 16, 12, 14, 18, 30, 37, 11, 22, 35],
  },
  {
    id: 5,
    title: '正面管教父母特训班',
    sub_title: '和善而坚定，是可以练出来的',
    desc: '小班教学，每周一次线上演练，老师逐一点评',
    price: 1299.5,
    price_value: 1699,
    buy_num: 2670,
    classes: [31, 32],
    courses: [34, 17, 26, 28, 9, 24, 10, 31, 22, 16, 12, 38],
  },
  {
    id: 41,
    title: '家庭教育指导师认证班',
    sub_title: '把育儿经验变成一份职业',
    desc: '系统学习家庭教育理论与访谈方法，通过考核颁发证书',
    price: 2980,
    price_value: 3980,
    buy_num: 1208,
    classes: [411, 412],
    courses: [41, 28, 17, 22, 38, 26, 10, 37, 29, 14, 34, 16],
    training: 1,
  },
  {
    id: 44,
    title: '家庭教育培训师认证班',
    sub_title: '站上讲台，影响更多家庭',
    desc: '面向指导师的进阶课程，从备课到授课手把手带练',
    price: 4980,
    price_value: 5980,
    buy_num: 436,
    classes: [441],
    courses: [41, 22, 28, 21, 38, 16, 18, 14, 12, 29, 30, 37],
    training: 3,
  },
  {
    id: 45,
    title: '家庭教育咨询师认证班',
    sub_title: '听懂家庭，陪他们走出来',
    desc: '面向指导师的进阶课程，理论、督导和实践三个阶段',
    price: 4980,
    price_value: 5980,
    buy_num: 512,
    classes: [451],
    courses: [41, 29, 37, 38, 17, 10, 14, 34, 28, 16, 25, 18],
    training: 2,
  },
];

/** What is learned in a special course. */
export const lessonsOf = ({ courses }: SpecialPlan): CoursePlan[] =>
  courses.map((id) => courseWith(id)!);

/** What everybody gets in the exam at the end. */
export const EXAM_SCORE = '86.5';
