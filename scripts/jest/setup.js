/* global jest */
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// MMKV uses an in-memory mock in tests, but imports the native module first.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();
// Without its native module, expo-crypto's own Jest mock returns only zeros.
jest.mock('expo-crypto', () => {
  const { webcrypto } = require('node:crypto');
  return {
    getRandomValues: (array) => webcrypto.getRandomValues(array),
    randomUUID: () => webcrypto.randomUUID(),
  };
});
