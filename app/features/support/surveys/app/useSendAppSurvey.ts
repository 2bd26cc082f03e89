/*
 * Sends the answers of the app survey and runs what follows a success or a failure. The answers
 * are joined with version and device data, tracked, then posted to the backend. After a success
 * the completion time is stored, a store review may be requested, and navigation returns to the
 * news before the thanks dialog opens. A failure leaves the user on the survey screen, with no
 * completion time stored.
 */
import { formatISO } from 'date-fns/formatISO';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { deviceInfo, getDeviceId } from '@/platform/deviceInfo';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { NPSFormsApi } from '@/services/backend/registry/forms';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { useAppDetails } from '@/services/utils/appDetails';
import { wait } from '@/services/utils/wait';
import type { ShowActionModal } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

import { type AppSurveyAnswers, listGrades } from './appSurveyAnswers';
import { rateAppInStore } from './rateAppInStore';

/** `showOwnModal` shows errors above the modal screen. The success dialog opens after the screen has closed. */
export function useSendAppSurvey(showOwnModal: ShowActionModal) {
  const { error, success } = useLocale().translations.appSurvey;
  const { appVersion, buildNumber } = useAppDetails();
  const { showActionModal } = useActionCallback();
  const { returnTo } = useSafeNavigation();

  return useSend(
    async (answers: AppSurveyAnswers) => {
      // Version "5.2" with build "310" becomes "5.2 (310)". The answers are spread first, so the
      // fields below win if a name is ever the same.
      const body = {
        ...answers,
        appVersion: `${appVersion} (${buildNumber})`,
        deviceId: `NAME: ${deviceInfo.deviceName} ID: ${await getDeviceId()}`,
      };
      // Not awaited, so tracking does not delay the request. It starts before the request, so an
      // attempt that fails later is tracked too.
      void trackAnalyticsEvent('survey_nps', body);
      await makeOnce(() => NPSFormsApi.npsFormControllerCreate(body));
    },
    {
      once: { getKey: () => 'app survey' },
      onSuccess: async (_, answers) => {
        // Stored before the navigation and the dialog, so the completion is recorded even if the
        // user never closes the dialog.
        storage.general.set(GeneralStorageKeysEnum.SURVEY_COMPLETED_TIMESTAMP, formatISO(Date.now()));
        // Safe to leave without `await` or `catch`, because `rateAppInStore` catches its own
        // failures.
        void rateAppInStore(listGrades(answers));
        returnTo('News');
        await wait(0);
        // `await`: the button stays disabled during the closing animation, so a double tap sends nothing.
        await showActionModal({
          variant: 'success',
          title: success.title,
          text: success.text,
          buttonText: success.button,
        });
      },
      // The survey screen is still open here, so the error uses the modal that shows above it.
      onFailure: () =>
        void showOwnModal({
          variant: 'error',
          title: error.title,
          text: error.text,
          buttonText: error.button,
        }),
    },
  );
}
