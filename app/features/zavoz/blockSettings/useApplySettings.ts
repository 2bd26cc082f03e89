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

/** Ends only when all requests have, so that what is read afterwards knows of every one that got through. */
async function sendSettings(unitId: string, values: TelematicsSettingsForm) {
  const requests = getSettingRequests(unitId, values).map((setting) =>
    TelematicsSettingsApi.settingControllerSendSetting(setting),
  );
  await Promise.allSettled(requests);
  await Promise.all(requests);
}

/** Sends the settings, and follows the unit, which takes a while to apply them. */
export function useApplySettings(unitId: string) {
  const { zidaduSettings } = useLocale().translations.telematics;
  const client = useQueryClient();
  const showSuccess = useSuccessToast();
  const { close } = useSafeNavigation();

  const applying = useZavozTelematicsApplyingSettingsQuery(unitId, { staleTime: 0 });
  // Asks again after the failure of an earlier screen.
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
