/*
 * Checks that `show` hides the status bar when the parent screen is on top, and not otherwise.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import { StatusBar } from '@/platform/screen';

import { VipTerms } from './VipTerms';

test('the status bar makes room for terms that open, and for no others', async () => {
  let isInView = false;
  // The closure reads `isInView` when it is called, so the same parent can change its answer
  // between the two calls.
  const parent = { isOnTop: () => isInView } as never;
  const terms = createRef<VipTerms>();
  const setHidden = jest.spyOn(StatusBar, 'setHidden');
  render(<VipTerms ref={terms} parent={parent} />);
  await act(async () => terms.current!.show());
  expect(setHidden).not.toHaveBeenCalled();
  isInView = true;
  await act(async () => terms.current!.show());
  expect(setHidden.mock.calls).toEqual([[true]]);
});
