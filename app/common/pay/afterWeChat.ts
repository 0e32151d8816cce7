import type { Base } from '@/core/Base';
import { onAppState } from '@/platform/appLife';

import { PENDING, type PayChannelResult } from './records';

/** WeChat takes a moment to tell the service how a payment ended. */
const SETTLE_MS = 1500;

/**
 * Ends a payment in WeChat when the user is back from there: the service knows how it went, and WeChat
 * may not say. Its word counts where it says that money was paid, and where it didn't even open.
 */
export function afterWeChat(
  screen: Base<object>,
  pay: () => Promise<PayChannelResult>,
): Promise<PayChannelResult> {
  return new Promise((resolve) => {
    let result: PayChannelResult = { error: true, msg: PENDING, pending: 'unanswered' };
    let hasOpened = false;
    let settling: ReturnType<typeof setTimeout> | undefined;
    const stopListening = onAppState((state) => {
      clearTimeout(settling);
      if (state === 'background') hasOpened = true;
      if (state === 'active' && hasOpened) settling = setTimeout(end, SETTLE_MS);
    });
    const stop = () => {
      clearTimeout(settling);
      stopListening();
    };
    const end = () => {
      stop();
      resolve(result);
    };
    screen.whenLeaving(stop);
    void pay().then((answer) => {
      if (!hasOpened || !answer.error) result = answer;
      if (!hasOpened) end();
    });
  });
}
