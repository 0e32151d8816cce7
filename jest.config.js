module.exports = {
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/{app,sample-service,tools}/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  setupFiles: ['<rootDir>/tools/jest/setup.ts'],
};
