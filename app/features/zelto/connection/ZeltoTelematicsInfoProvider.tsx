import { useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';

import { useCarsController } from '@/features/cars/useCarsController';
import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { useResetAfterAbsence } from '@/navigation/useResetAfterAbsence';
import { useAuth } from '@/services/auth/useAuth';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { takeReport } from '@/services/query/takeReport';
import { type ToastDispatchAction, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

import { getIsCarActivated } from '../getIsCarActivated';
import { ZeltoTelematicsInfoContext } from './useZeltoTelematicsInfo';
import { ZeltoConnection } from './ZeltoConnection';
import { getTelematicsStateQueryKey } from '../vehicleState/useTelematicsStateQuery';

const ALARM_TOAST_ID = 'zelto-telematics-alarm';

const tellAlarm = (isTriggered: boolean): ToastDispatchAction =>
  isTriggered
    ? {
        actionType: 'distinct-id-push',
        id: ALARM_TOAST_ID,
        type: ToastType.Error,
        icon: IconEnum.Warning,
        message: localizedStrings.telematics.remoteControl.alarm,
        isAutoDismissible: true,
      }
    : { actionType: 'hide-by-id', id: ALARM_TOAST_ID };

/** Holds the connection to the active car for as long as the app runs. */
export function ZeltoTelematicsInfoProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const dispatchToast = useToastsDispatch();
  const { isAuth, userData } = useAuth();
  const userId = isAuth ? userData?.sub : undefined;
  const [activeVIN, setActiveVIN] = useState<string | null>(null);

  const [unreachableVIN, setUnreachableVIN] = useState<string | null>(null);
  const [connection] = useState(
    () =>
      new ZeltoConnection({
        onActiveChange: (vin) => {
          // Nobody has listened to this car since it was last active.
          if (vin) void client.resetQueries({ queryKey: getTelematicsStateQueryKey(vin) });
          setActiveVIN(vin);
        },
        onUnreachableChange: setUnreachableVIN,
        onState: (vin, state) => takeReport(client, getTelematicsStateQueryKey(vin), state),
        onAlarmChange: (isTriggered) => dispatchToast(tellAlarm(isTriggered)),
      }),
  );
  // At the start too, so no task outlives one; and before the effects below could connect a car.
  useLayoutEffect(() => connection.reset(), [connection, userId]);
  useAppRestoredFromBackground(connection.clearExpiredTask, connection.clearExpiredTask);
  useResetAfterAbsence([getTelematicsStateQueryKey(activeVIN)]);

  const value = useMemo(
    () => ({
      activeVIN,
      unreachableVIN,
      initializeSDK: connection.initializeSDK,
      deInitializeSDK: connection.deInitializeSDK,
      verifyAuthority: connection.verifyAuthority,
      verificationPromise: connection.verificationPromise,
      clearCachedTaskInfo: connection.clearCachedTaskInfo,
      setNewTaskInfo: connection.setNewTaskInfo,
      refreshTaskCreationDate: connection.refreshTaskCreationDate,
      retrieveNewTokenAndUpdate: connection.retrieveNewTokenAndUpdate,
    }),
    [activeVIN, connection, unreachableVIN],
  );

  return (
    <ZeltoTelematicsInfoContext value={value}>
      {!!userId && <FirstCar key={userId} onFound={connection.connectAtStart} />}
      {children}
    </ZeltoTelematicsInfoContext>
  );
}

/** Looks at the user's first car whenever the list has loaded. Mounted for a user only: a guest has no cars. */
function FirstCar({ onFound }: { onFound: (vin: string) => unknown }) {
  const { cars, areCarsLoading } = useCarsController({
    includeTelematicsCars: true,
    lsCarsTakeCount: DEFAULT_CARS_TAKE_MINOR,
  }).general;
  const look = useEffectEvent(() => {
    const [car] = cars;
    if (car?.vin && getIsCarActivated(car.authorizationType)) onFound(car.vin);
  });
  useEffect(() => {
    if (!areCarsLoading) look();
  }, [areCarsLoading]);
  return null;
}
