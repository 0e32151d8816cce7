/**
 * Taps in quick succession are one wish, and so are those that come while it is being fulfilled: all
 * get the promise of the first one.
 */
export function oneWish(fulfil: () => Promise<unknown>, quietMs = 100): () => Promise<void> {
  let running: Promise<void> | undefined;
  const run = async () => {
    await new Promise((resolve) => setTimeout(resolve, quietMs));
    await fulfil();
  };
  return () => (running ??= run().finally(() => (running = undefined)));
}
