export type StoredValue = string | number | boolean;

/** Reads give nothing when the key is absent or holds a value of another type. */
export interface KeyValueStore {
  set(key: string, value: StoredValue): void;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  contains(key: string): boolean;
  delete(key: string): void;
  clearAll(): void;
}

/**
 * Opens the store of this id; every operation is synchronous and survives restarts.
 * With a key of at most 32 bytes the store is encrypted on the phone (AES-256) and readable
 * only under the same key. The browser's twin is always plain.
 */
export type OpenStore = (id: string, encryptionKey?: string) => KeyValueStore;
