import { QUESTIONS } from './questions';

/** What a question can be tagged with, by the child's age. */
const tags: Record<1 | 2, string[]> = {
  1: ['情绪管理', '吃饭睡觉', '入园适应', '二胎相处', '语言表达', '亲子陪伴', '习惯养成'],
  2: ['学习习惯', '写作业', '同伴交往', '手机与网络', '青春期', '亲子沟通', '零花钱'],
};

export const TAGS = ([1, 2] as const).flatMap((age_group) =>
  tags[age_group].map((name, place) => ({ id: (age_group - 1) * 10 + place + 1, name, age_group })),
);

/** Those that are much asked about just now. */
export const HOT_TAGS = [11, 1, 16, 3, 14, 15].map((id) => TAGS.find((tag) => tag.id === id)!);

/** The tags of the sample questions, by their places. */
const QUESTION_TAGS = [
  [12, 11],
  [3],
  [4, 1],
  [14],
  [6],
  [13],
  [2, 7],
  [11, 16],
  [2],
  [13, 16],
  [12],
  [1],
  [15, 16],
  [11],
  [2],
  [16],
  [17],
  [13],
];

export const tagsOf = (id: number) =>
  (QUESTION_TAGS[(id - 1) % QUESTIONS.length] ?? []).map((tag) =>
    TAGS.find((one) => one.id === tag)!,
  );

/** What others have answered; each question gets some of them. */
export const ANSWERS = [
  '我家也是这样过来的。我先坐在旁边看书，不说话；一周以后挪到客厅，他发现我一直都在，就不再叫我了。别着急，慢慢来。',
  '先抱一抱，再讲道理。孩子哭的时候听不进去话，等他安静了问一句“刚才是不是很难过”，比说十句都管用。',
  '可以试试和孩子一起定规矩，画成图贴在墙上。他自己定的，比我们说的有用多了。做到了就让他自己打个勾。',
  '我觉得要先弄清楚他为什么这样。我家那次是因为和同桌闹别扭，回家才发脾气，跟作业一点关系都没有。',
  '爸爸妈妈要先商量好，一个说行一个说不行，孩子最会钻空子了。我们家现在有事就说“我和爸爸商量一下再告诉你”。',
];

export const REPLIES = [
  '谢谢您，今晚就试试看，回头再来说说怎么样！',
  '我家试了三天，真的好多了，谢谢分享。',
];
