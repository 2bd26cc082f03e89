import { useQueryClient } from '@tanstack/react-query';

import type { TelematicsEvent } from '@/api/telematics/historyRecords';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { NotificationActionId, type ToastFields, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { useUnitMessages } from './useUnitMessages';
import { useUnits } from './useUnits';
import { getMessageText } from '../events/getMessageText';
import { getChangedEventsKeys, getTelematicsEventsQueryKey } from '../events/queries';

const ALARM_TOAST_TIMEOUT_MS = 60_000;

/** Shows a toast for each event of a unit, on any screen. */
export function ZavozTelematicsNotifier() {
  const client = useQueryClient();
  const dispatch = useToastsDispatch();
  const { translations } = useLocale();

  const getAlarmFields = (vin?: string | null): ToastFields => ({
    type: ToastType.Warning,
    autoDismissTimeout: ALARM_TOAST_TIMEOUT_MS,
    ...(!!vin && {
      actionText: translations.telematics.remoteControl.goToRemoteControl,
      toastAction: {
        type: NotificationActionId.NavigateTo,
        payload: { screen: 'ZavozTelematicsRemoteControl', params: { vin } },
      },
    }),
  });

  useUnitMessages(useUnits(), ({ type, data }, unit) => {
    if (type !== 'event') return;
    void refreshQueries(client, getChangedEventsKeys(unit.id));
    // An event without a code has no text for a toast. The refetched list will include it.
    if (typeof data.code !== 'string') return;
    const event = { ...data, isAck: false, id: aLogger.createId(), createdAt: new Date().toISOString() };
    client.setQueryData<TelematicsEvent[]>(getTelematicsEventsQueryKey(unit.id, false), (events = []) => [
      event,
      ...events,
    ]);

    dispatch({
      actionType: 'push',
      id: event.id,
      message: getMessageText(event.code),
      isAutoDismissible: true,
      ...(event.alarm === true ? getAlarmFields(unit.vin) : { type: ToastType.Info }),
    });
  });

  return null;
}
