import { userValue } from './userValue';

const hint = userValue('blueSpirit', 'show');

/** Whether the user still sees the hint on the referral programme. */
export class BlueSpirit {
  static init = hint.load;
  static isShow = (): boolean => hint.value === 'show';
  static hide = (): void => hint.set('hide');

  /** The last invitation text that was put on the clipboard. */
  private static shareMsg = '';
  static getShareMsg = (): string => BlueSpirit.shareMsg;
  static updateShareMsg = (text: string): void => {
    BlueSpirit.shareMsg = text;
  };
}
