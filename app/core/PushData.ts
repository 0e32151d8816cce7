import { StoredValue } from './stores/StoredValue';

/** `action` is the scheme text that a notification carries. */
type PushTarget = { action: string };

const result = new StoredValue('PUSH_DATA', '');

/** The target of a tapped notification until it is opened; empty when there is none. */
export class PushData {
  private static pushData: PushTarget | '' = '';

  static getPushData = (): PushTarget | '' => this.pushData;
  static savePushData(target: PushTarget | ''): void {
    this.pushData = target;
  }

  static getData = (): string => result.value;
  static saveData = result.set;
}
