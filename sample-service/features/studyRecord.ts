import type { StudyRecord, StudyRecords } from '@/page/catalogue/listRecords';

import { inDays } from '../accounts';
import { type Call, Fault, type Replies } from '../frame';
import { courseEntry, courseOf, studied } from './course';

/** Episodes of the video series, by their numbers. */
const EPISODES = [
  { course_id: 12, name: '下雨天，去踩水吧', cover: 61 },
  { course_id: 41, name: '一家人的星期天早餐', cover: 74 },
];

function studyRecords(call: Call): StudyRecord[] {
  const courses = [...studied(call.account)];
  const episodes = courses.length > 2 ? EPISODES : [];
  return [
    ...courses.map(([id, date]) => ({ ...courseEntry(call, courseOf(id)), type: 1, date })),
    ...episodes.map(({ cover, ...episode }, index) => ({
      ...episode,
      id: episode.course_id,
      type: 2,
      thumb: call.address(`/media/cover/${cover}.png`),
      desc: '真实访谈,全年龄,18分钟',
      date: inDays(-1 - index * 4) - 3_000,
    })),
  ];
}

export const replies: Replies = {
  // "0" the oldest last, "1" the other way round.
  '/newlearn/record': (call): StudyRecords => {
    const sort = call.text('sort');
    if (sort !== '0' && sort !== '1') throw new Fault(`sort is "${sort}"`);
    const sign = sort === '0' ? 1 : -1;
    const all = studyRecords(call).sort((one, other) => sign * (other.date - one.date));
    const since = (days: number) => all.filter(({ date }) => date > inDays(-days)).length;
    return {
      minutes: { today: since(1) * 24, week: since(7) * 24, week_count: since(7) },
      record: call.pageOf(all),
    };
  },
};
