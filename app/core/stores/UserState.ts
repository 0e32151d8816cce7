import { StoredValue } from './StoredValue';

const isNew = new StoredValue('USER_STATE', true);

/** Whether nobody has signed in on this phone yet. */
export class UserState {
  static init = isNew.load;
  static isNewUser = (): boolean => isNew.value;
  static updateUserState = isNew.set;
}
