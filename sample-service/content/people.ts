/** Who teaches in the sample courses and lectures. Nobody here exists. */
type Lecturer = { id: number; name: string; title: string; intro: string };

const lecturers: [name: string, title: string, intro: string][] = [
  ['苏禾', '家庭教育指导师', '十二年一线家庭访谈经验，擅长把道理讲成家里就能做的小事。'],
  [
    '林知夏',
    '儿童心理咨询师',
    '专注三到九岁孩子的情绪与行为，相信每个哭闹背后都有一句没说完的话。',
  ],
  ['顾南乔', '亲子沟通讲师', '两个孩子的妈妈，研究“怎么说孩子才愿意听”。'],
  ['程一诺', '学习习惯辅导师', '曾任小学班主任，陪伴过上千名孩子建立自己的学习节奏。'],
  ['沈予安', '青少年成长导师', '长期陪伴青春期家庭，主张先连接、再引导。'],
  ['陆明朗', '父亲课堂主理人', '帮爸爸们找到和孩子相处的入口，办法都很轻松。'],
  ['叶青禾', '早期阅读推广人', '走访过两百多所幼儿园，为孩子挑书，也教父母读书。'],
  ['许望舒', '婚姻家庭咨询师', '关注孩子成长中的夫妻关系和隔代养育。'],
];

export const LECTURERS: readonly Lecturer[] = lecturers.map(([name, title, intro], index) => ({
  id: index + 1,
  name,
  title,
  intro,
}));

export const lecturerOf = (id: number) => LECTURERS[(id - 1) % LECTURERS.length]!;

/** Other parents who write, each with the number of a face that suits the name. */
const parents: [name: string, face: number][] = [
  ['小满妈妈', 11],
  ['豆豆爸', 15],
  ['晚风和茶', 24],
  ['糖糖的麻麻', 23],
  ['一颗青柠', 25],
  ['阳台种菜的爸爸', 18],
  ['果果妈', 29],
  ['慢慢来的林妈', 42],
  ['安安外婆', 38],
  ['三月的雨', 33],
  ['两只小熊的妈', 36],
  ['早起跑步的老徐', 27],
  ['米粒妈咪', 49],
  ['向日葵妈妈', 57],
  ['桐桐爸爸', 12],
  ['书桌前的猫', 31],
  ['夏天的西瓜皮', 51],
  ['乐乐妈在路上', 68],
];

/** No account has such an id; its last three digits are the face. */
const PARENTS = parents.map(([name, face], place) => ({
  id: 1_000_000 + face,
  name,
  role: [0, 2, 0, 4, 3][place % 5],
}));

/** The parent with a name, or any by number. */
export const parentOf = (who: string | number) =>
  typeof who === 'string'
    ? PARENTS.find(({ name }) => name === who)!
    : PARENTS[who % PARENTS.length]!;
