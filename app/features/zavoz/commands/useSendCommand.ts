import { useQueryClient } from '@tanstack/react-query';

import type { SentCommand } from '@/api/telematics/unitRecords';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { TelematicsUnitsApi } from '@/services/backend/registry/telematics';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { getFailureText } from '@/services/errors/getFailureText';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readRecord } from '@/services/query/responses';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { nameUnitInText } from './nameUnitInText';
import { getExecutingCommandsKey } from './queries';
import type { SendableCommand } from './successCommandStatesRecord';
import { getMessageText } from '../events/getMessageText';

/**
 * Sends a command without retries and without an offline queue. Returns undefined after a failure, for which it has
 * shown a toast, or if the user has signed out in the meantime.
 */
export function useSendCommand(unitId: string) {
  const { translations } = useLocale();
  const client = useQueryClient();
  const showErrorToast = useErrorToast();
  const showError = (text: string) => showErrorToast(nameUnitInText(client, unitId, text));

  return async (mobileCode: SendableCommand): Promise<SentCommand | undefined> => {
    const session = getSessionSignal();
    try {
      const response = await TelematicsUnitsApi.securityObjectControllerSendCommand(unitId, { mobileCode });
      return session.aborted ? undefined : readRecord(response);
    } catch (failure) {
      aLogger.info(`The command ${mobileCode} was not accepted`, getErrorBody(failure));
      if (session.aborted) return undefined;
      const reason = getServiceMessage(failure);
      showError(getFailureText(failure, reason ? getMessageText(reason) : translations.errorBoundary.title));
      // No response: the unit may still have received the command. The refetched list then makes its button pending.
      if (hasNoResponse(failure)) await refreshQueries(client, [getExecutingCommandsKey(unitId)]);
      return undefined;
    }
  };
}
