import type { LivePosters } from '@/common/web/LivePosterPopup';
import type {
  LectureEntry,
  LectureStatus,
  PreviewLecture,
  RelatedLecture,
  Reservation,
} from '@/page/live/records';

import { type Account, perAccount } from '../accounts';
import { type LecturePlan, LECTURES } from '../content/lectures';
import { lecturerOf } from '../content/people';
import { type Call, Refusal, type Replies } from '../frame';

const reserved = perAccount(() => new Set<number>());

const DAY = 86_400;
const started = Math.floor(Date.now() / 1000 / 3600) * 3600;
const evening = new Date().setHours(20, 0, 0, 0) / 1000;

/** The first lecture is live when the service starts, six follow evening by evening, the others are over. */
const startOf = ({ id }: LecturePlan) =>
  id === 1 ? started : evening + (id <= 7 ? id - 1 : (7 - id) * 3) * DAY;

function statusOf(lecture: LecturePlan, account: Account): LectureStatus {
  if (lecture.id === 1) return 2;
  if (lecture.id > 7) return 3;
  return reserved(account).has(lecture.id) ? 4 : 1;
}

/** Every third lecture is for camp members only, and one of them is open to all for now. */
const saleOf = ({ id }: LecturePlan) => ({ mode: id % 3 === 0 ? 1 : 0, open: id === 6 });

const pad = (part: number) => String(part).padStart(2, '0');

function whenText(seconds: number) {
  const time = new Date(seconds * 1000);
  return `${time.getMonth() + 1}月${time.getDate()}日 ${pad(time.getHours())}:${pad(time.getMinutes())}`;
}

export const previewLectures = (call: Call): PreviewLecture[] =>
  LECTURES.slice(0, 4).map((lecture) => ({
    id: lecture.id,
    name: lecture.name,
    status: statusOf(lecture, call.account),
    type: lecture.lecturer === 1 ? 1 : 2,
    sell_mode: saleOf(lecture).mode,
    temporary: saleOf(lecture).open,
    age_group: lecture.age,
    ahchor_name: lecturerOf(lecture.lecturer).name,
    anchor_head_portrai: call.address(`/media/avatar/${lecture.lecturer}.png`),
    start_time: whenText(startOf(lecture)),
  }));

export const lectureEntry = (call: Call, lecture: LecturePlan): LectureEntry => ({
  id: lecture.id,
  name: lecture.name,
  img: call.address(`/media/lecture/${lecture.id}.png`),
  status: statusOf(lecture, call.account),
  type: lecture.lecturer === 1 ? 1 : 2,
  sell_mode: saleOf(lecture).mode,
  temporary: saleOf(lecture).open,
  age_group: lecture.age,
  ahchor_name: lecturerOf(lecture.lecturer).name,
});

export const relatedLecture = (call: Call, lecture: LecturePlan): RelatedLecture => ({
  id: lecture.id,
  name: lecture.name,
  img: call.address(`/media/lecture/${lecture.id}.png`),
  age_group: lecture.age,
  temporary: saleOf(lecture).open,
  a_nm: lecturerOf(lecture.lecturer).name,
  t_st: startOf(lecture),
  s_md: saleOf(lecture).mode,
  stu: statusOf(lecture, call.account),
});

export const replies: Replies = {
  '/live/reserve_v2': (call): Reservation => {
    const lecture = LECTURES.find(({ id }) => id === call.number('id'));
    if (!lecture || statusOf(lecture, call.account) === 3) throw new Refusal('该讲座不能预约');
    const sale = saleOf(lecture);
    if (sale.mode && !sale.open && call.account.kind.vip !== 10001)
      throw new Refusal('本场直播为陪跑营专享');
    const before = reserved(call.account).has(lecture.id);
    reserved(call.account).add(lecture.id);
    return { status: before ? 1 : 0 };
  },

  '/qrcode/share': (call): LivePosters => {
    const lecture = LECTURES.find(({ id }) => id === call.number('id'));
    if (call.text('type') !== 'live' || !lecture) throw new Refusal('分享内容不存在');
    return {
      imgs: [{ url: call.address(`/media/invitation/${lecture.id}.png`) }],
      invite_url: call.address('/wap/'),
      invite_params: `live=${lecture.id}&ut=${call.account.id}`,
    };
  },
};
