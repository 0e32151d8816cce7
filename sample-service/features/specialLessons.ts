import dayjs from 'dayjs';

import type { CoursePackLesson } from '@/common/util/lessonPlan';
import type { StudyFeelNote, StudyFeelPage } from '@/page/special/feelings/records';
import type { SpecialScheduleData } from '@/page/special/schedule/records';

import { perAccount } from '../accounts';
import { FEELINGS, TRAINEES_FEELINGS } from '../content/feelings';
import { parentOf } from '../content/people';
import { SPECIALS } from '../content/specials';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { keep } from '../media';
import { writerOf } from './authors';
import { courseLesson } from './packs';
import { specialCourse, specialOf } from './specialCourses';

const LESSONS_A_PART = 4;
const PARTS = ['第一阶段：看见孩子', '第二阶段：一起练习', '第三阶段：成为习惯'];

function homework(call: Call, place: number): CoursePackLesson {
  return {
    sub_id: 0,
    type: 4,
    link: call.address('/h5/#/homework'),
    desc: '本周练习：亲子观察表',
    stats_learned: 0,
    is_trial: place ? 1 : 0,
  };
}

function schedule(call: Call): SpecialScheduleData {
  const plan = specialOf(call.number('id'));
  const classID = call.number('class_id');
  const is_buy = specialCourse(call, plan).button_status === 3;
  if (!is_buy && !plan.classes.includes(classID)) throw new Fault(`class_id ${classID} is unknown`);
  const lessons = plan.courses.map((course, place) => courseLesson(call, course, place));
  if (lessons.length < PARTS.length * LESSONS_A_PART)
    return { is_part: 0, is_buy, courses: [...lessons, homework(call, 1)] };
  return {
    is_part: 1,
    is_buy,
    courses: PARTS.map((part_name, part) => ({
      part_id: part + 1,
      part_name,
      lock: 0,
      list: [
        ...lessons.slice(part * LESSONS_A_PART, (part + 1) * LESSONS_A_PART),
        homework(call, part),
      ],
    })),
  };
}

type Written = StudyFeelNote & { course: number };
let lastID = 9000;

/** Each account's own notes, the newest first. */
const written = perAccount((): Written[] => []);

function earlier(call: Call, course: number): StudyFeelNote[] {
  if (course === 3) return [];
  const feelings = specialOf(course).training ? TRAINEES_FEELINGS : FEELINGS;
  return feelings.map((content, place) => {
    const { avatar, name: user_name } = writerOf(call, parentOf(place + course));
    return {
      id: course * 100 + place,
      avatar,
      user_name,
      date: dayjs()
        .subtract(place * 2 + 1, 'day')
        .format('YYYY-MM-DD'),
      content,
      thumb: Array.from({ length: place % 4 }, (_, picture) =>
        call.address(`/media/cover/${place + picture + 20}.png`),
      ),
      is_self: 0,
    };
  });
}

function notes(call: Call): StudyFeelPage {
  const course = call.number('id');
  const own = written(call.account).filter((note) => note.course === course);
  return { list: call.pageOf(call.number('self') ? own : [...own, ...earlier(call, course)]) };
}

function write(call: Call) {
  const { account } = call;
  const course = specialOf(call.number('cp_id'));
  const content = call.text('content');
  const thumb = Object.values(call.members('thumb'));
  if (specialCourse(call, course).button_status !== 3) throw new Refusal('报名后才能发表学后感受');
  if (content.length > 500 || thumb.length > 3 || !(content || thumb.length))
    throw new Fault('a note has up to 500 characters and 3 pictures');
  written(account).unshift({
    id: ++lastID,
    course: course.id,
    avatar: call.avatar(),
    user_name: account.nick,
    date: dayjs().format('YYYY-MM-DD'),
    content,
    thumb,
    is_self: 1,
  });
}

function remove(call: Call) {
  const own = written(call.account);
  const place = own.findIndex(({ id }) => id === call.number('id'));
  if (place < 0) throw new Refusal('感受不存在');
  own.splice(place, 1);
}

function upload(call: Call) {
  const [file] = call.files('file');
  if (!file || !call.text('target')) throw new Fault('file is missing');
  return { url: call.address(keep(file)) };
}

export const replies: Replies = {
  '/course_pack/v2/specialCourseList?methodGet=get': (call) => ({
    list: call.pageOf(SPECIALS).map((plan) => specialCourse(call, plan)),
  }),
  '/course_pack/v2/specialCourseSchedule?methodGet=get': schedule,
  '/course_pack/v2/specialCourseNoteList?methodGet=get': notes,
  '/course_pack/v2/specialCourseNoteCommit': write,
  '/course_pack/v2/specialCourseNoteDelete': remove,
  '/image/v1/imgUpload': upload,
};
