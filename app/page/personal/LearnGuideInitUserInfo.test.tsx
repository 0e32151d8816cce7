/*
 * Fills in the form by pressing its texts, lets the first upload of the child fail, and presses
 * the button again. The parent must be saved once, the child sent twice with the same answers, and
 * the callback run only after the second try.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { LoginState } from '@/core/stores/LoginState';
import { WheelPicker, type WheelOptions } from '@/platform/WheelPicker';

import { LearnGuideInitUserInfo } from './LearnGuideInitUserInfo';

test('when only the child could not be saved, the next press goes on with the child', async () => {
  LoginState.updateVisitorState(false);
  jest
    .spyOn(WheelPicker, 'open')
    .mockImplementation(({ onConfirm }: WheelOptions) => onConfirm?.(['2020', '02', '29']));
  const done = jest.fn();
  let form!: LearnGuideInitUserInfo;
  const props = { onNavCourse: done };
  // React calls the ref with null on unmount; `?? form` keeps the instance.
  render(<LearnGuideInitUserInfo {...props} ref={(made) => void (form = made ?? form)} />);
  const saveParent = jest.spyOn(form, 'submit').mockResolvedValue({ result: { error: 0 } });
  // Only the first upload fails; the next statement sets the answer for later ones.
  const saveChild = jest.spyOn(form, 'upload').mockResolvedValueOnce({ result: { error: -1000 } });
  saveChild.mockResolvedValue({ result: { error: 0 } });
  const press = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));

  for (const text of ['爸爸', '男孩', '出生日期', '开启成长之旅']) await press(text);
  expect(done).not.toHaveBeenCalled();
  await press('开启成长之旅');
  expect(saveParent).toHaveBeenCalledTimes(1);
  expect(saveChild.mock.calls.map(([, child]) => child)).toEqual(
    Array(2).fill({ action: 'add', sex: 1, birth: '2020-02-29', psex: 1 }),
  );
  expect(done).toHaveBeenCalledTimes(1);
});
