/*
 * Sends a filled form with three different replies and checks that the failure message appears for
 * the refused one alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { Event } from '@/core/Event';

import { SignupForm } from './SignupForm';

const FAILED = '保存失败，请重新提交';

test.each([
  ['refused', 2000, [FAILED]],
  ['not answered', -1001, []],
  ['taken', 0, []],
])('a form that was %s', async (_, error, told) => {
  // New for each case, and listened to before the click, so that a message shown during sending
  // isn't missed.
  const toasts: string[] = [];
  Event.addListener('test', Event.SHOW_APP_TOAST, ({ msg }) => toasts.push(String(msg)));
  const form = {
    add_note: '',
    up_note: '',
    list: [{ key: 'name', name: '姓名', value: '小满妈妈' }],
  };
  const onSend = async () => ({ result: { error } });
  render(<SignupForm form={form} isSent={false} onSend={onSend} />);
  await act(async () => fireEvent.click(screen.getByText('提交')));
  expect(toasts).toEqual(told);
});
