import type { PracticeCredit } from '@/page/centre/records';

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

type Line = [type: number, title: string, content: string, grade: number];

// prettier-ignore
const lines: Line[] = [
  [2, '', '孩子不肯写作业的时候，先别急着坐到他旁边。可以问一句：“你想先做哪一科？”把开始的权利交给他，往往比催十遍有用。', 5],
  [1, '孩子总说“等一下”怎么办', '“等一下”常常是孩子在要一点过渡的时间。提前五分钟提醒，并且和他约好一个看得见的结束信号。', 2],
  [7, '一对一咨询记录：二胎家庭的公平', '', 10],
  [50, '', '回答里只给了方法，没有回应妈妈的委屈。可以先说说您看到了她的辛苦。', 2],
  [1, '', '三岁孩子打人，多半是话还说不快。蹲下来替他说出那句话，再教他用手做别的事。', 2],
  [5, '', '', 8],
  [2, '', '青春期的沉默不一定是拒绝。每天留一句不谈学习的话，门会慢慢打开。', 5],
  [51, '回答过于简短', '只有一句“多陪陪孩子”，家长不知道今晚可以做什么。', 1],
  [1, '老人总是喂饭，该不该管', '先感谢，再商量。和老人约定：自己吃完的那一口，由奶奶来夸。', 2],
  [1, '孩子输了就哭，还要不要一起玩', '输赢是练出来的。先玩合作的游戏，再玩有输赢的，您也可以示范一次“输了也没关系”。', 2],
  [6, '小组咨询记录：入园适应', '', 10],
  [2, '', '考砸那天，第一句话可以是：“先吃饭，晚点我们一起看看。”', 5],
];

/** Two pages of practice, the newest first. */
export const PRACTICE: Omit<PracticeCredit, 'format_time' | 'time'>[] = [...lines, ...lines].map(
  ([type, title, content, grade], index) => ({ id: index + 1, type, title, content, grade }),
);
