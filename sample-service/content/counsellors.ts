/** Who gives consultations in the sample service; each is a lecturer of people.ts. */
export type CounsellorPlan = {
  /**
   * An id in `LECTURERS`, where ids are places counted from 1, so 2 means the second entry there.
   */
  lecturer: number;
  /** 1 trainee to 4 senior. */
  level: 1 | 2 | 3 | 4;
  /** Where one meets: 1 by video, 2 face to face, 3 either. */
  pattern: 1 | 2 | 3;
  /** Of `CHILD_AGES`. */
  ages: number[];
  /** Of `WORRIES`. */
  worries: number[];
  certificates: string[];
  trainings: string[];
  about: string;
};

/**
 * The numbers in `ages` count from 1 while the array counts from 0: age 3 is `CHILD_AGES[2]`,
 * 6-12岁. Reordering the list changes what the plans below say.
 */
export const CHILD_AGES = ['0-3岁', '3-6岁', '6-12岁', '12岁以上'];
/**
 * Counted from 1 as well: the worries `[5, 4, 3]` stand for 青春期, 手机与游戏 and 亲子沟通.
 */
export const WORRIES = ['情绪行为', '学习习惯', '亲子沟通', '手机与游戏', '青春期', '夫妻关系'];
/**
 * In the order of `level`, lowest first, so level 4 is the entry at index 3, with the price
 * 800_000.
 */
export const LEVELS = [
  { name: '实习咨询师', price: 200_000 },
  { name: '初级咨询师', price: 300_000 },
  { name: '中级咨询师', price: 500_000 },
  { name: '高级咨询师', price: 800_000 },
];
export const PATTERNS = ['视频咨询', '面对面咨询', '均可'];

/**
 * The three numbers come as one tuple in the order lecturer, level, pattern. The types catch a 4
 * given as the pattern, but not a level and a pattern swapped when both are 3 or less.
 */
const counsellor = (
  [lecturer, level, pattern]: [number, CounsellorPlan['level'], CounsellorPlan['pattern']],
  ages: number[],
  worries: number[],
  certificates: string[],
  trainings: string[],
  about: string,
): CounsellorPlan => ({
  ...{ lecturer, level, pattern, ages, worries, certificates, trainings, about },
});

/**
 * The eight lecturers appear once each, in an order that is not that of their ids, so look one up
 * by `lecturer` and not by place.
 */
export const COUNSELLORS: readonly CounsellorPlan[] = [
  counsellor(
    [2, 4, 3],
    [1, 2, 3],
    [1, 3],
    ['国家二级心理咨询师', '沙盘游戏咨询师'],
    ['儿童游戏治疗两年连续培训', '情绪聚焦家庭治疗初阶、中阶'],
    '我会先听您说，再一起看孩子的行为在表达什么。每次咨询结束，您会带走一两件当晚就能试的小事。',
  ),
  counsellor(
    [5, 4, 1],
    [3, 4],
    [5, 4, 3],
    ['国家二级心理咨询师', '青少年生涯规划师'],
    ['青少年心理咨询系统培训', '家庭系统治疗连续培训'],
    '孩子关上门的时候，往往也在等人敲门。我陪您找到那句孩子愿意听的话。',
  ),
  counsellor(
    [1, 3, 1],
    [2, 3],
    [3, 2],
    ['家庭教育指导师'],
    ['正面管教家长讲师培训', '家庭访谈督导小组'],
    '从早上出门到晚上睡觉，我们把一天里最难的半小时单独拿出来，慢慢理顺。',
  ),
  counsellor(
    [4, 3, 2],
    [3],
    [2, 4],
    ['学习力指导师', '小学教师资格'],
    ['执行功能与注意力训练师培训'],
    '作业拖拉的背后，常常是不会开始。请带上孩子最近的作业本，我们从一页纸谈起。',
  ),
  counsellor(
    [8, 4, 3],
    [1, 2, 3, 4],
    [6, 3],
    ['婚姻家庭咨询师', '国家二级心理咨询师'],
    ['伴侣治疗连续培训', '代际关系工作坊'],
    '父母怎样相处，孩子都看在眼里。欢迎两个人一起来，也可以先来一个人。',
  ),
  counsellor(
    [3, 2, 1],
    [1, 2, 3],
    [3, 1],
    ['家庭教育指导师'],
    ['非暴力沟通工作坊'],
    '同一句话，换一个说法，孩子的反应就不一样。我们会把您家里的对话演一遍。',
  ),
  counsellor(
    [6, 2, 1],
    [2, 3, 4],
    [3, 4],
    ['家庭教育指导师'],
    ['父亲角色与家庭教育专题培训'],
    '特别欢迎爸爸们。不评判，不说教，只谈怎样和孩子玩到一起、说到一起。',
  ),
  counsellor(
    [7, 1, 1],
    [1, 2],
    [1, 2],
    ['家庭教育指导师（实习）'],
    ['儿童发展心理学课程'],
    '在督导老师的指导下，陪您看见孩子这个年龄正在学会的事。',
  ),
];

export const ROOM = '北京市朝阳区示例路8号3楼家庭咨询室（2号电梯）';
