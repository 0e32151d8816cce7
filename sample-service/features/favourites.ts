import type { FavoriteRecord } from '@/page/personal/favourites/records';

import { inDays } from '../accounts';
import type { Call, Replies } from '../frame';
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

export const replies: Replies = {
  '/collect/list': (call) => {
    const all = [...favouriteCourses(call), ...favouriteEpisodes(call)];
    return { list: call.pageOf(all.sort((one, other) => other.date - one.date)) };
  },
};
