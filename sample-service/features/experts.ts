/*
 * Answers the client's requests about experts: their profiles, the questions they have answered,
 * and what a user does with an answer. Questions come from a public list and from the account's
 * private answers; answerOf looks in both and refuses any other id, and record gives them the
 * shape that lists and the detail page share. Two maps per account hold the state: the answers
 * shared, which opens them to non-members, and the verdicts given. Questions still waiting come
 * from expertAsking.
 */
import type {
  ExpertAnswerEntry,
  ExpertColumnData,
  ExpertProfile,
  ExpertQuestionDetailRecord,
  ExpertQuestionRecord,
  ExpertShareInfo,
  ExpertTopData,
  MemberInfo,
} from '@/page/expert/records';

import { type Account, perAccount, webTokenOf } from '../accounts';
import { isMember, vipOf } from '../bank';
import {
  EXPERT_ANSWERS,
  EXPERT_TAGS,
  type ExpertAnswerPlan,
  EXPERTS,
  SURROUNDINGS,
} from '../content/experts';
import { privateAnswersFor } from '../content/memberQuestions';
import { LECTURERS, lecturerOf, parentOf } from '../content/people';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { writerOf } from './authors';
import { roundFor, waitingFor } from './expertAsking';
import { readMessage } from './messages';
import { myselfOf } from './personal';

/** Seconds of the tune that every recorded answer plays. */
const ANSWER_SECONDS = 39;
/**
 * An id for no real tag. withHot offers it to the client at the head of each group, and feed
 * recognises it when it comes back as tag_id.
 */
const HOT = -1;
/** Lets members into their WeChat group. */
const ASSISTANT = 'venlora-zhushou';

/**
 * The keys are the age groups that the client sends, the same 1 and 2 that top hands out as
 * options.
 */
const GROUPS = { 1: EXPERT_TAGS.zero, 2: EXPERT_TAGS.six };
/**
 * Looks through both age groups. A plan's tag must stand in one of them, or reading the name
 * throws.
 */
const tagName = (wanted: number) =>
  Object.values(GROUPS)
    .flat()
    .find(({ id }) => id === wanted)!.name;

/**
 * Answers whose id divides by 3 are text only: 3, 6, 9. The others have a recording.
 */
const isAudio = ({ id }: ExpertAnswerPlan) => id % 3 !== 0;
/**
 * Free are the ids 2, 9, 16 and so on. Being free and having a recording are independent: 9 is
 * free, yet text only.
 */
const isFree = ({ id }: ExpertAnswerPlan) => id % 7 === 2;
const audio = (call: Call, plan: ExpertAnswerPlan) =>
  isAudio(plan) ? call.address('/media/files/melody.m4a') : '';
/** Schoolchildren are in none of the stages that the client names. */
const stageOf = ({ age }: ExpertAnswerPlan) => (age < 3 ? 0 : age < 6 ? 1 : undefined);
/**
 * A public question gets a parent derived from its id. One that is not public can only be the
 * user's own, so it shows the user.
 */
const asker = (call: Call, { id }: ExpertAnswerPlan) =>
  EXPERT_ANSWERS.some((one) => one.id === id) ? writerOf(call, parentOf(id * 5)) : myselfOf(call);

/** What stands in no list is for its asker alone. */
function answerOf({ account }: Call, id: number): ExpertAnswerPlan {
  // Only the caller's private answers are joined in, so the private question of another account
  // gets the same refusal as an id that doesn't exist.
  const found = [...EXPERT_ANSWERS, ...privateAnswersFor(account)].find((one) => one.id === id);
  if (!found) throw new Refusal('该问题不存在');
  return found;
}

const record = (call: Call, plan: ExpertAnswerPlan): ExpertQuestionRecord => ({
  id: plan.id,
  qus_content: plan.content,
  summary: plan.summary,
  child_age: plan.age,
  child_stage: stageOf(plan),
  tags: [tagName(plan.tag)],
  questioner_info: asker(call, plan),
  link: audio(call, plan),
  expert_name: lecturerOf(plan.expert).name,
  is_free: isFree(plan),
  status: 0,
});

/** The answers that an account has shared, with the day on which it did. */
const shared = perAccount(() => new Map<number, string>());
/**
 * The calendar day in the server's local time, as text that can be compared. It changes at
 * midnight, not 24 hours after a share.
 */
const today = () => new Date().toDateString();
/**
 * Allows a new unlock while fewer than five answers are shared and none of them today. With four
 * shared up to yesterday, one more is allowed, and after that no other.
 */
const mayUnlock = (account: Account) => {
  const days = [...shared(account).values()];
  return days.length < 5 && !days.includes(today());
};
/**
 * From the question's id to the verdict; 0 stands for one that was withdrawn.
 */
const verdicts = perAccount(() => new Map<number, number>());

/**
 * Builds on the list record and adds the answer, the expert and what this account may do. The
 * message is marked through readMessage before the id is looked up, so that happens even if the
 * question is then refused.
 */
function detail(call: Call): ExpertQuestionDetailRecord {
  readMessage(call);
  const plan = answerOf(call, call.number('id'));
  const { account } = call;
  const { name, title } = lecturerOf(plan.expert);
  // Membership, a free answer or an earlier share is each enough to open it.
  const isOpen = isMember(account) || isFree(plan) || shared(account).has(plan.id);
  // Spreading false adds nothing, so the fields on surroundings appear for this one question only.
  const isLongForm = plan.id === SURROUNDINGS.question;
  // Recorded answers with an odd id come without text: 5 has sound only, 4 has both, and 3 keeps
  // its text because it has no recording.
  return {
    ...record(call, plan),
    content: plan.content,
    ...(isLongForm && {
      family_member: [3],
      physical_environment: SURROUNDINGS.physical,
      cultural_environment: SURROUNDINGS.cultural,
      psychological_environment: SURROUNDINGS.psychological,
    }),
    respondent_info: {
      avatar: call.address(`/media/avatar/${plan.expert}.png`),
      name,
      level: EXPERTS[plan.expert - 1]!.level || '专家',
      desc: title,
    },
    link_duration: ANSWER_SECONDS,
    link_access: isOpen,
    ans_content: isAudio(plan) && plan.id % 2 ? '' : plan.answer,
    unlock_access: mayUnlock(account),
    appraise: verdicts(account).get(plan.id) ?? 0,
  };
}

function appraise(call: Call) {
  const { id } = answerOf(call, call.number('id'));
  const aim = call.number('aim');
  const isSet = call.number('type') === 1;
  // A verdict can be withdrawn only by naming the one that is in force.
  if (!isSet && verdicts(call.account).get(id) !== aim) throw new Fault('nothing to withdraw');
  // Withdrawing stores 0, which detail also reports for a question never judged.
  verdicts(call.account).set(id, isSet ? aim : 0);
  return { ret: true };
}

function countShare(call: Call) {
  const { id } = answerOf(call, call.number('qus_id'));
  const { account } = call;
  // An answer already shared passes without regard to the limits, so only new ones can be refused.
  if (!shared(account).has(id) && !mayUnlock(account))
    throw new Refusal('今天的解锁次数已用完，明天再来吧');
  // The map holds one day for each answer, so sharing it again replaces the day and doesn't count
  // towards the five.
  shared(account).set(id, today());
}

/**
 * The tag chooses among three selections: HOT gives the odd ids of the age group, 0 the whole age
 * group, and any other tag its own questions without looking at the age group.
 */
function feed(call: Call): { list: ExpertQuestionRecord[] } {
  const tags = GROUPS[call.number('age_group') as 1 | 2];
  const wanted = call.number('tag_id');
  const shown = EXPERT_ANSWERS.filter(({ id, tag }) =>
    wanted === HOT
      ? id % 2 && tags.some((one) => one.id === tag)
      : wanted
        ? tag === wanted
        : tags.some((one) => one.id === tag),
  );
  return { list: call.pageOf(shown).map((plan) => record(call, plan)) };
}

/**
 * EXPERTS is read by position, so lecturer 1 must stand at index 0, and both lists must keep the
 * same order. The second line of the description is the intro up to its first Chinese comma or
 * full stop.
 */
const short = (call: Call, id: number): ExpertProfile => {
  const { name, title, intro } = lecturerOf(id);
  const { level, expertise } = EXPERTS[id - 1]!;
  return {
    id,
    name,
    level,
    avatar: call.address(`/media/avatar/${id}.png`),
    avatar2: call.address(`/media/portrait/${id}.png`),
    desc_l: [title, intro.split(/[，。]/)[0]!],
    expertise,
  };
};

function profile(call: Call): { info: ExpertProfile } {
  const id = call.number('id');
  // Checked before anything is unpacked: an id outside the list finds no entry and would otherwise
  // throw a plain error.
  if (!EXPERTS[id - 1]) throw new Refusal('该专家不存在');
  const { ages: age, belief, style, experience } = EXPERTS[id - 1]!;
  const { name, intro } = lecturerOf(id);
  const answers = EXPERT_ANSWERS.filter((plan) => plan.expert === id);
  // Up to five answers that have a summary. The count in the text below includes those without
  // one.
  const example = answers
    .filter(({ summary }) => summary)
    .slice(0, 5)
    .map((plan) => ({
      id: plan.id,
      summary: plan.summary,
      ans_audio_duration: isAudio(plan) ? ANSWER_SECONDS : 0,
    }));
  const own = [intro, `在Venlora，${name}已经回答了${answers.length}位家长的提问。`];
  return { info: { ...short(call, id), age, belief, style, experience, example, profile: own } };
}

function answersOf(call: Call): { num: number; list: ExpertAnswerEntry[] } {
  const id = call.number('id');
  const all = EXPERT_ANSWERS.filter(({ expert }) => expert === id);
  // The number covers all of the expert's answers, while the list holds just the requested page.
  return {
    num: all.length,
    list: call.pageOf(all).map((plan) => ({
      qes: { id: plan.id, content: plan.content, summary: plan.summary, child_age: plan.age },
      ask: asker(call, plan),
      auth: { link: audio(call, plan), is_free: isFree(plan) },
      ans: { name: lecturerOf(id).name },
    })),
  };
}

/**
 * Makes a new array, so the shared tag lists stay without the extra entry.
 */
const withHot = (tags: { id: number; name: string }[]) => [{ id: HOT, name: '热门' }, ...tags];

/**
 * The keys under options must match those of options_two, since they name the tag list of each age
 * group.
 */
const top = (call: Call): ExpertTopData => ({
  info: roundFor(call),
  user_info: { vip: vipOf(call.account) },
  stat: { all_num: EXPERT_ANSWERS.length },
  expert_list: LECTURERS.map(({ id }) => short(call, id)),
  options: [
    { id: 1, key: 'zero' },
    { id: 2, key: 'six' },
  ],
  options_two: { zero: withHot(EXPERT_TAGS.zero), six: withHot(EXPERT_TAGS.six) },
});

/**
 * Waiting questions stand before answered ones. They are joined before paging, so a page can hold
 * both kinds.
 */
function ownQuestions(call: Call) {
  const { account } = call;
  const answered = privateAnswersFor(account).map((plan) => record(call, plan));
  return {
    list: call.pageOf([...waitingFor(call), ...answered]),
    user_info: { vip: vipOf(account) },
    srv_tip: '专家会在每期提问结束后的一周内回答，回答好了会在消息里告诉您。',
  };
}

export const replies: Replies = {
  '/expert/v1/top': top,
  '/expert/v1/own_questions': ownQuestions,
  '/expert/v1/questions': feed,
  '/expert/v1/search': (call) => {
    const wanted = call.text('keyword');
    const found = EXPERT_ANSWERS.filter((one) => (one.summary + one.content).includes(wanted));
    return {
      list: call.pageOf(found).map((plan) => record(call, plan)),
      user_info: { vip: vipOf(call.account) },
    };
  },
  '/expert/v1/experts': (call) => ({ list: LECTURERS.map(({ id }) => short(call, id)) }),
  '/expert/v1/expert': profile,
  '/expert/v1/expertAns': answersOf,
  '/expert/v1/question_info': detail,
  '/expert/v2/follow_qus': (call) => {
    // Called for its refusal alone; nothing is stored.
    answerOf(call, call.number('qus_id'));
  },
  '/expert/v1/appraise': appraise,
  '/expert/v1/share_count_incr': countShare,
  '/column/exDetail': (call): ExpertColumnData => {
    // Even ids are free: 2 gives 1, and 3 gives 0.
    const id = call.number('id');
    const page = `/wap/article?id=${id}&us=${webTokenOf(call.account)}`;
    return {
      info: { app_url: call.address(page), is_free: id % 2 ? 0 : 1 },
      is_vip: isMember(call.account),
      name: call.account.nick,
      sns_wx: ASSISTANT,
    };
  },
  '/newpersonal/info': ({ account }): MemberInfo => ({
    is_vip: isMember(account),
    is_blue: !!account.kind.referral,
  }),
  '/expert/v1/share_info': (call): ExpertShareInfo => {
    const plan = answerOf(call, call.number('qus_id'));
    // The page has a query of its own, so it is encoded to travel whole as the text of the QR
    // code.
    const page = encodeURIComponent(call.address(`/wap/?expert=${plan.id}`));
    return {
      user: myselfOf(call),
      qus_summary: plan.summary,
      qus_tags: [tagName(plan.tag)],
      wechat_qr_code: call.address(`/media/qr/expert.png?text=${page}`),
      show_unlock_tip: !isMember(call.account),
    };
  },
};
