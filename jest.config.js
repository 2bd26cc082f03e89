const { watchPlugins: _, ...android } = require('jest-expo/android/jest-preset');

const aliases = { '^@/(.*)$': '<rootDir>/app/$1', '^@sandbox/(.*)$': '<rootDir>/sandbox/$1' };

module.exports = {
  // The first test of a file also loads the modules, which can exceed the default 5 s on a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      ...android,
      moduleNameMapper: { ...android.moduleNameMapper, ...aliases },
      setupFiles: [...(android.setupFiles ?? []), '<rootDir>/scripts/jest/setup.js'],
      setupFilesAfterEnv: [...(android.setupFilesAfterEnv ?? []), '<rootDir>/scripts/jest/timeout.js'],
      testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}'],
      transformIgnorePatterns: [
        // All packages except these, which ship code that Node cannot run without Babel.
        '/node_modules/(?!(react-native|nitro-core|@react-native|@react-navigation|expo|@expo|@shopify|@sentry/react-native|@noble|jose|qr/|@appmetrica|lottie-react-native|stringify-entities|character-entities))',
      ],
    },
    {
      displayName: 'sandbox',
      testEnvironment: 'node',
      moduleNameMapper: aliases,
      testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
      transformIgnorePatterns: ['/node_modules/(?!(@noble|jose|qr)(/|$))'],
    },
  ],
};
