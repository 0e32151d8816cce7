import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';

/**
 * Taps in quick succession are one wish, and so are those that come while it is being fulfilled: all
 * get the promise of the first one.
 */
export function oneWish(fulfil: () => Promise<unknown>, quietMs = 100): () => Promise<void> {
  let running: Promise<void> | undefined;
  let tap = () => {};
  const run = async () => {
    await new Promise<void>((begin) => (tap = MultilineTextInput.debounce(begin, quietMs)));
    await fulfil();
  };
  return () => {
    running ??= run().finally(() => (running = undefined));
    tap();
    return running;
  };
}
