import { TextDecoder, TextEncoder } from 'node:util';

Object.assign(globalThis, { TextEncoder, TextDecoder });
// Expo's modules look for their global before any of them is loaded.
require('expo-modules-core/src/polyfill/dangerous-internal').installExpoGlobalPolyfill();
