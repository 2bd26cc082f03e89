import { getSessionSignal } from '@/services/auth/tokens/session';
import { wait } from '@/services/utils/wait';

import type { ShowActionModal } from './actionModalTypes';
import { showActionModalGlobal } from './showActionModalGlobal';

const CLOSE_ANIMATION_MS = 300;

let last: Promise<unknown> = Promise.resolve();

/**
 * Opens the dialog after the previous one was closed. The app has a single dialog, and a new one replaces the open
 * one; several notices can appear at a start. After a sign-out, those of the previous user are no longer shown.
 */
export const queueDialog: ShowActionModal = (options) => {
  const session = getSessionSignal();
  const result = last.then(() => (session.aborted ? { ok: false } : showActionModalGlobal(options)));
  const waitForAnimation = () => wait(CLOSE_ANIMATION_MS);
  last = result.then(waitForAnimation, waitForAnimation);
  return result;
};
