import { MembershipLevel } from '@/core/types';

import type { Account } from '../accounts';
import type { ExpertAnswerPlan } from './experts';

/** What the weeks of 每周答疑 are about, in turn, and how a parent asks about it. */
const WEEKLY: readonly { title: string; question: string }[] = [
  {
    title: '作业写到九点半',
    question: '孩子每天作业都写到九点半，我坐在旁边催，越催越慢，该怎么办？',
  },
  {
    title: '早上出门要催三遍',
    question: '从起床到出门，我一着急声音就大，孩子反而更慢。怎样让早上轻松一点？',
  },
  {
    title: '一输就不玩了',
    question: '下棋一输就把棋子推开，说再也不玩了。要不要故意让着孩子？',
  },
  {
    title: '放学回家什么都不说',
    question: '问起学校里的事，总是一句“忘了”。怎样问，孩子才愿意多说几句？',
  },
  {
    title: '关灯以前总要再玩一会儿',
    question: '说好九点关灯，每晚都拖到十点。规则怎么定，才守得住？',
  },
];

export const topicOf = (week: number) => WEEKLY[week % WEEKLY.length]!;

/** What a member asked the experts in private, and how many days ago the answer came. */
type PrivateAnswer = ExpertAnswerPlan & { days: number };

const privateAnswers: PrivateAnswer[] = [
  {
    id: 1004,
    days: 37,
    summary: '书包总是丢三落四，要不要替孩子检查',
    content:
      '上了小学以后，水壶、作业本、红领巾轮着忘在学校。\n我每晚替她检查一遍，第二天还是会少一样。不替她收，又怕老师批评她。',
    age: 7,
    tag: 11,
    expert: 4,
    answer:
      '<div><b>让书包自己“会说话”，您就不用替她记。</b></div><div>和她一起画一张小卡片，只画三样：水壶、作业本、红领巾，贴在书包盖的里面。合上书包以前，请她照着卡片点一遍，您在旁边听就好。</div><div>忘了一样，先不送去学校。晚上问她：“明天怎样才想得起来？”她自己想出来的办法，比您提醒十遍记得牢。</div>',
  },
  {
    id: 1002,
    days: 81,
    summary: '最好的朋友和别人玩了，她很难过',
    content:
      '放学路上她突然说：“她不和我好了。”问了半天，原来是课间好朋友和别的同学跳绳，没有叫她。我说“你也去跳呀”，她就哭了。',
    age: 7,
    tag: 12,
    expert: 2,
    answer:
      '<div><b>她要的先不是办法，是有人知道她难过。</b></div><div>可以说：“你在旁边等她叫你，她没有叫，心里空空的吧？”说完停一停，让她靠一会儿。</div><div>等她平静了，再陪她练一句话：“我也想跳，可以加我一个吗？”您演同学，她来说，演成“可以”，也演一次“等一下”。这样明天不管听到哪一句，她都有准备。</div>',
  },
];

/** Only who was a member before today has asked before. */
export const privateAnswersFor = ({ kind }: Account) =>
  kind.vip === MembershipLevel.none ? [] : privateAnswers;
