import { Device } from '../Device';
import { StoredValue } from './StoredValue';

/** A notice that shows until the user closes it, and again after the app was updated. */
export function oncePerVersion(key: string) {
  const closed = new StoredValue(key, { version: '' });
  return {
    init: closed.load,
    /** Whether the notice is due. */
    get: (): boolean => closed.value.version !== Device.getReadableVersion(),
    updateVersion: (): void => closed.set({ version: Device.getReadableVersion() }),
  };
}
