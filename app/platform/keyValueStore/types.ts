export type StoredValue = string | number | boolean;

export type TextListener = (former?: string, present?: string) => void;

/** Reads give nothing when the key is absent or holds a value of another type. */
export interface KeyValueStore {
  set(key: string, value: StoredValue): void;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  contains(key: string): boolean;
  delete(key: string): void;
  clearAll(): void;
  /**
   * Tells a text as it was and as it is whenever another tab of the browser, where all tabs share the stores, has
   * changed it. The phone runs the app once. Gives the function that ends it.
   */
  watchOtherTabs(key: string, listener: TextListener): () => void;
}

/**
 * Opens the store of this id; every operation is synchronous and survives restarts.
 * With a key of at most 32 bytes the store is encrypted on the phone (AES-256) and readable
 * only under the same key. The browser's twin is always plain.
 */
export type OpenStore = (id: string, encryptionKey?: string) => KeyValueStore;

/**
 * Runs work on what the stores hold; other tabs of the browser, which share them, wait for its end, though not for
 * ever, before they begin theirs of this name.
 */
export type TakeTurn = <Value>(name: string, work: () => Promise<Value>) => Promise<Value>;
