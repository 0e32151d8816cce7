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
  static init = permission.load;
  static record = permission.record;
  static update = (): void => permission.record('date', today());

  /** True for a field that was set today. */
  static get = (name: keyof Permission): boolean =>
    Boolean(permission.value[name]) && permission.value.date === today();

  /** Whether a video has to ask before it plays without wifi. */
  static isShow = (): boolean => !this.get('isChecked');
}
