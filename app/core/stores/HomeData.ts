import { userValue } from './userValue';

/** Which invitations to a WeChat group the user has followed. */
type Followed = { addGroup: boolean | null; expert: boolean | null };

const followed = userValue<Followed>('Home', { addGroup: null, expert: null }, { asText: true });

export class HomeData {
  static init = followed.load;
  static get = followed.get;
  static record = followed.record;
}
