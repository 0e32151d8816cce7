import { countyCode, countyNames } from '@/common/util/areaTables';
import { PickerData } from '@/common/util/PickerData';

import { SelectPicker } from './SelectPicker';

type Address = {
  /** The stored code of a county; 0 and -1 stand for none. */
  data?: number | string;
};

/** Province, city and county, and in `loc` the code of what was confirmed last. */
export class AddressPicker<Props extends object = object> extends SelectPicker<Props & Address> {
  province = '北京市';
  city = '北京市';
  county = '海淀区';
  loc = '';

  override getData() {
    return PickerData.getAreaData();
  }

  override getSelectVal() {
    return [this.province, this.city, this.county];
  }

  override onConfirm([province = '', city = '', county = '']: string[]) {
    Object.assign(this, { province, city, county });
    this.loc = countyCode(province, city, county);
  }

  /** The names of the stored code, where the wheel then starts; nothing when there is none. */
  formatDefaultVal(): string | undefined {
    const code = String(this.param.data ?? '');
    if (code === '0' || code === '-1') return undefined;
    const names = countyNames(code);
    if (!names) return '';
    [this.province, this.city, this.county] = names;
    return names.join();
  }
}
