import type { StudyRecord, StudyRecords } from '@/page/catalogue/listRecords';

import { type Call, Fault, type Replies } from '../frame';
import { historyOf, learningTime } from '../history';
import { courseEntry, courseOf } from './course';
import { episodeEntry, episodeOf } from './series';

/** The courses and episodes that an account has watched, each with the time when it was watched last. */
function studyRecords(call: Call): StudyRecord[] {
  const watched = new Map<string, StudyRecord>();
  for (const { what, id, time: date } of historyOf(call.account)) {
    if (what === 'lesson')
      watched.set(what + id, { ...courseEntry(call, courseOf(id)), type: 1, date });
    if (what !== 'episode') continue;
    const { name, thumb, desc_list } = episodeEntry(call, episodeOf(id));
    const desc = `真实访谈,全年龄,${desc_list}`;
    watched.set(what + id, { id, course_id: id, name, type: 2, thumb, desc, date });
  }
  return [...watched.values()];
}

export const replies: Replies = {
  // "0" the oldest last, "1" the other way round.
  '/newlearn/record': (call): StudyRecords => {
    const sort = call.text('sort');
    if (sort !== '0' && sort !== '1') throw new Fault(`sort is "${sort}"`);
    const sign = sort === '0' ? 1 : -1;
    const all = studyRecords(call).sort((one, other) => sign * (other.date - one.date));
    return { minutes: learningTime(call.account), record: call.pageOf(all) };
  },
};
