/*
 * Keeps a stored mark that tells later openings from the first.
 */
import { StoredValue } from './StoredValue';

const OPENED = 'Open';
const state = new StoredValue('CHANNEL_STATE', '');

/** Whether this installation was opened before. */
export class ChannelData {
  static init = state.load;
  static updateChannelState = (): void => state.set(OPENED);

  static get isFirstOpen(): boolean {
    // Until `init` finishes, the empty initial value counts as a first opening.
    return state.value !== OPENED;
  }
}
