import { md5 } from '../cipher';
import { StoredValue } from './StoredValue';

const hash = new StoredValue('UNIQUE_CODE', '0');
const userID = new StoredValue('USER_ID', '');

/** The hash of who signed in last. The keys of per-user values end with it, also after sign-out. */
export class UniqueCode {
  static async init(): Promise<void> {
    await hash.load();
    await userID.load();
  }

  static get uniqueCode(): string {
    return hash.value;
  }

  static updateUniqueCode = (code: string): void => hash.set(md5(code));

  /** The service's id of the account, the same however it is signed in to. Until the next sign-in, the hash. */
  static get account(): string {
    return userID.value || hash.value;
  }

  static updateAccount = (id: number | string): void => userID.set(String(id));
}
