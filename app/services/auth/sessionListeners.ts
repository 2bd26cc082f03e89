/**
 * Callbacks for changes of the session. Other folders register them, so that this one does not import those folders.
 * A listener can neither delay nor break the sign-in or sign-out.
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
        // Called from a promise to catch both exceptions and rejections.
        Promise.resolve()
          .then(() => listener(...args))
          .catch(() => undefined);
      });
    },
  };
}

/** The server has rejected the credentials, which are deleted: the user is signed out. */
export const sessionEndListeners = createListeners<[]>();

/** The access token was renewed after an outage: retry what has failed without it. */
export const sessionRestoredListeners = createListeners<[]>();

/** The user has signed out, or another user has signed in: clear the data of the previous user. */
export const userLeftListeners = createListeners<[]>();

/** The PIN unlock has expired while the app is in use: ask for the PIN. */
export const unlockEndListeners = createListeners<[]>();

/**
 * A token was loaded whose user is linked to the dealer system: report to that system that the user has opened the
 * app.
 */
export const dealerSystemVisitListeners = createListeners<[]>();
