import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { TelematicsSettingsApi } from '@/services/backend/registry/telematics';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { useSend } from '@/ui/kit/requests/useSend';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { getSettingRequests, type TelematicsSettingsForm, ZAVOZ_AUTORUN_SETTINGS } from './settingsForm';
import { getZavozTelematicsSettingsQueryKey, useZavozTelematicsApplyingSettingsQuery } from '../queries';

/** Waits for all requests, even after one fails, so that the refetch afterwards includes every accepted setting. */
async function sendSettings(unitId: string, values: TelematicsSettingsForm) {
  const requests = getSettingRequests(unitId, values).map((setting) =>
    TelematicsSettingsApi.settingControllerSendSetting(setting),
  );
  await Promise.allSettled(requests);
  await Promise.all(requests);
}

/** `isApplying` stays true after the requests, until the unit has applied the settings. */
export function useApplySettings(unitId: string) {
  const { zidaduSettings } = useLocale().translations.telematics;
  const client = useQueryClient();
  const showSuccess = useSuccessToast();
  const { close } = useSafeNavigation();

  const applying = useZavozTelematicsApplyingSettingsQuery(unitId, { staleTime: 0 });
  // Refetches if the query failed on a previous screen.
  useQueryState(applying);
  const isApplying = !applying.isError && ZAVOZ_AUTORUN_SETTINGS.some((code) => applying.data?.[code]);

  useEffect(() => {
    if (!isApplying) return undefined;
    const queryKey = getZavozTelematicsSettingsQueryKey(unitId, ZAVOZ_AUTORUN_SETTINGS);
    return () => void client.invalidateQueries({ queryKey });
  }, [client, isApplying, unitId]);

  const { send, isSending } = useSend((values: TelematicsSettingsForm) => sendSettings(unitId, values), {
    refreshes: [getZavozTelematicsSettingsQueryKey(unitId)],
    onSuccess: () => {
      showSuccess(zidaduSettings.applyingSettings);
      close();
    },
  });
  return { send, isSending, isApplying };
}
