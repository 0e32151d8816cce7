import { StoredValue } from './StoredValue';

const consent = new StoredValue(
  'Privacy',
  {
    isChecked: false,
    /** The user has agreed to the privacy policy. */
    loginChecked: false,
  },
  { asText: true },
);

/** Before consent nothing reads device facts, and neither push nor analytics start. */
export class Privacy {
  static init = consent.load;
  static getChecked = consent.get;
  static update = consent.record;
}
