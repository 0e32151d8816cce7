/*
 * Drives the note page through onSubmit with its requests mocked, and checks which toasts or
 * poster come out and how often the note was sent. Each case gives the reply to the submit, the
 * lists returned in turn, the outcome and the number of submits.
 */
import { act, render } from '@testing-library/react';

import { Event } from '@/core/Event';
import type { ResponseEnvelope } from '@/core/types';

import { LearnNote } from './LearnNote';

const NOTE = '今天轮到他读给我听。\n真好！';
const ok = (data?: object): ResponseEnvelope => ({ result: { error: 0 }, data });
const unanswered: ResponseEnvelope = { result: { error: -1001, msg: '服务请求超时' } };
/**
 * Note 9 has the right text but another course. Both 8 and 7 fit course 5, line breaks aside, and
 * the first of them is expected.
 */
const own = ok({
  list: [
    { id: 9, course_id: 3, content: NOTE },
    { id: 8, course_id: 5, content: NOTE.replace('\n', '\r\n') },
    { id: 7, course_id: 5, content: NOTE },
  ],
});
const others = ok({ list: [{ id: 6, course_id: 5, content: '晚安' }] });

const toasts: string[] = [];
Event.addListener('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(String(msg)));

test.each([
  ['its answer brings the poster', ok({ result: 8 }), [], ['poster of 8'], 1],
  ['it was refused', ok({ result: -1 }), [], ['发布失败！', '发布失败！'], 2],
  ['it was heard, and is there', ok(), [own], ['poster of 8'], 1],
  ['it was heard, but refused', ok(), [others, others], ['发布失败！', '发布失败！'], 2],
  ['it was heard, and the list is late', ok(), [unanswered, own], ['poster of 8'], 1],
  ['nobody knows', unanswered, [], [], 2],
])('a note: %s', async (_, reply, lists, outcome, sent) => {
  // Emptied in place, because the listener keeps pushing into this same array.
  toasts.length = 0;
  let form!: LearnNote;
  await act(async () =>
    render(<LearnNote ref={(made) => void (form = made ?? form)} {...{ courseID: '5' }} />),
  );
  const submit = jest.spyOn(form, 'submit').mockResolvedValue(reply);
  // Each lookup uses up one list. The poster request gets its own parameters back, so the poster
  // carries the id that was asked for.
  jest
    .spyOn(form, 'query')
    .mockImplementation(async (path, params) =>
      path === '/column/v1/notes_list' ? lists.shift()! : ok(params),
    );
  const posters: string[] = [];
  const giveWayTo = jest.fn((_screen, { data }) => posters.push(`poster of ${data.id}`));
  Object.assign(form, { giveWayTo, content: NOTE });

  await act(() => form.onSubmit());
  // Without a poster the user taps again, which shows whether the note is sent twice or only
  // looked up.
  if (!posters.length) await act(() => form.onSubmit());
  expect([...toasts, ...posters]).toEqual(outcome);
  expect(submit).toHaveBeenCalledTimes(sent);
});
