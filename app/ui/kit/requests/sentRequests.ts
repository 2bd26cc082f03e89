import { userLeftListeners } from '@/services/auth/sessionListeners';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formatDate } from '@/services/utils/dates';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { queueDialog } from '@/ui/kit/actionModal/queueDialog';

/** Describes the request, with a link or a phone number by which the user can check whether it has arrived. */
export interface WayToCheck extends Pick<ActionModalOptions, 'hyperText' | 'onHyperTextPress'> {
  /** For example "Your order of 1,440 ₽"; the dialog adds the time. */
  title: string;
}

/** Requests by key that are running or have ended without a response. Not stored on the device. */
const sentRequests = new Map<string, 'running' | WayToCheck>();
userLeftListeners.add(() => sentRequests.clear());

export const isRunning = (key: string): boolean => sentRequests.get(key) === 'running';

/** Runs the request and remembers it if there is no response. */
export async function trackRequest<Result>(
  key: string,
  way: WayToCheck | undefined,
  request: () => Promise<Result>,
): Promise<Result> {
  const session = getSessionSignal();
  const title = `${way?.title}, ${formatDate(new Date(), 'HH:mm')}`;
  let unconfirmed: WayToCheck | undefined;
  sentRequests.set(key, 'running');
  try {
    return await request();
  } catch (failure) {
    if (way && failure instanceof UnconfirmedRequestError) unconfirmed = { ...way, title };
    throw failure;
  } finally {
    // After a sign-out, the next user may already use the same key.
    if (!session.aborted) {
      if (unconfirmed) sentRequests.set(key, unconfirmed);
      else sentRequests.delete(key);
    }
  }
}

/**
 * Shows a dialog that the last request with this key may have arrived. Resolves to undefined if it is not
 * unconfirmed.
 */
export async function showUnconfirmed(key: string, canRepeat = false) {
  const way = sentRequests.get(key);
  if (!way || way === 'running') return undefined;
  const { common, connection } = localizedStrings;
  return queueDialog({
    ...way,
    variant: 'error',
    text: connection.unconfirmed,
    buttonText: canRepeat ? connection.sendAgain : common.close,
    cancelText: canRepeat ? common.close : undefined,
  });
}
