import { StoredValue } from './StoredValue';

type Consent = {
  isChecked: boolean;
  /** The user has agreed to the privacy policy. */
  loginChecked: boolean;
};

const consent = new StoredValue<Consent>(
  'Privacy',
  { isChecked: false, loginChecked: false },
  { asText: true },
);

/** Before consent nothing reads device facts and neither push nor analytics start. */
export class Privacy {
  static init = () => consent.load();

  static getChecked = (name: keyof Consent): boolean => consent.value[name];
  static update = (name: keyof Consent, value: boolean): void => consent.patch({ [name]: value });
}
