/*
 * Lets a birthday be chosen on the wheel of `SelectPicker` and keeps it as three texts for year,
 * month and day. `show` reads them through `getSelectVal`, `onConfirm` writes them, and
 * `formatDefaultVal` overwrites them from the stored birthday.
 */
import dayjs from 'dayjs';

import { PickerData } from '@/common/util/PickerData';

import { SelectPicker } from './SelectPicker';

type Birthday = { data?: { birth?: string | null } };

/** A birthday. */
export class DatePicker<Props extends object = object> extends SelectPicker<Props & Birthday> {
  year = String(new Date().getFullYear());
  month = '01';
  day = '01';

  override getData() {
    return PickerData.getBirthPickerData();
  }

  override getSelectVal() {
    return [this.year, this.month, this.day];
  }

  override onConfirm([year = '', month = '', day = '']: string[]) {
    Object.assign(this, { year, month, day });
  }

  /** The stored birthday, where the wheel then starts. */
  formatDefaultVal(): string {
    const { data } = this.param;
    if (!data) return '未选择';
    // With `data` but no `birth` all three become empty texts, no longer this year and 01.
    this.year = this.formatTime(data.birth, 'YYYY');
    this.month = this.formatTime(data.birth, 'MM');
    this.day = this.formatTime(data.birth, 'DD');
    return this.formatTime(data.birth);
  }

  formatTime(date: string | null | undefined, form = 'YYYY年MM月DD日'): string {
    return date ? dayjs(date).format(form) : '';
  }
}
