import { createHash } from 'node:crypto';

import type { Page } from '@playwright/test';

import { signIn } from '../sample-service/accounts';

/** What a phone's storage holds after an earlier start: policy agreed to, guide read. */
export const openedBefore = {
  GUIDE_VERSION: '1.1',
  // This store keeps its record as text.
  Privacy: JSON.stringify({ isChecked: false, loginChecked: true }),
};

export function signedIn(phone: string) {
  const { token, webToken } = signIn(phone);
  return {
    ...openedBefore,
    UNIQUE_CODE: createHash('md5').update(phone).digest('hex'),
    LOGIN_TOKEN: token,
    LOGIN_WEBUS: webToken,
  };
}

/** Puts values into the phone's storage before the client's first start. */
export function store(page: Page, values: Record<string, string>) {
  return page.addInitScript((entries) => {
    // A reload keeps what the client has written, and pages in frames have nothing to do with it.
    if (window !== window.top || sessionStorage.getItem('stored')) return;
    sessionStorage.setItem('stored', 'yes');
    for (const [key, value] of Object.entries(entries))
      localStorage.setItem(key, JSON.stringify(value));
  }, values);
}
