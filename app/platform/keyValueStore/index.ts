/*
 * Wraps an MMKV store in the interface shared with the browser version.
 */
import { createMMKV } from 'react-native-mmkv';

import type { OpenStore, WithTabLock } from './types';

export const openStore: OpenStore = (id, encryptionKey) => {
  // Without a key MMKV creates an unencrypted store, which must never happen on users' phones.
  if (encryptionKey === '' && !__DEV__) {
    throw new Error(`The store "${id}" has no encryption key: set it in the build settings`);
  }
  const store = createMMKV(encryptionKey ? { id, encryptionKey, encryptionType: 'AES-256' } : { id });
  return {
    set: (key, value) => store.set(key, value),
    getString: (key) => store.getString(key),
    getNumber: (key) => store.getNumber(key),
    getBoolean: (key) => store.getBoolean(key),
    contains: (key) => store.contains(key),
    delete: (key) => {
      store.remove(key);
    },
    clearAll: () => store.clearAll(),
    // A phone app has no other tabs. The returned function does nothing, but callers can still use
    // it to unsubscribe.
    watchOtherTabs: () => () => undefined,
  };
};

/**
 * With no tabs to compete, the work starts at once without a lock.
 */
export const withTabLock: WithTabLock = (_, work) => work();
