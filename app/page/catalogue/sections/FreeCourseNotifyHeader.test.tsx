/*
 * Checks when the offer of news stays on screen, by the errors that its requests meet. The login
 * and the stored flag are fixed, so a press goes straight to the requests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { LoginState } from '@/core/stores/LoginState';
import { NotifyRecord } from '@/core/stores/NotifyRecord';

import { FreeCourseNotifyHeader } from './FreeCourseNotifyHeader';

const asked = jest.spyOn(FreeCourseNotifyHeader.prototype, 'queryOnce');
jest.spyOn(LoginState, 'getVisitorState').mockReturnValue(false);
jest.spyOn(NotifyRecord, 'get').mockReturnValue(true);

test.each([
  ['stays while nobody is reached', [-1000], true],
  ['stays when the subscription gets lost', [0, -1001], true],
  ['goes when the service refuses', [1001], false],
  ['goes with the subscription', [0, 0], false],
])('the offer of news %s', async (_ending, errors, stays) => {
  // One answer is queued per request, first for the enquiry, then for the subscription. They carry
  // no `data`, which counts as not yet subscribed.
  errors.forEach((error) => asked.mockResolvedValueOnce({ result: { error } }));
  render(<FreeCourseNotifyHeader />);
  await act(async () => fireEvent.click(screen.getByText('开启通知')));
  expect(!!screen.queryByText('开启通知')).toBe(stays);
});
