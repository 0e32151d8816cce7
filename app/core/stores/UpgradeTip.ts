import { Device } from '../Device';
import { StoredValue } from './StoredValue';

const tips = new StoredValue(
  'UPGRADE_TIP',
  { version: '', plan: true, home: true },
  { asText: true },
);

/** Which hints on new features are still to be shown in this version of the app. */
export class UpgradeTip {
  static async init(): Promise<void> {
    await tips.load();
    const version = Device.getReadableVersion();
    if (tips.value.version !== version) tips.set({ version, plan: true, home: true });
  }

  static recodeValue = tips.record;
}
