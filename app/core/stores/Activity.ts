import { StoredValue } from './StoredValue';

const joined = new StoredValue('Activity', '');

/** Whether the user has joined the learning challenge: any text says yes, even "false". */
export class Activity {
  static init = joined.load;
  static get = (): boolean => joined.value !== '';
  static update = joined.set;
}
