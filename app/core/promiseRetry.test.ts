/*
 * Runs an operation that fails a set number of times and returns or throws its attempt's number,
 * so 3 more attempts after the first end at 4.
 */
import { promiseRetry } from './promiseRetry';

test.each([
  [3, 2, 'done after 3'],
  [3, 9, 'failed after 4'],
  [undefined, 9, 'failed after 1'],
])('with %s more attempts and %i failures: %s', async (times, failures, outcome) => {
  let attempts = 0;
  const operation = async () => {
    if (++attempts <= failures) throw attempts;
    return attempts;
  };
  const told = promiseRetry({ times })(operation).then(
    (last) => `done after ${last}`,
    (last) => `failed after ${last}`,
  );
  expect(await told).toBe(outcome);
});
