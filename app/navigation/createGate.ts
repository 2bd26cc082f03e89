export type Gate = {
  isOpen: () => boolean;
  open: () => void;
  close: () => void;
  /** Resolves at once while the gate is open, otherwise when it opens next. */
  wait: () => Promise<void>;
};

export function createGate(isInitiallyOpen: boolean): Gate {
  let isOpen = isInitiallyOpen;
  let waiters: (() => void)[] = [];

  return {
    isOpen: () => isOpen,
    open: () => {
      isOpen = true;
      const released = waiters;
      waiters = [];
      released.forEach((release) => release());
    },
    close: () => {
      isOpen = false;
    },
    wait: () => (isOpen ? Promise.resolve() : new Promise((release) => waiters.push(release))),
  };
}
