/*
 * Checks that a visitor reaches `Main` although the config request fails, and that a double tap
 * leads there only once. `Start` opens up the protected `enterMain`, and the answers are held back
 * until both calls are waiting.
 */
import { render } from '@testing-library/react';
import { createRef } from 'react';

import { LoginState } from '@/core/stores/LoginState';

import { EntryPage } from './EntryPage';

class Start extends EntryPage {
  enter = () => this.enterMain();
}

test('a visitor enters without an answer, too, and an impatient second tap changes nothing', async () => {
  const ref = createRef<Start>();
  const { unmount } = render(<Start ref={ref} />);
  const start = ref.current!;
  const answers: (() => void)[] = [];
  const answer = { result: { error: -1000 } };
  jest
    .spyOn(start, 'queryOnce')
    .mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(answer))));
  // The reset unmounts the screen, so the second call finds `hasLeft` set after its answer and
  // stops before resetting again.
  const reset = jest.spyOn(start, 'naviAndResetTo').mockImplementation(unmount);

  const taps = [start.enter(), start.enter()];
  answers.forEach((give) => give());
  await Promise.all(taps);
  expect(reset.mock.calls).toEqual([['Main']]);
  expect(LoginState.getVisitorState()).toBe(true);
});
