import { alert } from '@/platform/alert';

/** Asks before something that others see is changed. */
export const confirm = (question: string, act: () => Promise<void>): void =>
  alert(
    question,
    '',
    [
      { text: '关闭', style: 'cancel' },
      { text: '确认', onPress: () => void act() },
    ],
    { dismissable: false },
  );
