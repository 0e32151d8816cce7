import { userValue } from './userValue';

/** From the oldest to the newest, joined by ",". */
const terms = userValue('SEARCH', '');

/** What the user has searched for. */
export class SearchHistory {
  static init = terms.load;
  /** The newest first. */
  static getHistory = (): string[] => (terms.value ? terms.value.split(',').reverse() : []);
}
