/** Questions for the tests: the right options by place. */
export type QuizPlan = { name: string; options: string[]; right: number[] };

export const QUESTIONS: readonly QuizPlan[] = [
  {
    name: '孩子大哭的时候，先做什么？',
    options: ['讲清楚道理', '说出他的感受，陪他安静下来', '马上满足他', '走开，等他哭完'],
    right: [1],
  },
  {
    name: '哪些做法能帮孩子自己开始写作业？',
    options: [
      '固定的时间和地点',
      '先做一件五分钟能完成的',
      '坐在旁边一直提醒',
      '做完第一项就喝口水',
    ],
    right: [0, 1, 3],
  },
  {
    name: '和孩子约定看屏幕的时间，怎样更有效？',
    options: ['大人定好，贴在墙上', '一起商量，大人先做到', '看情况再说'],
    right: [1],
  },
  {
    name: '哪些话会让孩子更愿意说下去？',
    options: ['“然后呢？”', '“我早就告诉过你。”', '“你当时心里怎么想？”', '“这有什么好哭的。”'],
    right: [0, 2],
  },
  {
    name: '孩子说“我不行”，可以怎样回应？',
    options: ['“你怎么会不行！”', '“哪一步最难？我们一起看看。”', '“那就别做了。”'],
    right: [1],
  },
];
