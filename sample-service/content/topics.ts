/** What lists of courses can be asked for by: a topic is made of the categories that belong to it. */
export type Topic = { id: number; name: string; age: 1 | 2; categories: string[] };

/**
 * Ids count up from first in the order the names are written: topics(21, 2, …) makes 作业拖拉 21 and
 * 叛逆顶嘴 22. The younger list takes 1 to 8, so it can grow to twenty names before it runs into the
 * second. A name written as a whole number would jump to the front, as such keys come first in an
 * object.
 */
const topics = (first: number, age: 1 | 2, names: Record<string, string[]>): Topic[] =>
  Object.entries(names).map(([name, categories], index) => ({
    id: first + index,
    name,
    age,
    categories,
  }));

/** Common questions of parents. */
export const QUESTIONS_BY_AGE = [
  ...topics(1, 1, {
    爱发脾气: ['情绪管理'],
    '不肯睡、不好好吃': ['生活自理'],
    入园哭闹: ['入园适应'],
    不听话: ['亲子沟通'],
    胆小怕生: ['品格培养'],
    不爱看书: ['阅读启蒙'],
    二胎和老人: ['家庭关系'],
    在家玩什么: ['早期启蒙', '父亲课堂'],
  }),
  ...topics(21, 2, {
    作业拖拉: ['学习习惯'],
    叛逆顶嘴: ['青春期', '亲子沟通'],
    一家人谈不拢: ['家庭关系'],
    不敢说不敢试: ['品格培养'],
    不爱阅读: ['阅读启蒙'],
    难过和发火: ['情绪管理'],
  }),
];

/** Courses under a cover of their own. */
type Collection = { id: number; name: string; about: string; courses: number[] };

/**
 * Courses are listed by id, and one may be in several collections: 19, 27 and 36 are in both 3 and
 * 4. These ids are counted apart from those of the topics, so 1 is a collection here and a topic
 * above.
 */
export const COLLECTIONS: Collection[] = [
  {
    id: 1,
    name: '每周讲堂',
    about: '每周一节，讲一个正在发生的家庭难题。不分年龄，听完就能用。',
    courses: [38, 22, 15, 10, 16, 29, 37, 12],
  },
  {
    id: 2,
    name: '生活习惯',
    about: '吃饭、睡觉、收拾玩具和书包：把每天都要做的事，变成孩子自己的事。',
    courses: [9, 13, 24, 39],
  },
  {
    id: 3,
    name: '家庭游戏',
    about: '客厅就是游乐场，十分钟的游戏胜过一个小时的说教。',
    courses: [8, 19, 27, 36],
  },
  {
    id: 4,
    name: '趣味知识',
    about: '和孩子一起好奇：树、虫子、面粉、声音，还有心情，里面都藏着小知识。',
    courses: [27, 19, 36, 17],
  },
  {
    id: 5,
    name: '主动学习',
    about: '作业、考试和时间安排，帮孩子找回学习的主动权。',
    courses: [1, 6, 11, 30, 33, 21],
  },
  {
    id: 6,
    name: '校园内外',
    about: '朋友、老师和同学，学校里的事回家怎么聊。',
    courses: [14, 18, 23, 25],
  },
  {
    id: 7,
    name: '亲子沟通',
    about: '顶嘴、撒谎、不说话的背后，是没有说出口的话。',
    courses: [4, 28, 16, 38],
  },
];
