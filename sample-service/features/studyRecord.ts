import type { StudyRecord, StudyRecords } from '@/page/catalogue/listRecords';

import { inDays } from '../accounts';
import { EPISODES } from '../content/episodes';
import { type Call, Fault, type Replies } from '../frame';
import { courseEntry, courseOf, studied } from './course';

function studyRecords(call: Call): StudyRecord[] {
  const courses = [...studied(call.account)];
  const episodes = courses.length > 2 ? [EPISODES[11]!, EPISODES[40]!] : [];
  return [
    ...courses.map(([id, date]) => ({ ...courseEntry(call, courseOf(id)), type: 1, date })),
    ...episodes.map(({ id, name, cover }, index) => ({
      id,
      course_id: id,
      name,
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
