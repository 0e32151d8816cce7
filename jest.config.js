// The tests run with the settings that the client is built with.
process.loadEnvFile(`${__dirname}/.env`);

const { transformIgnorePatterns } = require('jest-expo/web/jest-preset');

module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,sample-service,tools}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  // Modules that Node's `require` doesn't read, or that must get the browser's react-native.
  transformIgnorePatterns: transformIgnorePatterns.map((text) =>
    text.replace('(?!(', '(?!(@noble|@native-html|@jsamr|stringify-entities|character-entities|'),
  ),
  setupFiles: ['<rootDir>/tools/jest/setup.ts'],
};
