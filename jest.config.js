// The tests run with the settings that the client is built with.
process.loadEnvFile(`${__dirname}/.env`);

const { transformIgnorePatterns } = require('jest-expo/web/jest-preset');

// Modules that Node's `require` doesn't read, or that must get the preset's react-native.
const ignored = transformIgnorePatterns.map((text) =>
  text.replace(
    '(?!(',
    '(?!(@noble|@native-html|@jsamr|@shopify|stringify-entities|character-entities|',
  ),
);

/** Here nothing has a size; with this a list draws rows as if it had. */
const listSizes = '@shopify/flash-list/jestSetup';

const browser = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,sample-service,tools}/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['\\.phone\\.test\\.'],
  transformIgnorePatterns: ignored,
  setupFiles: ['<rootDir>/tools/jest/setup.ts', listSizes],
};

/** With the files and libraries that a phone runs; see tools/jest/phone.ts. */
const phone = (os) => {
  const scripts = '\\.[jt]sx?$';
  const [transformer, options] = require(`jest-expo/${os}/jest-preset`).transform[scripts];
  return {
    preset: `jest-expo/${os}`,
    testEnvironment: './tools/jest/PhoneEnvironment.js',
    testMatch: ['<rootDir>/app/**/*.phone.test.tsx'],
    transform: { [scripts]: [transformer, { ...options, plugins: ['./tools/jest/importAtOnce'] }] },
    transformIgnorePatterns: ignored,
    setupFiles: ['<rootDir>/tools/jest/phone.ts', listSizes],
  };
};

module.exports = {
  projects: [browser, phone('android'), phone('ios')],
  testTimeout: 120_000, // the machine may be busy with other things
};
