/*
 * Serves the kits, which are cases of parents' worries with advice, and the topics that group
 * them. Lists carry a short entry, while the detail adds the worry, the advice and related cases.
 * View counts are kept for all accounts together, free unlocks for each account by itself; both
 * live in memory. Topics and kits are looked up through helpers that refuse an unknown id.
 */
import type { KitDetail, KitList, KitQuestion, KitTopic, TopicList } from '@/page/kit/records';

import { perAccount } from '../accounts';
import { isMember } from '../bank';
import { KIT_CASES, KIT_TOPICS, type KitCase } from '../content/kits';
import { type Call, Refusal, type Replies } from '../frame';

/** The topics stand in the order in which they are read. */
const views = new Map(KIT_TOPICS.map(({ id }) => [id, Math.floor(93_871 / (id + 1))]));

/**
 * The covers of topics are numbered from their id plus 10: topic 3 shows cover/13.png.
 */
const topic = (call: Call, { id, name, introduction }: (typeof KIT_TOPICS)[number]): KitTopic => ({
  id,
  name,
  introduction,
  image: call.address(`/media/cover/${id + 10}.png`),
  views: views.get(id)!,
});

const topicOf = (id: number) => {
  const found = KIT_TOPICS.find((one) => one.id === id);
  if (!found) throw new Refusal('话题不存在');
  return found;
};

/** A case as lists carry it: without the advice. */
export const kitEntry = ({ id, age, sex, summary, episode }: KitCase): KitQuestion => ({
  id,
  age,
  sex,
  summary,
  episode,
});

function questions(call: Call): KitList {
  // Empty pieces are dropped before the conversion, because Number would turn them into age 0. A
  // real '0' is a non-empty text and stays, so "0,3," gives 0 and 3. No ages at all means no
  // filter.
  const ages = call.text('age').split(',').filter(Boolean).map(Number);
  // 15 asks for all from fourteen on.
  const isAsked = (age: number) =>
    !ages.length || ages.includes(age) || (age >= 14 && ages.includes(15));
  // A missing topic becomes 0 and filters nothing; an unknown one is refused. Cases name their
  // topics in words, so the id has to be turned into the name first.
  const topicID = Number(call.text('topic_id'));
  const about = topicID && topicOf(topicID).name;
  const found = KIT_CASES.filter(
    ({ age, topics }) => isAsked(age) && (!about || topics.includes(about)),
  );
  // The newest have the highest ids; the others come as they are read.
  const isNewest = call.number('order', 1) === 2;
  // Reversed before paging, so that the first page starts with the highest id. toReversed makes a
  // copy.
  return { qes: call.pageOf(isNewest ? found.toReversed() : found, 10).map(kitEntry) };
}

/**
 * Each account starts with two free unlocks and remembers the kits opened with them.
 */
const unlocked = perAccount(() => ({ left: 2, ids: new Set<number>() }));

const kitOf = (call: Call) => {
  const id = call.number('id');
  const kit = KIT_CASES.find((one) => one.id === id);
  if (!kit) throw new Refusal('锦囊不存在');
  return kit;
};

/** Cases about the same, of children nearest in age. */
const relatedTo = ({ id, age, topics }: KitCase) =>
  KIT_CASES.filter((one) => one.id !== id && one.topics.some((name) => topics.includes(name)))
    .sort((one, other) => Math.abs(one.age - age) - Math.abs(other.age - age))
    .slice(0, 3);

export const replies: Replies = {
  '/column/v1/silk_qes_list': questions,
  '/column/v1/silk_hot_topic': (call): TopicList => ({
    topic: KIT_TOPICS.slice(0, 4).map((one) => topic(call, one)),
  }),
  '/column/v1/silk_topic_list': (call): TopicList => ({
    topic: call.pageOf(KIT_TOPICS, 10).map((one) => topic(call, one)),
  }),
  '/column/v1/silk_topic_info': (call): { topic: KitTopic } => {
    const found = topicOf(call.number('topic_id'));
    // Counted before the topic is built, so the reply includes this view. Topic 1 starts at 46,935
    // and first shows 46,936 here.
    views.set(found.id, views.get(found.id)! + 1);
    return { topic: topic(call, found) };
  },

  '/silk_bag/v1/topic_question_detail': (call): KitDetail => {
    const kit = kitOf(call);
    const { left, ids } = unlocked(call.account);
    return {
      ...kitEntry(kit),
      parent_worry: kit.worry,
      context: kit.advice,
      relation_silk_bag: relatedTo(kit).map(({ id, summary: name }) => ({ id, name })),
      surplus_unlock_number: left,
      is_authority: ids.has(kit.id),
      is_vip: isMember(call.account),
    };
  },
  '/silk_bag/v1/topic_question_unlock': (call) => {
    const own = unlocked(call.account);
    const { id } = kitOf(call);
    if (!own.left) throw new Refusal('免费解锁次数已用完');
    // A kit already opened costs nothing more. The id must be added after this check, or no unlock
    // would ever be counted.
    if (!own.ids.has(id)) own.left--;
    own.ids.add(id);
    return {};
  },
};
