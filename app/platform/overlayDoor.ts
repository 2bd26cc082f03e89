import { isBlocked, watchBlockers } from './uiBlockers';

/**
 * The one door for whatever is drawn over the screens: dialogs, sheets, menus, lists, alerts. All of them would
 * lie over the lock as well, so the lock shuts the door: what is open closes unconfirmed, and what comes
 * meanwhile waits until the app is unlocked.
 */
export interface Overlay {
  /** Called at once, or when the door opens. */
  show?: () => void;
  /** Ends it without a choice, whether it was shown or still waits. */
  dismiss: () => void;
  /** A window beside that of the app. It covers the toasts, too, which therefore last until it has closed. */
  isWindow?: boolean;
}

/** Those inside while the door is open, those waiting while it is shut. */
const overlays = new Set<Overlay>();
const listeners = new Set<() => void>();

export const isWindowOpen = (): boolean =>
  !isBlocked('lock') && [...overlays].some(({ isWindow }) => isWindow);

export function watchOverlayDoor(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const tellListeners = () => listeners.forEach((listener) => listener());

function leaveOverlayDoor(overlay: Overlay): void {
  overlays.delete(overlay);
  tellListeners();
}

/** Gives the function by which the overlay tells that it has closed by itself. */
export function enterOverlayDoor(overlay: Overlay): () => void {
  overlays.add(overlay);
  if (!isBlocked('lock')) overlay.show?.();
  tellListeners();
  return () => leaveOverlayDoor(overlay);
}

/**
 * For a window that is asked for and answers. `show` draws it and gives the function that takes it away
 * again; the answer is `unconfirmed` then.
 */
export function askThroughOverlayDoor<Answer>(
  unconfirmed: Answer,
  show: (answer: (value: Answer) => void) => () => void,
): Promise<Answer> {
  return new Promise((resolve) => {
    let hide: (() => void) | undefined;
    const overlay: Overlay = {
      isWindow: true,
      show: () => {
        hide = show((value) => {
          leaveOverlayDoor(overlay);
          resolve(value);
        });
      },
      dismiss: () => {
        resolve(unconfirmed);
        hide?.();
      },
    };
    enterOverlayDoor(overlay);
  });
}

/** Also those that wait: after a sign-out they would tell the next user about the last. */
export function dismissOverlays(): void {
  const dismissed = [...overlays];
  overlays.clear();
  dismissed.forEach(({ dismiss }) => dismiss());
  tellListeners();
}

let wasLocked = false;
watchBlockers(() => {
  const isLocked = isBlocked('lock');
  if (isLocked === wasLocked) return;
  wasLocked = isLocked;
  if (isLocked) {
    dismissOverlays();
  } else {
    [...overlays].forEach(({ show }) => show?.());
    tellListeners();
  }
});
