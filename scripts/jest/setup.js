/* global jest */
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
// The key-value stores bring an in-memory double for tests, but import the native bridge first.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();
// Without the native module the test set-up of Expo answers zeros and nothing.
jest.mock('expo-crypto', () => {
  const { webcrypto } = require('node:crypto');
  return {
    getRandomValues: (array) => webcrypto.getRandomValues(array),
    randomUUID: () => webcrypto.randomUUID(),
  };
});
