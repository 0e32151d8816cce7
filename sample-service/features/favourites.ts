/*
 * Lists what a user has marked as a favourite, courses and episodes together, newest first. Both
 * kinds are brought to one record shape, in which type 1 is a course and type 2 an episode.
 */
import type { FavoriteRecord } from '@/page/personal/favourites/records';

import { EPISODES } from '../content/episodes';
import type { Call, Replies } from '../frame';
import { courseEntry, courseOf, favouriteEpisodes, favourites } from './course';
import { episodeEntry } from './series';

function favouriteCourses(call: Call): FavoriteRecord[] {
  return [...favourites(call.account)].map(([id, date]) => {
    const { name, thumb = '', time_desc, age_group_new } = courseEntry(call, courseOf(id));
    return { target_id: id, type: 1, name, thumb, desc: time_desc, age_group_new, date };
  });
}

const episodes = (call: Call): FavoriteRecord[] =>
  [...favouriteEpisodes(call.account)].map(([id, date]) => {
    // Episodes are found by position: id 1 stands at index 0.
    const { name, thumb } = episodeEntry(call, EPISODES[id - 1]!);
    return { target_id: id, type: 2, name, thumb, date };
  });

export const replies: Replies = {
  '/collect/list': (call) => {
    const all = [...favouriteCourses(call), ...episodes(call)];
    // Sorting has to come before paging, or each page would be in order only within itself. It
    // works in place, on an array made just for this request.
    return { list: call.pageOf(all.sort((one, other) => other.date - one.date)) };
  },
};
