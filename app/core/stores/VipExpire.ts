import { StoredValue } from './StoredValue';

const showed = new StoredValue('VIP_EXPIRE_SHOW', false);

/** Whether a member was reminded that the membership ends soon. */
export class VipExpire {
  static init = () => showed.load();

  static get showed(): boolean {
    return showed.value;
  }

  static update = (value: boolean): void => showed.set(value);
}
