/** The sample short videos. Those of one theme show the same film. */
export type TipTheme = 'calm' | 'talk' | 'study' | 'evening';

export type TipPlan = {
  id: number;
  name: string;
  /** 1 up to six years, 2 older. */
  age: 1 | 2;
  theme: TipTheme;
  /** The courses that go on where it ends. */
  courses: number[];
};

/** What the films teach, in three steps, and who speaks. */
export const FILMS: Record<TipTheme, { steps: [string, string, string]; lecturer: number }> = {
  calm: { steps: ['蹲下来，看着他', '说出他的感受', '再一起想办法'], lecturer: 2 },
  talk: { steps: ['放下手里的事', '听完，不打断', '用“我”来开头'], lecturer: 3 },
  study: { steps: ['约好开始的时间', '一次只做一件事', '做完先夸过程'], lecturer: 4 },
  evening: { steps: ['先把灯调暗', '讲同一个故事', '陪他慢慢呼吸'], lecturer: 1 },
};

export const TIP_SECONDS = 24;

// prettier-ignore
const plans: [name: string, age: 1 | 2, theme: TipTheme, courses: number[]][] = [
  ['孩子当众哭闹，第一句话说什么', 1, 'calm', [2, 17]],
  ['写作业前磨蹭，试试这个小约定', 2, 'study', [1]],
  ['睡前总说“再玩一会儿”怎么办', 1, 'evening', [13]],
  ['孩子不愿意聊学校的事，换个问法', 2, 'talk', [3, 22]],
  ['玩具被抢了，要不要帮他抢回来', 1, 'calm', [10]],
  ['五分钟，让孩子自己坐到书桌前', 2, 'study', [6, 30]],
  ['吼完孩子以后，怎样说对不起', 1, 'talk', [38]],
  ['怕黑不是胆小，陪他认识夜晚', 1, 'evening', []],
  ['输了就哭：教孩子面对“没赢”', 1, 'calm', [34]],
  ['一句话，把“你怎么又”换掉', 2, 'talk', [28]],
  ['错题越改越多，先停下来做这步', 2, 'study', [11]],
  ['午觉起来闹脾气，抱多久才够', 1, 'calm', []],
  ['孩子顶嘴时，你可以这样接', 2, 'talk', [4]],
  ['讲故事讲到一半，他睡着了吗', 1, 'evening', [5]],
  ['背课文背不下来？让身体帮忙', 2, 'study', []],
  ['入园第一周，门口怎样说再见', 1, 'calm', [7]],
  ['孩子说“我不行”，别急着说你行', 2, 'talk', [18]],
  ['周末赖床，要不要叫醒他', 2, 'evening', []],
  ['写字慢的孩子，先别催快一点', 1, 'study', [39]],
  ['弟弟出生后，老大变黏人了', 1, 'calm', [10]],
  ['收手机的那一刻，怎样不吵架', 2, 'talk', [16]],
  ['考试前一晚，家里安静十分钟', 2, 'evening', [11, 35]],
  ['做题粗心，其实有三种原因', 2, 'study', []],
  ['孩子咬人，不一定是生气', 1, 'calm', []],
  ['爸爸下班后的第一个十分钟', 1, 'talk', [8]],
  ['半夜惊醒，先别开大灯', 1, 'evening', [13]],
  ['兴趣班想放弃，先问这个问题', 2, 'study', []],
  ['被同学取笑了，回家怎么说', 2, 'calm', [14]],
  ['怎样夸，孩子听得进去', 1, 'talk', [28]],
  ['洗漱拖拉？把步骤画在墙上', 1, 'evening', [9]],
  ['读课外书，要不要写读后感', 2, 'study', [40]],
  ['孩子害羞不叫人，别在旁边催', 1, 'calm', [31]],
];

export const TIPS: readonly TipPlan[] = plans.map(([name, age, theme, courses], index) => ({
  id: index + 1,
  name,
  age,
  theme,
  courses,
}));
