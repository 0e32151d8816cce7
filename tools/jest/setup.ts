import { TextDecoder, TextEncoder } from 'node:util';

import { configure } from '@testing-library/dom';

Object.assign(globalThis, { TextEncoder, TextDecoder });
// Expo's modules look for their global before any of them is loaded.
require('expo-modules-core/src/polyfill/dangerous-internal').installExpoGlobalPolyfill();
// Other work may slow the machine down: what a test waits for may be long in coming.
configure({ asyncUtilTimeout: 60_000 });
