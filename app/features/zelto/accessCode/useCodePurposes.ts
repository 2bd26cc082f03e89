import { useQueryClient } from '@tanstack/react-query';

import { CheckPasswordDtoSceneEnum, CheckPasswordDtoTypeEnum } from '@/api/telematics/enumerations';
import { getBackendUserCarsQueryKey } from '@/features/cars/backendCarQueries';
import { useAnnounceJob } from '@/features/garage/jobs/useAnnounceJob';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ZeltoTelematicsAccountApi, ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { UserBulkFormsApi } from '@/services/backend/registry/users';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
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

/** Uses the entered code. Each function navigates away when it succeeds, and rejects when it fails. */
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

  const reportBinding = async (vin: string, requestedAt: number) => {
    // The cached vehicle list does not contain the new car yet.
    void client.invalidateQueries({ queryKey: vehiclesKey });
    await client.prefetchQuery(getZeltoTelematicsVehiclesQueryOptions());
    const details = { bind_vin: vin, enginenumber: getEngineNumber(client, vin) };
    await logZAVEventToTSP(vin, ZeltoCommandCodeEnum.VehicleBind, details, requestedAt);
  };

  return {
    async activation(password, { vin, phone, isMain: isPrimary }) {
      const requestedAt = Date.now();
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
      void reportBinding(vin, requestedAt);
      void refreshQueries(client, [getBackendUserCarsQueryKey()]);
      void connection.initializeSDK(vin);
      returnTo('Garage');
    },

    async 'bulk-mode'(password, { isAll, vinList: items, phone, language }) {
      const order = { isAll, items, payload: { language, phone, password } };
      const job = await makeOnce(async () =>
        readRecord(await UserBulkFormsApi.bulkFormsControllerActivateTelematics(order)),
      );
      announceJob(job);
      returnTo('Garage');
    },

    async 'share-access'(password, { vin, form }) {
      const requestedAt = Date.now();
      const access = {
        phone: form.phone,
        userId: form.user.id,
        password,
        vin,
        authorityList: getSharedPermissionsFromForm(form.features),
        startTime: form.startDate,
        endTime: form.endDate,
      };
      const response = await makeOnce(() =>
        ZeltoTelematicsVehicleApi.zeltoVehicleControllerAddVehicleAuthority(access),
      );
      requireSuccess(response, '');
      const details = { authorized_vin: vin, authorized_enginenumber: getEngineNumber(client, vin) };
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.ShareVehicleAdd, details, requestedAt);
      void refreshQueries(client, [getZeltoTelematicsSharedQueryKey(vin)]);
      returnTo('ZeltoTelematicsShareList');
    },

    async unbind(password, { vin }) {
      const requestedAt = Date.now();
      const response = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerUnbindVehicle({ vin, password });
      requireSuccess(response, `Error on unbinding ${vin} vehicle`);
      showSuccess(settings.unbindSucceed);
      const details = { bind_vin: vin, enginenumber: getEngineNumber(client, vin) };
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.VehicleUnbind, details, requestedAt);
      await Promise.all([refreshQueries(client, [vehiclesKey]), connection.deInitializeSDK()]);
      returnTo('Garage');
    },

    async 'change-code'(password, { vin }) {
      const requestedAt = Date.now();
      const response = await ZeltoTelematicsAccountApi.zeltoAccountControllerChangePassword({
        vin,
        password,
      });
      requireSuccess(response, `Error on changing access code for ${vin} vehicle`);
      void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.PasswordChange, undefined, requestedAt);
      showSuccess(settings.changePasswordSucceed);
      returnTo('ZeltoTelematicsSettings');
    },

    async verify(password, { vin }) {
      const response = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerCheckPassword({
        password,
        vin,
        scene: CheckPasswordDtoSceneEnum.RemoteControl,
        type: CheckPasswordDtoTypeEnum.NumericPass,
      });
      const task = requireSuccess(response, `Error on verifying access for ${vin} vehicle`);
      await connection.setNewTaskInfo(vin, task?.taskId ?? '');
      // Resolve now, even if another screen covers this one: otherwise the waiting command, such as an engine start,
      // would run unexpectedly when the user returns.
      if (isMounted()) connection.verificationPromise.current?.resolve();
      close();
    },
  };
}
