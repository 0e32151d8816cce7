import type { ColumnDetailData, ColumnHomeData, ColumnShare } from '@/page/live/series/records';

import { isMember } from '../bank';
import { type EpisodePlan, EPISODES } from '../content/episodes';
import { type Call, Fault, Refusal, type Replies, Stream } from '../frame';
import { deedsOf, did } from '../history';
import { playlist } from '../media/stream';
import { courseEntry, courseOf, favouriteEpisodes } from './course';

export function episodeOf(id: number): EpisodePlan {
  const episode = EPISODES.find((one) => one.id === id);
  if (!episode) throw new Refusal('节目不存在');
  return episode;
}

const viewsOf = ({ account }: Call, { id }: EpisodePlan) =>
  6_200 +
  ((id * 911) % 9_000) +
  deedsOf(account, 'episode', id).filter(({ isWhole }) => !isWhole).length;

/** An episode as lists show it. */
export const episodeEntry = (call: Call, episode: EpisodePlan) => ({
  id: episode.id,
  name: episode.name,
  thumb: call.address(`/media/cover/${episode.cover}.png`),
  desc_list: `${Math.round(episode.seconds / 60)}分钟`,
  view_num: viewsOf(call, episode),
});

export const replies: Replies = {
  '/column/home': (call): ColumnHomeData => {
    const column = EPISODES.map((episode) => episodeEntry(call, episode));
    return {
      info: {
        banner: call.address('/media/cover/71.png'),
        desc: '每一集，我们走进一个家庭，听父母讲养育里的一件事，再和家庭教育指导师一起找到第一步。',
        count: column.length,
        total_view_num: column.reduce((sum, { view_num }) => sum + view_num, 0),
      },
      column,
    };
  },

  '/column/detail': (call): ColumnDetailData => {
    const episode = episodeOf(call.number('id'));
    const { desc_list: _, ...entry } = episodeEntry(call, episode);
    return {
      column: {
        ...entry,
        duration: episode.seconds,
        size: Math.ceil(episode.seconds / 12),
        desc: `《${episode.name}》是一次家庭访谈：先听父母把事情从头讲一遍，再和家庭教育指导师一起想想，接下来可以怎么陪孩子。`,
      },
      collect_status: favouriteEpisodes(call.account).has(episode.id) ? 1 : -1,
      course: episode.courses.map((id) => courseEntry(call, courseOf(id))),
      is_vip: isMember(call.account),
      next_course: { id: 0 },
    };
  },

  '/column/learn': (call) => {
    did(call.account, { what: 'episode', id: episodeOf(call.number('id')).id });
  },

  '/res/columnm3u8?methodGet=get': (call) => {
    const { seconds } = episodeOf(call.number('column_id'));
    if (call.text('defi') !== 'SD') throw new Fault(`there is no quality "${call.text('defi')}"`);
    return new Stream('application/vnd.apple.mpegurl', playlist(seconds, call.address));
  },

  '/newlearn/seen': (call) => {
    const { id } = episodeOf(call.number('c_id'));
    if (call.number('c_type') !== 2 || call.number('v_id') !== 0)
      throw new Fault('this is no episode of the series');
    const [total, duration] = [call.number('total'), call.number('duration')];
    if (!total || duration < total * 0.98 || duration > total)
      throw new Fault(`reported as seen at ${duration} of ${total} seconds`);
    if (!deedsOf(call.account, 'episode', id).some(({ isWhole }) => isWhole))
      did(call.account, { what: 'episode', id, seconds: duration, isWhole: true });
  },

  '/newshare/column': (call): ColumnShare => {
    const episode = episodeOf(call.number('id'));
    return {
      name: episode.name,
      sub_name: '成长的烦恼：1对1育儿访谈',
      thumb: call.address(`/media/cover/${episode.cover}.png`),
      url: call.address(`/wap/episode?id=${episode.id}&ut=${call.account.id}`),
    };
  },
};
