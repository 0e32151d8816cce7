import { H5_HOST } from '@/core/AppConfig';
import { LoginToken } from '@/core/stores/LoginToken';

/** The shop, where credits can be spent; `from` tells it who leads there. */
export const shopAddress = (from: string): string =>
  `${H5_HOST}/#/sc?u=${encodeURIComponent(LoginToken.getWebUS())}&from=${from}`;
