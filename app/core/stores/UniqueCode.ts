import { Storage } from '@/platform/storage';

import { md5 } from '../cipher';

const KEY = 'UNIQUE_CODE';

/** The hash of who signed in last; every per-user key ends with it, also after a sign-out. */
export class UniqueCode {
  static uniqueCode: string | number = 0;

  static async init(): Promise<void> {
    const saved = await Storage.get<string>(KEY).catch(() => null);
    if (saved) this.uniqueCode = saved;
  }

  static updateUniqueCode(code: string): void {
    this.uniqueCode = md5(code);
    Storage.saveOrUpdate(KEY, this.uniqueCode).catch(() => undefined);
  }
}
