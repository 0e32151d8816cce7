/** The sample short videos. Those of one theme show the same film. */
export type TipTheme = 'calm' | 'talk' | 'study' | 'evening';

/**
 * One row of plans below, with its number. What the film teaches and who speaks aren't kept here
 * but found in FILMS by theme, so two tips of one theme differ only in id, name, age and courses.
 * The list of courses may be empty, as it is for tip 18.
 */
export type TipPlan = {
  id: number;
  name: string;
  /** 1 up to six years, 2 older. */
  age: 1 | 2;
  /**
   * The key into FILMS. That is a Record over TipTheme, so a new theme doesn't compile until it
   * has a film.
   */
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

/**
 * One number for all tips: neither TipPlan nor FILMS has a field for a length.
 */
export const TIP_SECONDS = 24;

// prettier-ignore
const plans: [name: string, age: 1 | 2, theme: TipTheme, courses: number[]][] = [
  ['孩子当众哭闹，第一句话说什么', 1, 'calm', [2, 17]],
  ['写作业前磨蹭，试试这个小约定', 2, 'study', [1]],
  ['睡前总说“再玩一会儿”怎么办', 1, 'evening', [13]],
  ['孩子想聊学校的事，怎样听下去', 2, 'talk', [3]],
  ['玩具被抢了，孩子哭着来找你', 1, 'calm', [10]],
  ['少催几句，让孩子坐到书桌前', 2, 'study', [6, 30]],
  ['吼完孩子以后，怎样说对不起', 1, 'talk', [38]],
  ['孩子怕黑不敢睡，怎样让他安心', 1, 'evening', [13]],
  ['孩子输了就哭，先别急着讲道理', 1, 'calm', [34]],
  ['一句话，把“你怎么又”换掉', 2, 'talk', [3]],
  ['订正错题总是拖，怎样陪他开始', 2, 'study', [11]],
  ['午觉醒来闹脾气，怎样接住他', 1, 'calm', [2]],
  ['孩子顶嘴时，你可以这样接', 2, 'talk', [4]],
  ['睡前故事听不够，怎样收尾', 1, 'evening', [5, 13]],
  ['背课文总走神，怎样陪他背完', 2, 'study', [6]],
  ['入园时不肯松手，怎样安慰他', 1, 'calm', [7]],
  ['孩子说“我不行”，别急着说你行', 2, 'talk', [18]],
  ['白天玩得太兴奋，晚上怎样静下来', 2, 'evening', []],
  ['刚开始练写字，怎样开个好头', 1, 'study', [39]],
  ['弟弟出生后，老大委屈了怎么陪', 1, 'calm', [10]],
  ['想和孩子谈手机，怎样说不吵架', 2, 'talk', [16]],
  ['考试前一晚睡不着，怎样陪他放松', 2, 'evening', [11]],
  ['边写边玩，怎样先做好一件事', 2, 'study', [6]],
  ['孩子急得要动手，怎样帮他慢下来', 1, 'calm', [2, 17]],
  ['爸爸刚下班，孩子抢着说话怎么听', 1, 'talk', [3]],
  ['半夜惊醒，先别开大灯', 1, 'evening', [13]],
  ['每天练琴都要催，换个办法开始', 2, 'study', [30]],
  ['被同学取笑了，回家怎样安慰他', 2, 'calm', [14]],
  ['怎样提要求，孩子听得进去', 1, 'talk', [3]],
  ['在外过夜睡不着，怎样陪他入睡', 1, 'evening', [13]],
  ['想让孩子每天读书，从哪里开始', 2, 'study', [40]],
  ['孩子害羞不叫人，别在旁边催', 1, 'calm', [31]],
];

/**
 * The id is the place in plans plus one: the first row is tip 1, the last is tip 32. Add new rows
 * at the end, since a row put in between gives every later tip another id.
 */
export const TIPS: readonly TipPlan[] = plans.map(([name, age, theme, courses], index) => ({
  id: index + 1,
  name,
  age,
  theme,
  courses,
}));
