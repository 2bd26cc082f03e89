import { useQueryClient } from '@tanstack/react-query';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ZeltoTelematicsAccountApi } from '@/services/backend/registry/telematics';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { getZeltoTelematicsConfigQueryKey } from '../queries';
import { getConfigDtoFromRecord, type TelematicsConfig } from './telematicsConfig';

const saveConfig = ({ quickAccess, additionalInfo, autorunDuration }: TelematicsConfig) =>
  ZeltoTelematicsAccountApi.zeltoAccountControllerCreateOrUpdCustomerConfig({
    quickAccess: getConfigDtoFromRecord(quickAccess),
    additionalInfo: getConfigDtoFromRecord(additionalInfo),
    autorunDuration,
  });

/** Replaces the whole config, then returns to the settings. */
export function useSaveConfig() {
  const { errorBoundary, telematics } = useLocale().translations;
  const client = useQueryClient();
  const { returnTo } = useSafeNavigation();
  const showSuccess = useSuccessToast();
  const showError = useErrorToast();

  return useSend(saveConfig, {
    onSuccess: (_, config) => {
      const queryKey = getZeltoTelematicsConfigQueryKey();
      // Update the cache before the refetch: the other editor could otherwise save the old values again.
      client.setQueryData(queryKey, config);
      void refreshQueries(client, [queryKey]);
      showSuccess(telematics.settings.configureQuickActions.success);
      returnTo('ZeltoTelematicsSettings');
    },
    onFailure: (cause) => {
      aLogger.error(new Error('Error on zelto telematics config update', { cause }));
      showError(getFailureText(cause, errorBoundary.title));
    },
  });
}
