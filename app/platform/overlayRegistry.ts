import { isBlocked, watchBlockers } from './uiBlockers';

/**
 * Registers everything that is shown over the screens: dialogs, sheets, menus, lists, alerts. They would also
 * cover the lock screen. So when the app locks, open overlays are dismissed, and new ones wait until it is
 * unlocked.
 */
export interface Overlay {
  /** Called immediately, or after the unlock. */
  show?: () => void;
  /** Closes the overlay without a choice. Also called for overlays that are still waiting. */
  dismiss: () => void;
  /** A native window, like `Modal`. It also covers toasts, so they stay until it is closed. */
  isWindow?: boolean;
}

/** Visible ones. While the app is locked, waiting ones. */
const overlays = new Set<Overlay>();
const listeners = new Set<() => void>();

export const isWindowOpen = (): boolean =>
  !isBlocked('lock') && [...overlays].some(({ isWindow }) => isWindow);

export function watchOverlays(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const notifyListeners = () => listeners.forEach((listener) => listener());

function unregisterOverlay(overlay: Overlay): void {
  overlays.delete(overlay);
  notifyListeners();
}

/** Returns a function to call when the overlay has closed by itself. */
export function registerOverlay(overlay: Overlay): () => void {
  overlays.add(overlay);
  if (!isBlocked('lock')) overlay.show?.();
  notifyListeners();
  return () => unregisterOverlay(overlay);
}

/**
 * For an overlay with a result. `show` renders it and returns a function that closes it. If it is dismissed,
 * the promise resolves to `dismissedResult`.
 */
export function withOverlay<Result>(
  dismissedResult: Result,
  show: (finish: (value: Result) => void) => () => void,
): Promise<Result> {
  return new Promise((resolve) => {
    let hide: (() => void) | undefined;
    const overlay: Overlay = {
      isWindow: true,
      show: () => {
        hide = show((value) => {
          unregisterOverlay(overlay);
          resolve(value);
        });
      },
      dismiss: () => {
        resolve(dismissedResult);
        hide?.();
      },
    };
    registerOverlay(overlay);
  });
}

/** Includes waiting overlays: after a sign-out they would show the previous user's data. */
export function dismissOverlays(): void {
  const dismissed = [...overlays];
  overlays.clear();
  dismissed.forEach(({ dismiss }) => dismiss());
  notifyListeners();
}

// Not always false: this module runs when it is first used, which may be while the app is locked.
let wasLocked = isBlocked('lock');
watchBlockers(() => {
  const isLocked = isBlocked('lock');
  if (isLocked === wasLocked) return;
  wasLocked = isLocked;
  if (isLocked) {
    dismissOverlays();
  } else {
    [...overlays].forEach(({ show }) => show?.());
    notifyListeners();
  }
});
