import { userValue } from './userValue';

/** Which invitations to a WeChat group the user has followed. */
type Followed = { addGroup: boolean | null; expert: boolean | null };

const followed = userValue<Followed>('Home', { addGroup: null, expert: null }, { asText: true });

export class HomeData {
  static init = () => followed.load();

  static get = <Name extends keyof Followed>(name: Name): Followed[Name] => followed.value[name];

  static record<Name extends keyof Followed>(name: Name, value: Followed[Name]): void {
    followed.patch({ [name]: value });
  }
}
