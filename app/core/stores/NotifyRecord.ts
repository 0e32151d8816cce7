import { Device } from '../Device';
import { StoredValue } from './StoredValue';

const closed = new StoredValue('APP_NOTIFY', { version: '' });

/** The notice above the free courses shows once in each version of the app. */
export class NotifyRecord {
  static init = () => closed.load();
  static get = (): boolean => closed.value.version !== Device.getReadableVersion();
  static updateVersion = (): void => closed.set({ version: Device.getReadableVersion() });
}
