import { userValue } from './userValue';

const highest = userValue('MSG', 0);

/** The highest message id that the client knows of. */
export class Msg {
  static init = highest.load;

  static get maxId(): number {
    return highest.value;
  }
}
