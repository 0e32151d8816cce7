/*
 * Keeps the notes of each account in a list, the newest first, and lets the client write, list,
 * read, share and delete them. The list starts with the notes from the account's earlier deeds,
 * and submit puts new ones in front. Requests about a single note go through own, which looks only
 * among the caller's notes.
 */
import type { NoteInfo, NoteRecord, NoteShareData } from '@/page/note/records';

import { inDays, perAccount } from '../accounts';
import { NOTES_ABOUT } from '../content/notes';
import { type Call, Fault, Refusal, type Replies } from '../frame';
import { did, earlierDeeds } from '../history';
import { courseEntry, courseOf } from './course';

type Written = Pick<NoteRecord, 'id' | 'create_time' | 'content' | 'course_id'> & {
  pictures: string[];
};

const written = perAccount((account): Written[] =>
  earlierDeeds(account)
    .filter(({ what }) => what === 'note')
    .map(({ id, time }): Written => {
      // The id of the deed is the index in NOTES_ABOUT, and the third entry is the number of
      // pictures. Course 5 with two pictures gets the covers 35 and 38.
      const [course_id, content, pictures] = NOTES_ABOUT[id]!;
      return {
        id: id + 1,
        create_time: time,
        content,
        course_id,
        pictures: Array.from(
          { length: pictures },
          (_, picture) => `/media/cover/${course_id * 7 + picture * 3}.png`,
        ),
      };
    })
    .reverse(),
);
/**
 * Shared by all accounts. New ids start at 1,001, which keeps them apart from those of the earlier
 * notes as long as these stay at 1,000 or below.
 */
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
  // The length counts the text without the pictures, while the check for an empty note looks at
  // what was sent, so a note of pictures alone is accepted.
  if (!sent || content.length > MOST_CHARACTERS || pictures.length > MOST_PICTURES)
    throw new Fault(`a note has up to ${MOST_CHARACTERS} characters and ${MOST_PICTURES} pictures`);
  // Nothing is stored, and the negative result sets this case apart from the id of a new note.
  if (SENSITIVE.test(content)) return { result: -3 };
  const create_time = inDays(0);
  written(call.account).unshift({ id: ++lastID, create_time, content, course_id, pictures });
  did(call.account, { what: 'note', id: lastID });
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
  avatar: call.avatar(),
  nick: call.account.nick,
});

function share(call: Call): NoteShareData {
  const note = own(call);
  const notes = written(call.account);
  const course = courseOf(note.course_id);
  const { name, thumb = '', age_group_new = '' } = courseEntry(call, course);
  const link = call.address(`/wap/course?id=${course.id}&ut=${call.account.id}`);
  // num counts from the oldest note: of 5 notes the newest, at index 0, gets 5 and the oldest gets
  // 1.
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
    // own throws for an unknown id before splice runs, so an index of -1, which would remove the
    // last note, cannot occur.
    notes.splice(notes.indexOf(own(call)), 1);
  },
};
