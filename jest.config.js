// The tests run with the settings that the client is built with.
process.loadEnvFile(`${__dirname}/.env`);

const { transformIgnorePatterns } = require('jest-expo/web/jest-preset');

module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,sample-service,tools}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  // The noble libraries are modules that Node's `require` doesn't read.
  transformIgnorePatterns: transformIgnorePatterns.map((text) =>
    text.replace('(?!(', '(?!(@noble|'),
  ),
  setupFiles: ['<rootDir>/tools/jest/setup.ts'],
};
