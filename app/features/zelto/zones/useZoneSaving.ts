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

/** Saves a zone, replacing `previous` if given, then returns to the list. */
export function useZoneSaving(previous: EFbodyList | undefined) {
  const { previousZoneRemains } = useLocale().translations.telematics.zoneControl.edit;
  const navigation = useAppNavigation();
  const { returnTo } = useSafeNavigation();
  const { activeVIN } = useZeltoTelematicsInfo();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const showError = useErrorToast();

  // Update the route params of both steps, as the user may return to the first one.
  const onPreviousChange = (item: EFbodyList | undefined) =>
    navigation
      .getState()
      .routes.filter(({ name }) => name === 'ZeltoTelematicsZoneEdit')
      .forEach(({ key }) => navigation.dispatch({ ...CommonActions.setParams({ item }), source: key }));

  const { send, isSending } = useSend(
    (vin: string, zone: NewZone) => {
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ElectronicFenceAdd, describeZone(zone));
      return saveZone(vin, zone, { previous, onPreviousChange });
    },
    {
      refreshes: [getZeltoTelematicsZonesQueryKey(activeVIN)],
      onFailure: (failure) => showFailure(failure),
      onSuccess: ({ hasPreviousRemained }) => {
        if (hasPreviousRemained) showError(previousZoneRemains);
        returnTo('ZeltoTelematicsZoneList');
      },
    },
  );

  return { isSaving: isSending, save: (zone: NewZone) => void (activeVIN && send(activeVIN, zone)) };
}
