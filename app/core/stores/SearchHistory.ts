import { userValue } from './userValue';

/** From the oldest to the newest, joined by ",". */
const terms = userValue('SEARCH', '');

const KEPT = 10;

/** What the user has searched for. */
export class SearchHistory {
  static init = terms.load;
  /** The newest first. */
  static getHistory = (): string[] => (terms.value ? terms.value.split(',').reverse() : []);

  /** One that is searched again changes places with the newest. */
  static setHistory = (term: string): void => {
    const known = terms.value ? terms.value.split(',') : [];
    const place = known.indexOf(term);
    if (place < 0) known.push(...term.split(',').filter(Boolean));
    else [known[place], known[known.length - 1]] = [known.at(-1)!, term];
    terms.set(known.slice(-KEPT).join(','));
  };

  static removeAllHistory = (): void => terms.set('');
}
