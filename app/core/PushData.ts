import { Storage } from '@/platform/storage';

/** The target of a tapped notification that is still to be opened: '' or its extras. */
export type PushTarget = '' | { action?: string };

export class PushData {
  private static pushData: PushTarget = '';
  private static result = '';

  static getPushData = (): PushTarget => PushData.pushData;
  static savePushData(target: PushTarget): void {
    this.pushData = target;
  }

  static getData = (): string => PushData.result;
  static saveData(value: string): void {
    this.result = value;
    Storage.saveOrUpdate('PUSH_DATA', value).catch(() => undefined);
  }
}
