/*
 * Gives the zone editor a `save` function and a flag for the request in progress. A save logs an
 * analytics event, then hands the zone to `saveZone`, which also deals with the one being
 * replaced. If that fails after deleting the old zone, `onPreviousChange` runs before the error is
 * reported and puts the restored copy, with its new id, into the route params. Otherwise a retry
 * from the editor would refer to an id that is gone.
 */
import { CommonActions } from '@react-navigation/native';

import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { navigateTo } from '@/navigation/navigationRef';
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
  const { alerts, formatString, telematics } = useLocale().translations;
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
      // Not awaited, so saving does not depend on the analytics request. The event is logged for
      // failed saves too.
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ElectronicFenceAdd, describeZone(zone));
      return saveZone(vin, zone, { previous, onPreviousChange });
    },
    {
      once: {
        // Built from car and name, so saves of two differently named zones count as different
        // requests.
        getKey: (vin, { name }) => `zone ${vin} ${name}`,
        getWay: (_vin, { name }) => ({
          title: formatString(alerts.sentRequests.zone, name),
          hyperText: telematics.zoneControl.title,
          onHyperTextPress: () => navigateTo('ZeltoTelematicsZoneList'),
        }),
      },
      refreshes: [getZeltoTelematicsZonesQueryKey(activeVIN)],
      onFailure: (failure) => showFailure(failure),
      // A previous zone that could not be deleted does not make the save fail, since the new one
      // exists. The user is told about the leftover and still returns to the list. After a real
      // failure the editor stays open.
      onSuccess: ({ hasPreviousRemained }) => {
        if (hasPreviousRemained) showError(telematics.zoneControl.edit.previousZoneRemains);
        returnTo('ZeltoTelematicsZoneList');
      },
    },
  );

  // Does nothing without an active VIN.
  return { isSaving: isSending, save: (zone: NewZone) => void (activeVIN && send(activeVIN, zone)) };
}
