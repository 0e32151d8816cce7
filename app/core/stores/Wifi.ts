import { today } from './today';
import { userValue } from './userValue';

type Permission = {
  /** The user lets videos play without wifi … */
  isChecked: boolean;
  /** … on this day. */
  date: string;
};

const permission = userValue<Permission>('WIFI', { isChecked: false, date: '' }, { asText: true });

export class Wifi {
  static init = () => permission.load();

  /** Yesterday's permission counts for nothing. */
  static get = <Name extends keyof Permission>(name: Name): Permission[Name] | false =>
    permission.value.date === today() && permission.value[name];

  static record<Name extends keyof Permission>(name: Name, value: Permission[Name]): void {
    permission.patch({ [name]: value });
  }

  static update = (): void => permission.patch({ date: today() });

  /** Whether a video has to ask before it plays without wifi. */
  static isShow = (): boolean => !this.get('isChecked');
}
