import { StoredValue } from './StoredValue';

const shown = new StoredValue('GUIDE_VERSION', '1.0');

/** A user without a sign-in token sees each version of the first-run guide once. */
export class GuideMgr {
  static readonly sGuideVersion = '1.1';

  static init = shown.load;
  static isNeedShowGuide = (): boolean => shown.value !== this.sGuideVersion;
  static setGuideHaveShowed = (): void => shown.set(this.sGuideVersion);
}
