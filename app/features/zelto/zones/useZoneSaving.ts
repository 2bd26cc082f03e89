import { CommonActions } from '@react-navigation/native';

import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { getZeltoTelematicsZonesQueryKey } from './queries';
import { describeZone, type NewZone } from './zoneForm';
import { saveZone } from './zoneRequests';
import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/** Saves a zone, in place of `former` if there is one, and returns to the list. */
export function useZoneSaving(former: EFbodyList | undefined) {
  const { previousZoneRemains } = useLocale().translations.telematics.zoneControl.edit;
  const navigation = useAppNavigation();
  const { returnTo } = useSafeNavigation();
  const { activeVIN } = useZeltoTelematicsInfo();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const showError = useErrorToast();

  // Both steps hold the zone, and the user may go back to the first.
  const onFormerChange = (item: EFbodyList | undefined) =>
    navigation
      .getState()
      .routes.filter(({ name }) => name === 'ZeltoTelematicsZoneEdit')
      .forEach(({ key }) => navigation.dispatch({ ...CommonActions.setParams({ item }), source: key }));

  const { send, isSending } = useSend(
    (vin: string, zone: NewZone) => {
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ElectronicFenceAdd, describeZone(zone));
      return saveZone(vin, zone, { former, onFormerChange });
    },
    {
      refreshes: [getZeltoTelematicsZonesQueryKey(activeVIN)],
      onFailure: (failure) => showFailure(failure),
      onSuccess: ({ hasFormerStayed }) => {
        if (hasFormerStayed) showError(previousZoneRemains);
        returnTo('ZeltoTelematicsZoneList');
      },
    },
  );

  return { isSaving: isSending, save: (zone: NewZone) => void (activeVIN && send(activeVIN, zone)) };
}
