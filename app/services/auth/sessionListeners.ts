/**
 * What other areas do when the session changes. They add themselves, so the session need not know
 * them; a listener neither delays nor fails the session's own work.
 */
function createListeners<Arguments extends unknown[]>() {
  const listeners = new Set<(...args: Arguments) => unknown>();
  return {
    add(listener: (...args: Arguments) => unknown): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    notify(...args: Arguments): void {
      listeners.forEach((listener) => {
        // Through a promise, so that neither a throw nor a rejection comes back here.
        Promise.resolve()
          .then(() => listener(...args))
          .catch(() => undefined);
      });
    },
  };
}

/** The credentials were refused and are gone: whoever was signed in is so no more. */
export const sessionEndListeners = createListeners<[]>();

/** The access token could be renewed again after an outage: what has failed without it can go on. */
export const sessionRestoredListeners = createListeners<[]>();

/** The user has signed out, or another has signed in over them: whatever is held of theirs must go. */
export const userLeftListeners = createListeners<[]>();

/** The unlock has turned out to have ended while the app was in use: whoever holds it has to enter the PIN. */
export const unlockEndListeners = createListeners<[]>();

/** User data was loaded from a token that is linked to the dealer system: the garage reports the visit there. */
export const dealerSystemVisitListeners = createListeners<[]>();
