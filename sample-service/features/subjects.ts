import type { SubjectData, SubjectRecord, SubjectShareInfo } from '@/page/subject/records';

import { type SubjectPlan, SUBJECTS } from '../content/subjects';
import { type Call, Refusal, type Replies } from '../frame';
import { courseEntry, courseOf } from './course';

function subjectOf(call: Call): SubjectPlan {
  const id = call.number('id');
  const subject = SUBJECTS.find((plan) => plan.id === id);
  if (!subject) throw new Refusal('专题不存在');
  return subject;
}

const record = (call: Call, { id, name, desc, points }: SubjectPlan): SubjectRecord => ({
  id,
  name,
  thumb: call.address(`/media/wide/${id + 20}.png`),
  desc,
  point: points,
  view_num: 1_204 + ((id * 7_919) % 20_000),
});

function detail(call: Call): SubjectData {
  const subject = subjectOf(call);
  return {
    subject: record(call, subject),
    course: subject.courses.map(([id, overview]) => {
      const { name, thumb, desc, time_desc, age_group_new } = courseEntry(call, courseOf(id));
      return { id, name, thumb, desc, time_desc, age_group_new, type: 1, overview };
    }),
  };
}

function share(call: Call): SubjectShareInfo {
  const subject = subjectOf(call);
  const { name, thumb, point } = record(call, subject);
  const url = call.address(`/wap/?subject=${subject.id}&ut=${call.account.id}`);
  const wx_qr_code = call.address(`/media/qr/subject.png?text=${encodeURIComponent(url)}`);
  return { name, thumb, point, url, wx_qr_code };
}

export const replies: Replies = {
  '/subject/list': (call) => ({ list: call.pageOf(SUBJECTS).map((plan) => record(call, plan)) }),
  '/subject/detail': detail,
  '/newshare/subject': share,
};
