type RetryOptions = {
  /** Attempts after the first one. */
  times?: number;
  /** Milliseconds between two attempts. */
  delay?: number;
};

/** Runs an operation again while it fails; ends with the first success or the last failure. */
export const promiseRetry =
  ({ times = 0, delay = 0 }: RetryOptions) =>
  async <T>(operation: () => Promise<T>): Promise<T> => {
    for (let left = times; ; left--) {
      try {
        return await operation();
      } catch (failure) {
        if (left <= 0) throw failure;
        await new Promise((resolve) => setTimeout(resolve, delay));
      }
    }
  };
