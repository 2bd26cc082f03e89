import { useQueryClient } from '@tanstack/react-query';

import { CheckPasswordDtoSceneEnum, CheckPasswordDtoTypeEnum } from '@/api/telematics/enumerations';
import { getBackendUserCarsQueryKey } from '@/features/cars/backendCarQueries';
import { useAnnounceJob } from '@/features/garage/jobs/useAnnounceJob';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ZeltoTelematicsAccountApi, ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { UserBulkFormsApi } from '@/services/backend/registry/users';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readRecord } from '@/services/query/responses';
import { storage } from '@/services/storage/storage';
import { useIsMounted } from '@/services/utils/useIsMounted';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { requireSuccess } from '../connection/requireSuccess';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { getTelematicsLanguageFromLocale } from '../getTelematicsLanguageFromLocale';
import {
  getEngineNumber,
  getZeltoTelematicsVehiclesQueryKey,
  getZeltoTelematicsVehiclesQueryOptions,
} from '../queries';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';
import type { ZeltoTelematicsCodeSetupType } from '../routeParams';
import { getZeltoTelematicsSharedQueryKey } from '../sharing/queries';
import { getSharedPermissionsFromForm } from '../sharing/shareAccessForm';

type Purposes = {
  [Purpose in ZeltoTelematicsCodeSetupType as Purpose['type']]: (
    password: string,
    purpose: Purpose,
  ) => Promise<void>;
};

/** What is done with an entered code, for each purpose of the screen. Each ends by leaving the screen, or fails. */
export function useCodePurposes(): Purposes {
  const { translations, currentLocale } = useLocale();
  const { settings } = translations.telematics;
  const connection = useZeltoTelematicsInfo();
  const client = useQueryClient();
  const { close, returnTo } = useSafeNavigation();
  const isMounted = useIsMounted();
  const announceJob = useAnnounceJob();
  const showSuccess = useSuccessToast();

  const vehiclesKey = getZeltoTelematicsVehiclesQueryKey();

  const reportBinding = async (vin: string, askedAt: number) => {
    // The cached list is from before the new car.
    void client.invalidateQueries({ queryKey: vehiclesKey });
    await client.prefetchQuery(getZeltoTelematicsVehiclesQueryOptions());
    const details = { bind_vin: vin, enginenumber: getEngineNumber(client, vin) };
    await logZAVEventToTSP(vin, ZeltoCommandCodeEnum.VehicleBind, details, askedAt);
  };

  return {
    async activation(password, { vin, phone, isMain: isPrimary }) {
      const askedAt = Date.now();
      const account = {
        vin,
        phone,
        isPrimary,
        password,
        language: getTelematicsLanguageFromLocale(currentLocale),
      };
      const { code, body } = readRecord(
        await ZeltoTelematicsAccountApi.zeltoAccountControllerActivate(account),
      );
      const missing = (what: string) =>
        new Error(`Error on registering telematics account. No user ${what} got`, { cause: code });
      if (!body?.tUserId) throw missing('id');
      const token = await connection.retrieveNewTokenAndUpdate(vin);
      if (!token) throw missing('token');

      storage.zeltoTelematicsInfo.set(String(body.tUserId), token);
      void reportBinding(vin, askedAt);
      void refreshQueries(client, [getBackendUserCarsQueryKey()]);
      void connection.initializeSDK(vin);
      returnTo('Garage');
    },

    async 'bulk-mode'(password, { isAll, vinList: items, phone, language }) {
      const order = { isAll, items, payload: { language, phone, password } };
      announceJob(readRecord(await UserBulkFormsApi.bulkFormsControllerActivateTelematics(order)));
      returnTo('Garage');
    },

    async 'share-access'(password, { vin, form }) {
      const askedAt = Date.now();
      const answer = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerAddVehicleAuthority({
        phone: form.phone,
        userId: form.user.id,
        password,
        vin,
        authorityList: getSharedPermissionsFromForm(form.features),
        startTime: form.startDate,
        endTime: form.endDate,
      });
      requireSuccess(answer, '');
      const details = { authorized_vin: vin, authorized_enginenumber: getEngineNumber(client, vin) };
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ShareVehicleAdd, details, askedAt);
      void refreshQueries(client, [getZeltoTelematicsSharedQueryKey(vin)]);
      returnTo('ZeltoTelematicsShareList');
    },

    async unbind(password, { vin }) {
      const askedAt = Date.now();
      const answer = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerUnbindVehicle({ vin, password });
      requireSuccess(answer, `Error on unbinding ${vin} vehicle`);
      showSuccess(settings.unbindSucceed);
      const details = { bind_vin: vin, enginenumber: getEngineNumber(client, vin) };
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.VehicleUnbind, details, askedAt);
      await Promise.all([refreshQueries(client, [vehiclesKey]), connection.deInitializeSDK()]);
      returnTo('Garage');
    },

    async 'change-code'(password, { vin }) {
      const askedAt = Date.now();
      const answer = await ZeltoTelematicsAccountApi.zeltoAccountControllerChangePassword({ vin, password });
      requireSuccess(answer, `Error on changing access code for ${vin} vehicle`);
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.PasswordChange, undefined, askedAt);
      showSuccess(settings.changePasswordSucceed);
      returnTo('ZeltoTelematicsSettings');
    },

    async verify(password, { vin }) {
      const answer = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerCheckPassword({
        password,
        vin,
        scene: CheckPasswordDtoSceneEnum.RemoteControl,
        type: CheckPasswordDtoTypeEnum.NumericPass,
      });
      const task = requireSuccess(answer, `Error on verifying access for ${vin} vehicle`);
      await connection.setNewTaskInfo(vin, task?.taskId ?? '');
      // At once, also from under another screen: at the return to this one nobody expects the engine to start any
      // more.
      if (isMounted()) connection.verificationPromise.current?.resolve();
      close();
    },
  };
}
