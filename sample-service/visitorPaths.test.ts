/*
 * Compares the client's login paths with the service's visitor paths, ignoring order and client
 * duplicates.
 */
import './settings';

import { LOGIN_PATH } from '@/core/AppConfig';

import { visitorPaths } from './visitorPaths';

test('client and service open the same paths to visitors', () => {
  expect([...new Set(LOGIN_PATH)].sort()).toEqual([...visitorPaths].sort());
});
