import type { KitDetail, KitList, KitQuestion, KitTopic, TopicList } from '@/page/kit/records';

import { perAccount } from '../accounts';
import { isMember } from '../bank';
import { ADVICE, KIT_CASES, type KitCase, KIT_TOPICS, WORRIES } from '../content/kits';
import { type Call, Refusal, type Replies } from '../frame';

/** As many pages as make a list worth scrolling. */
export const kits: KitCase[] = Array.from({ length: 4 }, (_none, round) =>
  KIT_CASES.map((kit) => ({ ...kit, id: kit.id + round * 100 })),
).flat();

const views = new Map(KIT_TOPICS.map(({ id }) => [id, 900 + ((id * 7919) % 40_000)]));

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

function questions(call: Call): KitList {
  const ages = call.text('age').split(',').filter(Boolean).map(Number);
  const isAsked = (age: number) => !ages.length || ages.includes(Math.min(age, 15));
  const topicID = Number(call.text('topic_id'));
  const found = kits.filter(({ age, id }) => isAsked(age) && (!topicID || id % 3 === topicID % 3));
  // The newest have the highest ids; the others come as they are read.
  const isNewest = call.number('order', 1) === 2;
  return { qes: call.pageOf(isNewest ? [...found].reverse() : found, 10) as KitQuestion[] };
}

const unlocked = perAccount(() => ({ left: 2, ids: new Set<number>() }));

const kitOf = (call: Call) => {
  const id = call.number('id');
  const kit = kits.find((one) => one.id === id);
  if (!kit) throw new Refusal('锦囊不存在');
  return kit;
};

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
    views.set(found.id, views.get(found.id)! + 1);
    return { topic: topic(call, found) };
  },

  '/silk_bag/v1/topic_question_detail': (call): KitDetail => {
    const kit = kitOf(call);
    const { left, ids } = unlocked(call.account);
    return {
      ...kit,
      summary: kit.summary || '每天抱着哄睡，会不会惯坏',
      parent_worry: WORRIES[(kit.id - 1) % WORRIES.length]!,
      context: ADVICE[(kit.id - 1) % ADVICE.length]!,
      relation_silk_bag: kits
        .filter((one) => one.summary && one.id !== kit.id && one.id < 100)
        .slice(kit.id % 5, (kit.id % 5) + 3)
        .map(({ id, summary: name }) => ({ id, name })),
      surplus_unlock_number: left,
      is_authority: ids.has(kit.id),
      is_vip: isMember(call.account),
    };
  },
  '/silk_bag/v1/topic_question_unlock': (call) => {
    const own = unlocked(call.account);
    const { id } = kitOf(call);
    if (!own.left) throw new Refusal('免费解锁次数已用完');
    if (!own.ids.has(id)) own.left--;
    own.ids.add(id);
    return {};
  },
};
