import dayjs from 'dayjs';

import { Device } from '../Device';
import { StoredValue } from './StoredValue';

type Snooze = {
  version: string;
  /** 0, or local midnight as in "2024-3-7 0:0:0". */
  expireAt: string | number;
};

const snooze = new StoredValue<Snooze>('APP_UPDATE_VERSION', {
  version: Device.getReadableVersion(),
  expireAt: 0,
});

/** When the user may be told of a new version again. */
export class UpgradeRecord {
  static init = snooze.load;
  static get = (): Snooze => snooze.value;

  static update = (version: string): void =>
    snooze.set({ version, expireAt: this.getExpireDate() });

  /** The start of the third day from today. */
  static getExpireDate = (): string => dayjs().add(3, 'day').format('YYYY-M-D [0:0:0]');
}
