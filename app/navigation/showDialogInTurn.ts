import { wait } from '@/services/utils/wait';
import type { ShowActionModal } from '@/ui/kit/actionModal/actionModalTypes';
import { showActionModalGlobal } from '@/ui/kit/actionModal/showActionModalGlobal';

/** The last dialog needs this long to slide out. */
const PAUSE = 300;

let last: Promise<unknown> = Promise.resolve();

/**
 * The app has one dialog, and a request made while it is open takes the place of the former.
 * Several notices may come up at a start, so each waits here until the user has closed the last.
 */
export const showDialogInTurn: ShowActionModal = (options) => {
  const result = last.then(() => showActionModalGlobal(options));
  const pause = () => wait(PAUSE);
  last = result.then(pause, pause);
  return result;
};
