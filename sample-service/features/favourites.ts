import type { AskRecord, FavoriteRecord } from '@/page/personal/favourites/records';

import { type Account, inDays, perAccount } from '../accounts';
import { QUESTIONS } from '../content/questions';
import { type Call, Fault, type Replies } from '../frame';
import { courseEntry, courseOf, favourites } from './course';

/** Episodes of a video series, which nobody can drop yet. */
const EPISODES = [
  { target_id: 12, name: '下雨天，去踩水吧', cover: 61 },
  { target_id: 41, name: '一家人的星期天早餐', cover: 74 },
];

function favouriteCourses(call: Call): FavoriteRecord[] {
  return [...favourites(call.account)].map(([id, date]) => {
    const { name, thumb = '', time_desc, age_group_new } = courseEntry(call, courseOf(id));
    return { target_id: id, type: 1, name, thumb, desc: time_desc, age_group_new, date };
  });
}

const favouriteEpisodes = ({ account, address }: Call): FavoriteRecord[] =>
  (favourites(account).size ? EPISODES : []).map(({ cover, ...episode }, index) => ({
    ...episode,
    type: 2,
    thumb: address(`/media/cover/${cover}.png`),
    date: inDays(-4 - index * 9),
  }));

/** Who joined only lately cares about no question yet. */
const cares = perAccount(
  ({ kind }: Account) => new Set(kind.days < 30 ? [] : QUESTIONS.map(({ id }) => id)),
);

const askRecord = (call: Call, id: number): AskRecord => {
  const { title, content } = QUESTIONS.find((question) => question.id === id)!;
  return {
    id,
    ask_user_id: 200_000 + id,
    title,
    content,
    thumb: id % 4 === 2 ? call.address(`/media/cover/${id + 80}.png`) : '',
    num_care: 3 + ((id * 37) % 120),
    num_ans: (id * 7) % 23,
  };
};

export const replies: Replies = {
  '/collect/list': (call) => {
    const all = [...favouriteCourses(call), ...favouriteEpisodes(call)];
    return { list: call.pageOf(all.sort((one, other) => other.date - one.date)) };
  },

  '/qanda/mycare': (call) => ({
    list: call.pageOf([...cares(call.account)]).map((id) => askRecord(call, id)),
  }),

  // Takes a care back, or gives it where there was none.
  '/qanda/care': (call) => {
    const id = call.number('ask_id');
    if (call.number('ask_user_id') !== 200_000 + id) throw new Fault('another parent asked this');
    const cared = cares(call.account);
    const active = !cared.delete(id);
    if (active) cared.add(id);
    return { active };
  },
};
