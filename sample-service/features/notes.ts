import type { NoteInfo, NoteRecord, NoteShareData } from '@/page/note/records';

import { inDays, perAccount } from '../accounts';
import { NOTES } from '../content/notes';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { courseEntry, courseOf } from './course';

type Written = Pick<NoteRecord, 'id' | 'create_time' | 'content' | 'course_id'> & {
  pictures: string[];
};

/** What a parent has noted, the newest first: the course, which of the notes, and how many pictures. */
const EARLIER: [course: number, note: number | undefined, pictures: number][] = [
  [5, 15, 3],
  [1, 0, 0],
  [2, 5, 1],
  [8, undefined, 2],
  [6, 1, 0],
  [13, 33, 1],
  [3, 4, 0],
  [7, 25, 2],
  [9, 26, 0],
  [10, 17, 1],
  [11, 27, 0],
  [4, 20, 3],
  [3, 13, 0],
  [1, 23, 0],
  [11, 29, 0],
  [8, 3, 1],
  [2, 2, 0],
  [1, 11, 0],
];

const written = perAccount(({ kind }): Written[] =>
  (kind.days < 7 ? [] : EARLIER).map(([course_id, note, pictures], place, { length }) => ({
    id: length - place,
    create_time: inDays(-1 - Math.floor(place * 1.6)) - 600 * place,
    content: note === undefined ? '' : NOTES[note]!,
    course_id,
    pictures: Array.from(
      { length: pictures },
      (_, picture) => `/media/cover/${course_id * 7 + picture * 3}.png`,
    ),
  })),
);
let lastID = 1000;

const MOST_CHARACTERS = 1000;
const MOST_PICTURES = 3;
/** Notes are for what was learned. */
const SENSITIVE = /加我?微信|刷单/;

function submit(call: Call) {
  const course_id = courseOf(call.number('c_id')).id;
  const sent = call.text('content');
  const pictures = [...sent.matchAll(/<img src="([^"]+)">/g)].map(([, url]) => url!);
  const content = sent.replace(/<img src="[^"]+">/g, '');
  if (!sent || content.length > MOST_CHARACTERS || pictures.length > MOST_PICTURES)
    throw new Fault(`a note has up to ${MOST_CHARACTERS} characters and ${MOST_PICTURES} pictures`);
  if (SENSITIVE.test(content)) return { result: -3 };
  const create_time = inDays(0);
  written(call.account).unshift({ id: ++lastID, create_time, content, course_id, pictures });
  return { result: lastID };
}

function own(call: Call): Written {
  const id = call.number('id');
  const note = written(call.account).find((one) => one.id === id);
  if (!note) throw new Refusal('笔记不存在');
  return note;
}

const address = (call: Call, picture: string) =>
  picture.startsWith('/') ? call.address(picture) : picture;

function record(call: Call, { pictures, ...note }: Written): NoteRecord {
  const course = courseOf(note.course_id);
  return {
    ...note,
    thumbs: pictures.map((picture) => address(call, picture)),
    course_name: course.name,
    ccate: course.category,
  };
}

const author = (call: Call) => ({
  avatar: call.address(`/media/avatar/${call.account.id}.png`),
  nick: call.account.nick,
});

function share(call: Call): NoteShareData {
  const note = own(call);
  const notes = written(call.account);
  const course = courseOf(note.course_id);
  const { name, thumb = '', age_group_new = '' } = courseEntry(call, course);
  const link = call.address(`/wap/course?id=${course.id}&ut=${call.account.id}`);
  return {
    img: call.address(`/media/note/${note.id % 3}.png`),
    note: {
      create_time: note.create_time,
      content: note.content,
      thumb: note.pictures[0] ? address(call, note.pictures[0]) : '',
    },
    user: author(call),
    value: { num: notes.length - notes.indexOf(note) },
    course: { name, thumb, age_group: age_group_new, ccate: course.category },
    url: call.address(`/media/qr/note.png?text=${encodeURIComponent(link)}`),
  };
}

export const replies: Replies = {
  '/column/v1/notes_submit': submit,
  '/column/v1/notes_share': share,
  '/column/v1/notes_list': (call) => ({
    list: call.pageOf(written(call.account)).map((note) => record(call, note)),
  }),
  '/column/v1/notes_info': (call): NoteInfo => ({
    note: record(call, own(call)),
    user: author(call),
  }),
  '/column/v1/notes_delete': (call) => {
    const notes = written(call.account);
    notes.splice(notes.indexOf(own(call)), 1);
  },
};
