import { UniqueCode } from './UniqueCode';
import { userValues } from './userValue';

/** Read in this order; the other stores follow. */
const FIRST = ['MSG', 'COMMON_DATA_T', 'Home', 'NewCoupon'];

/**
 * Hands every per-user store to the user who signed in with this phone number or, without one, has
 * this user id. Nothing of the last user stays in memory.
 */
export async function switchUser(code: string): Promise<void> {
  UniqueCode.updateUniqueCode(code);
  userValues.forEach((value) => value.reset());
  for (const prefix of new Set([...FIRST, ...userValues.keys()])) {
    await userValues.get(prefix)?.load();
  }
}
