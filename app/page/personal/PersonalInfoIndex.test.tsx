/*
 * Plays a save whose reply comes late: the form is changed and submitted, then unmounted, and only
 * then does the upload resolve. The page registered for the refresh must be renewed exactly once,
 * and not before the reply.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { PageRefresh } from '@/core/refreshRegistries';

import { PersonalInfoIndex } from './PersonalInfoIndex';

test('the page behind shows a profile that was saved only after the user had left', async () => {
  jest.useFakeTimers();
  const reload = jest.fn();
  let isBehind = true;
  const behind = {
    refresh: jest.fn(),
    refreshNoData: jest.fn(),
    renew: reload,
    hasBegun: false,
    leavingQuestion: '',
    // Reads the variable at each call, so the test can bring this page to the top midway.
    isOnTop: () => !isBehind,
  };
  PageRefresh.enable('PersonalAndChildInfo', behind);
  jest.spyOn(PersonalInfoIndex.prototype, 'query').mockResolvedValue({
    result: { error: 0 },
    data: { avatar: '', name: '小满妈妈' },
  });
  // Keeps the promise's resolver, which lets the test choose the moment of the reply.
  let answer!: (reply: { result: { error: number } }) => void;
  const save = jest.spyOn(PersonalInfoIndex.prototype, 'upload');
  save.mockReturnValue(new Promise((resolve) => void (answer = resolve)));

  const form = await act(async () => render(<PersonalInfoIndex />));
  fireEvent.change(screen.getByLabelText('昵称'), { target: { value: '小满和豆豆妈妈' } });
  fireEvent.click(screen.getByText('保存'));
  // Passes the 500 ms that the form waits before it uploads; otherwise no upload would be pending
  // at the unmount.
  await act(() => jest.advanceTimersByTimeAsync(500));
  form.unmount();
  isBehind = false;
  expect(reload).not.toHaveBeenCalled();
  await act(async () => answer({ result: { error: 0 } }));
  expect(reload).toHaveBeenCalledTimes(1);
});
