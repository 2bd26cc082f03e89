import type { QueryKey } from '@tanstack/react-query';

import type { DealerSurveyResponse } from '@/api/forms/dealerSurveyRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { MIN_CSI_SSI_GRADE } from '@/services/constants/limits';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { readRecord } from '@/services/query/responses';
import { getPositiveGradesSlider } from '@/services/utils/values';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useSend } from '@/ui/kit/requests/useSend';

import type { LSSurveyDto } from './getLSSurveyDtoFromForm';
import { getSurveysKeys } from '../../openSurveys';

/** The dealer system's id for answers from the app. */
const APP_CONTACT_TYPE = 3;
const SEND_FAILURE = 'Error on sending CSI form';

interface DealerSurveyOptions<Subject> {
  /** The body field with the id of the visit or the car. */
  subject: Subject;
  post: (body: Subject & LSSurveyDto & { ctid: number }) => Promise<{ data: DealerSurveyResponse }>;
  /** Checks after a lost response whether the answers have arrived: the dealer system then closes the survey. */
  hasArrived: () => Promise<boolean>;
  analyticsEvent: string;
  reportToMarketing: () => Promise<unknown>;
  /** Keys of the queries that contain the survey's status. */
  refreshes: readonly QueryKey[];
}

/** Sends the answers and closes the screen. After low grades, offers to create an appeal. */
export function useSendDealerSurvey<Subject extends object>({
  subject,
  post,
  hasArrived,
  analyticsEvent,
  reportToMarketing,
  refreshes,
}: DealerSurveyOptions<Subject>) {
  const { about, appeals, appSurvey, common } = useLocale().translations;
  const { showActionModal } = useActionCallback();
  const showError = useErrorModal();
  const { close } = useSafeNavigation();

  const offerAppeal = async () => {
    const { ok } = await showActionModal({
      variant: 'error',
      title: appSurvey.feedback.unsatisfiedWithServiceTitle,
      text: appSurvey.feedback.unsatisfiedWithServiceDescription,
      buttonText: appeals.createAppeal,
      cancelText: common.cancel,
    });
    if (ok) navigateTo('AppealCreate');
  };

  return useSend(
    async (answers: LSSurveyDto) => {
      const body = { ...subject, ctid: APP_CONTACT_TYPE, ...answers };
      const response = await makeOnce<DealerSurveyResponse>(
        async () => readRecord(await post(body)),
        async () => ((await hasArrived()) ? { userInfo: about.successRequest } : undefined),
      );
      void trackAnalyticsEvent(analyticsEvent, { ...body });
      return response;
    },
    {
      once: { getKey: () => `survey ${JSON.stringify(subject)}` },
      refreshes: [...refreshes, getSurveysKeys('closed')],
      onSuccess: async (response, { sliders }) => {
        if (!response.userInfo) return showError(response.errorInfo);

        reportToMarketing().catch((failure: unknown) => aLogger.debugError(failure));
        close();
        const grades = sliders.map(({ value }) => value);
        // `await`: the button stays disabled during the closing animation, so a double tap sends nothing.
        await (getPositiveGradesSlider(grades, MIN_CSI_SSI_GRADE)
          ? showActionModal({ variant: 'success', title: response.userInfo, buttonText: common.close })
          : offerAppeal());
      },
      onFailure: (cause) => {
        aLogger.warn(new Error(SEND_FAILURE, { cause }));
        showError(SEND_FAILURE);
      },
    },
  );
}
