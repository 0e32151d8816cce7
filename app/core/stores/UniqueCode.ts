import { md5 } from '../cipher';
import { StoredValue } from './StoredValue';

const hash = new StoredValue('UNIQUE_CODE', '0');

/** The hash of who signed in last. The keys of per-user values end with it, also after sign-out. */
export class UniqueCode {
  static init = hash.load;

  static get uniqueCode(): string {
    return hash.value;
  }

  static updateUniqueCode = (code: string): void => hash.set(md5(code));
}
