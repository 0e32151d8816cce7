import { StoredValue } from './StoredValue';

const showed = new StoredValue('VIP_EXPIRE_SHOW', false);

/** Whether a member was reminded that the membership ends soon. */
export class VipExpire {
  static init = showed.load;
  static update = showed.set;

  static get showed(): boolean {
    return showed.value;
  }
}
