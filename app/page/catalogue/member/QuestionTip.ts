import { UniqueCode } from '@/core/stores/UniqueCode';
import { Storage } from '@/platform/storage';

/** Which weekly questions the user has looked at, anew in each status. */
export class QuestionTip {
  // Phones know the values by this spelling.
  static getStatusKey = (id: number, status: number): string => `QUESTIOIN_TIP${id}_${status}_flag`;

  static async getStatus(id: number, status: number): Promise<boolean> {
    return Boolean(await Storage.get(keyOf(id, status)));
  }

  static updateStatus(id: number, status: number, value: boolean): void {
    Storage.saveOrUpdate(keyOf(id, status), value).catch(() => undefined);
  }
}

const keyOf = (id: number, status: number) =>
  QuestionTip.getStatusKey(id, status) + UniqueCode.uniqueCode;
