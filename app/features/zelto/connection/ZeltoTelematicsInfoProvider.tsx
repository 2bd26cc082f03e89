import { useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';

import { useCarsController } from '@/features/cars/useCarsController';
import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { useResetAfterAbsence } from '@/navigation/useResetAfterAbsence';
import { useAuth } from '@/services/auth/useAuth';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { cacheReport } from '@/services/query/cacheReport';
import { type ToastDispatchAction, ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

import { getIsCarActivated } from '../getIsCarActivated';
import { ZeltoTelematicsInfoContext } from './useZeltoTelematicsInfo';
import { ZeltoConnection } from './ZeltoConnection';
import { getTelematicsStateQueryKey } from '../vehicleState/useTelematicsStateQuery';

const ALARM_TOAST_ID = 'zelto-telematics-alarm';

const getAlarmToastAction = (isTriggered: boolean): ToastDispatchAction =>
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
          // The cached state is outdated: the SDK reports only the active car.
          if (vin) void client.resetQueries({ queryKey: getTelematicsStateQueryKey(vin) });
          setActiveVIN(vin);
        },
        onUnreachableChange: setUnreachableVIN,
        onState: (vin, state) => cacheReport(client, getTelematicsStateQueryKey(vin), state),
        onAlarmChange: (isTriggered) => dispatchToast(getAlarmToastAction(isTriggered)),
      }),
  );
  // Also at the start, so that no task survives a restart. A layout effect runs before those that connect a car.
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

/** Connects the first car when the list has loaded. Mounted only for signed-in users, as guests have no cars. */
function FirstCar({ onFound }: { onFound: (vin: string) => unknown }) {
  const { cars, areCarsLoading } = useCarsController({
    includeTelematicsCars: true,
    lsCarsTakeCount: DEFAULT_CARS_TAKE_MINOR,
  }).general;
  const connectFirstCar = useEffectEvent(() => {
    const [car] = cars;
    if (car?.vin && getIsCarActivated(car.authorizationType)) onFound(car.vin);
  });
  useEffect(() => {
    if (!areCarsLoading) connectFirstCar();
  }, [areCarsLoading]);
  return null;
}
