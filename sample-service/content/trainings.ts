/*
 * Holds fixed data for the professional trainings: the lessons of each of the three, and a list of
 * practice records with their grades. The records are written as short tuples and turned into
 * objects once, when the module loads, numbered from 1 in the order written. They lack the two
 * time fields, so a complete PracticeCredit needs these added.
 */
import type { PracticeCredit } from '@/page/centre/records';

/**
 * The detail belongs to the course within one training, not to the course itself: 41 is in all
 * three plans with a different text in each. Leave hasHomework out where there is none; false
 * isn't accepted.
 */
type Lesson = { course: number; detail: string; hasHomework?: true };

/** The lessons of the professional trainings; each plan ends with a test. */
export const PLANS: Record<'instructor' | 'counsellor' | 'trainer', Lesson[]> = {
  instructor: [
    { course: 41, detail: '认识指导师的一天：从第一次访谈到一份成长建议。', hasHomework: true },
    { course: 28, detail: '夸得具体，是指导师最先要示范给家长的一步。' },
    { course: 17, detail: '帮家长和孩子给情绪起名字，谈话才有地方开始。', hasHomework: true },
    { course: 22, detail: '学会带一个家庭开好第一次家庭会议。' },
    { course: 38, detail: '先照顾好自己的情绪，才接得住别人的。' },
  ],
  counsellor: [
    { course: 41, detail: '咨询师做什么、不做什么：职业的定义与边界。' },
    { course: 29, detail: '家庭关系变化时，怎样听见每个人的声音。', hasHomework: true },
    { course: 37, detail: '陪伴哀伤：不急着安慰，先一起停一停。' },
    { course: 38, detail: '咨询师的自我照顾，从六十秒的暂停开始。' },
  ],
  trainer: [
    { course: 28, detail: '好的反馈让学员更有劲儿，这也是授课的第一课。', hasHomework: true },
    { course: 22, detail: '把一场家庭会议改编成课堂上的角色练习。' },
    { course: 21, detail: '从说到写：把你的经验整理成一份讲稿。', hasHomework: true },
    { course: 41, detail: '面向指导师学员，设计一节四十五分钟的课。' },
  ],
};

/**
 * Read by position. Title and content are both strings, and type and grade both numbers, so a
 * swapped pair would still compile.
 */
type Line = [type: number, title: string, content: string, grade: number];

// prettier-ignore
const lines: Line[] = [
  [7, '一对一咨询记录：二胎家庭的公平', '', 10],
  [50, '咨询记录不完整', '只写了给出的建议，没有写妈妈说了什么。可以先写您听到的。', 2],
  [6, '小组咨询记录：入园适应', '', 10],
  [5, '', '', 8],
  [7, '一对一咨询记录：写作业的晚上', '', 10],
  [51, '', '没有写下次见面的时间。', 1],
  [8, '小组咨询记录：和青春期的孩子说话', '', 10],
  [7, '一对一咨询记录：老人总是追着喂饭', '', 10],
  [9, '小组咨询记录：输了就哭的孩子', '', 10],
  [5, '', '', 8],
  [7, '一对一咨询记录：搬家以后', '', 10],
  [6, '小组咨询记录：爸爸怎么陪', '', 10],
];

/** Two pages of practice, the newest first. */
export const PRACTICE: Omit<PracticeCredit, 'format_time' | 'time'>[] = lines.map(
  ([type, title, content, grade], index) => ({ id: index + 1, type, title, content, grade }),
);
