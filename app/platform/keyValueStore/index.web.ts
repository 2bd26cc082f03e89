import type { OpenStore, StoredValue, WithTabLock } from './types';

function decode(text: string | null): unknown {
  if (text === null) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

// Values are stored as JSON, so that "1" and 1 stay different. The key is "<store id>:<key>".
export const openStore: OpenStore = (id) => {
  const prefix = `${id}:`;

  const read = (key: string) => decode(window.localStorage.getItem(prefix + key));
  const write = (key: string, value: StoredValue) =>
    window.localStorage.setItem(prefix + key, JSON.stringify(value));

  return {
    set: write,
    getString: (key) => asText(read(key)),
    getNumber: (key) => {
      const value = read(key);
      return typeof value === 'number' ? value : undefined;
    },
    getBoolean: (key) => {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    contains: (key) => window.localStorage.getItem(prefix + key) !== null,
    delete: (key) => window.localStorage.removeItem(prefix + key),
    clearAll: () => {
      Object.keys(window.localStorage)
        .filter((key) => key.startsWith(prefix))
        .forEach((key) => window.localStorage.removeItem(key));
    },
    watchOtherTabs: (key, listener) => {
      const handle = ({ key: changed, oldValue, newValue }: StorageEvent) => {
        if (changed === prefix + key) listener(asText(decode(oldValue)), asText(decode(newValue)));
      };
      window.addEventListener('storage', handle);
      return () => window.removeEventListener('storage', handle);
    },
  };
};

/** Longer than any work takes. Only reached if the browser has suspended the tab with the lock. */
const TURN_TIMEOUT_MS = 5 * 60_000;

export const withTabLock: WithTabLock = async (name, work) => {
  let running: ReturnType<typeof work> | undefined;
  const begin = () => (running ??= work());
  const waiting = new AbortController();
  const timer = setTimeout(() => waiting.abort(), TURN_TIMEOUT_MS);
  try {
    await navigator.locks.request(name, { signal: waiting.signal }, begin);
  } catch {
    // Errors of `work` are thrown below. Without https, `navigator.locks` does not exist.
  } finally {
    clearTimeout(timer);
  }
  return begin();
};
