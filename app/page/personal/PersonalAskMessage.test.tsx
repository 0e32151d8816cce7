/*
 * Renders the page with one stubbed message of each type, taps the link text in its row, and
 * compares the sentence shown and the route and parameters handed to navigation. The query and the
 * navigation are replaced on the shared `Base` prototype, which both the page and its rows inherit
 * from.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';

import { Base } from '@/core/Base';

import { PersonalAskMessage } from './PersonalAskMessage';

// Its gestures need a real browser.
jest.mock('@/common/widgets/lists/SwipeRow', () => ({
  SwipeRow: ({ children }: { children: ReactElement }) => children,
}));

const message = { id: 7, message_id: 90, create_time: 0, name: '果果妈', title: '零花钱给多少' };
const answer = '果果妈回答了您发布的"零花钱给多少"的问题，点击查看详情';

// Type 3 reads like type 1, but differs in its route and in the key of the question's id: `id`
// instead of `askID`.
test.each([
  [1, answer, 'AnswerDetail', { askID: 7, message_id: 90 }],
  [2, '果果妈回复了您点击查看详情', 'AnswerDetail', { askID: 7, message_id: 90 }],
  [3, answer, 'ExpertQuestionDetail', { id: 7, message_id: 90 }],
])('a message of type %i leads to its question', async (type, text, route, params) => {
  jest.spyOn(Base.prototype, 'query').mockResolvedValue({
    result: { error: 0 },
    data: { list: [{ ...message, type }] },
  });
  const naviTo = jest.spyOn(Base.prototype, 'naviTo').mockReturnValue();
  await act(async () => render(<PersonalAskMessage />));
  const more = screen.getByText('点击查看详情');
  // The tapped words are an element nested in the sentence, so the parent's text is the whole of
  // it.
  expect(more.parentElement!.textContent).toBe(text);
  fireEvent.click(more);
  expect(naviTo.mock.lastCall).toEqual([route, params]);
});
