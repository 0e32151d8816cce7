/*
 * Checks through the rendered row that one press may take two requests, and that the question is
 * still dropped just once.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { CareQuestionRow } from './CareQuestionRow';

const question = {
  id: 7,
  ask_user_id: 9,
  title: '孩子不肯睡',
  content: '',
  thumb: '',
  num_care: 1,
  num_ans: 0,
};

test('a care that was taken back elsewhere is not given anew', async () => {
  const onDrop = jest.fn();
  const turn = jest.spyOn(CareQuestionRow.prototype, 'queryOnce');
  // The first reply says that the care is now on, the opposite of what was wanted, so a second
  // request must follow; that one ends it.
  turn.mockResolvedValueOnce({ result: { error: 0 }, data: { active: true } });
  turn.mockResolvedValueOnce({ result: { error: 0 }, data: { active: false } });
  render(<CareQuestionRow data={question} onDrop={onDrop} />);
  fireEvent.click(screen.getByText('取消关心'));
  await waitFor(() => expect(onDrop).toHaveBeenCalledTimes(1));
  expect(turn).toHaveBeenCalledTimes(2);
});
