import { brand, model, readableVersion, systemVersion } from '@/platform/device';
import { windowSize, type WindowSize } from '@/platform/system';

import { Privacy } from './stores/Privacy';

const mayTell = () => Privacy.getChecked('loginChecked');

/** Facts about the phone. Before the user has agreed to the privacy policy nothing is read. */
export class Device {
  private static screen: WindowSize = { width: 0, height: 0 };

  static init(): void {
    this.screen = windowSize();
  }

  static getBrand = (): string => (mayTell() ? brand() : '');
  static getModelName = (): string => (mayTell() ? model() : '');
  static getOSVersion = (): string => (mayTell() ? systemVersion() : '');
  /** Version name and build number. */
  static getReadableVersion = (): string => (mayTell() ? readableVersion() : '2.0.2.187');
  static getScreenWidth = (): number => Math.round(this.screen.width);
  static getScreenHeight = (): number => Math.round(this.screen.height);
}
