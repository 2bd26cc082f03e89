export type StoredValue = string | number | boolean;

export type TextListener = (previousText?: string, text?: string) => void;

/** Getters return undefined if the key is missing or its value has another type. */
export interface KeyValueStore {
  set(key: string, value: StoredValue): void;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  contains(key: string): boolean;
  delete(key: string): void;
  clearAll(): void;
  /**
   * Reports the old and the new text when another browser tab has changed it, because all tabs share the
   * stores. Never called on a phone. Returns an unsubscribe function.
   */
  watchOtherTabs(key: string, listener: TextListener): () => void;
}

/**
 * Opens a persistent store. All its methods are synchronous. With a key (at most 32 bytes) the store is
 * encrypted on the phone (AES-256), and can only be read with the same key. In the browser it is never
 * encrypted.
 */
export type OpenStore = (id: string, encryptionKey?: string) => KeyValueStore;

/**
 * Mutex for browser tabs, which share the stores: work with the same name runs in only one tab at a time.
 * Other tabs wait for it, but not for ever.
 */
export type WithTabLock = <Value>(name: string, work: () => Promise<Value>) => Promise<Value>;
