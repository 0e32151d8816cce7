import { Analytics } from '@/platform/analytics';
import { ProtectedStorage } from '@/platform/storage';

import { StoredValue } from './StoredValue';

const token = new StoredValue('LOGIN_TOKEN', '', { storage: ProtectedStorage });
const webToken = new StoredValue('LOGIN_WEBUS', '', { storage: ProtectedStorage });

/** Who is signed in: one token for requests, one for the service's web pages. Empty for nobody. */
export class LoginToken {
  static async init(): Promise<void> {
    await token.load();
    Analytics.registerSuperProperties({ is_login: token.value ? '已登录' : '未登录' });
    await webToken.load();
  }

  static getToken = (): string => token.value;
  static getWebUS = (): string => webToken.value;
  static updateToken = (value = ''): void => token.set(value);
  static updateWebUS = (value = ''): void => webToken.set(value);
}
