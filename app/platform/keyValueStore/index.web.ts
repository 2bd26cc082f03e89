import type { OpenStore, StoredValue } from './types';

// Values are kept as JSON, so that "1" and 1 stay different, under "<store id>:<key>".
export const openStore: OpenStore = (id) => {
  const prefix = `${id}:`;

  const read = (key: string): unknown => {
    const text = window.localStorage.getItem(prefix + key);
    if (text === null) return undefined;
    try {
      return JSON.parse(text);
    } catch {
      return undefined;
    }
  };
  const write = (key: string, value: StoredValue) =>
    window.localStorage.setItem(prefix + key, JSON.stringify(value));

  return {
    set: write,
    getString: (key) => {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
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
  };
};
