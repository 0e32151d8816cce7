/**
 * Builds the lint rules that keep the app's folders in layers. `ROOMS` is mapped to one config
 * block per folder, which forbids imports from the rooms named before it and, outside platform,
 * the device libraries and device names too. The exported config spreads these blocks in after the
 * recommended TypeScript rules and the hooks rules.
 */
const hooks = require('eslint-plugin-react-hooks');
const tseslint = require('typescript-eslint');

/** What only app/platform/ may import: everything that differs from phone to browser. */
const deviceLibraries = {
  group: [
    'expo',
    'expo-*',
    '!expo-linear-gradient',
    '!expo-image',
    'react-native-webview',
    'react-native-pdf',
    'react-native-view-shot',
    'react-native-volume-manager',
    'react-native-blob-util',
    '@react-native-async-storage/*',
  ],
  message: 'Device libraries are used through app/platform/.',
};
/**
 * Bans single names rather than the module, since `View`, `Text` and the like must stay importable
 * everywhere.
 */
const deviceApis = {
  name: 'react-native',
  importNames: [
    'Platform',
    'Alert',
    'BackHandler',
    'AppState',
    'Linking',
    'Keyboard',
    'StatusBar',
    'Dimensions',
    'PixelRatio',
    'NativeModules',
    'DeviceEventEmitter',
    'PermissionsAndroid',
    'ToastAndroid',
    'Clipboard',
  ],
  message: 'Ask the facility in app/platform/.',
};
/** Arrows point one way: from a room to those after it. */
const ROOMS = ['root', 'page', 'common', 'core', 'design', 'platform'];
const layers = ROOMS.map((room, place) => {
  const isPlatform = room === 'platform';
  const above = ROOMS.slice(0, place).map((upper) => ({
    group: [`@/${upper}/*`],
    message: 'This room lies below the one it imports.',
  }));
  // Both bans share one rule entry because a later block's options for a rule replace earlier ones
  // instead of adding to them.
  return {
    files: [`app/${room}/**`],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: isPlatform ? [] : [deviceApis],
          patterns: isPlatform ? above : [deviceLibraries, ...above],
        },
      ],
    },
  };
});

module.exports = tseslint.config(
  { ignores: ['node_modules', 'dist', 'build', '.expo', 'android', 'ios'] },
  ...tseslint.configs.recommended,
  {
    plugins: { 'react-hooks': hooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_' },
      ],
    },
  },
  { files: ['*.config.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['tools/jest/**', 'tools/native/**', 'app/**'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  ...layers,
);
