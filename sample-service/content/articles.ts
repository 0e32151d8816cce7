/** The recommended articles, the newest first. Each tells of one of the courses. */
export type ArticlePlan = { id: number; name: string; course: number };

const lines: [name: string, course: number][] = [
  ['孩子写作业拖拉，先别急着催', 1],
  ['每天十五分钟，和孩子一起读书', 5],
  ['孩子在地上打滚的那三分钟，父母可以做什么', 2],
  ['不用买玩具，爸爸也能陪孩子玩起来', 8],
  ['少说“你怎么又”，多说看见的', 3],
  ['青春期的门关上以后，怎样留一条缝', 4],
  ['入园前后，怎样和孩子好好告别', 7],
  ['家有两个孩子，怎样让老大也被看见', 10],
  ['第一次给孩子零花钱，从哪里开始', 12],
  ['睡前一小时，怎样安排更省力', 13],
  ['孩子说被欺负了，先相信他', 14],
  ['外婆带孩子，怎么商量才不伤感情', 15],
  ['和孩子一起定手机约定，大人也要遵守', 16],
];

export const ARTICLES: readonly ArticlePlan[] = lines.map(([name, course], index) => ({
  id: index + 1,
  name,
  course,
}));
