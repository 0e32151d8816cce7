/** The recommended articles, the newest first. Each tells of one of the courses. */
export type ArticlePlan = { id: number; name: string; course: number };

const lines: [name: string, course: number][] = [
  ['孩子写作业拖拉，先别急着催：三个月后，我家书桌安静了', 1],
  ['每天十五分钟，孩子把书当成了朋友', 5],
  ['孩子在地上打滚的那三分钟，父母可以做什么', 2],
  ['爸爸在家玩的十个小游戏，一分钱也不用花', 8],
  ['把“你怎么又”换成“我看到”，家里的声音小了', 3],
  ['青春期的门为什么关上了？', 4],
  ['送孩子去幼儿园的第一周，哭的是谁', 7],
  ['老大说“你们只爱弟弟”，我们这样回答', 10],
  ['零花钱给多少才合适？听听五个家庭的做法', 12],
  ['睡前一小时的安排，让全家都睡得着', 13],
  ['孩子说被欺负了，先问这一句', 14],
  ['外婆带孩子，怎么商量才不伤感情', 15],
  ['和孩子一起写的手机约定，第一条是爸爸写的', 16],
];

export const ARTICLES: readonly ArticlePlan[] = lines.map(([name, course], index) => ({
  id: index + 1,
  name,
  course,
}));
