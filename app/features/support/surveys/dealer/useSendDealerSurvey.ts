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

/** The dealer system's id for answers that come through the app. */
const APP_CONTACT_TYPE = 3;
const SEND_FAILURE = 'Error on sending CSI form';

interface DealerSurveyOptions<Subject> {
  /** The field of the body that names the visit or the car. */
  subject: Subject;
  post: (body: Subject & LSSurveyDto & { ctid: number }) => Promise<{ data: DealerSurveyResponse }>;
  /** Whether the dealer system has the answers: it closes the survey then. */
  isTaken: () => Promise<boolean>;
  analyticsEvent: string;
  reportToMarketing: () => Promise<unknown>;
  /** The garage's data that tell whether the survey is open. */
  refreshes: readonly QueryKey[];
}

/** Sends the answers, leaves the screen once they are taken, and offers an appeal after low grades. */
export function useSendDealerSurvey<Subject extends object>({
  subject,
  post,
  isTaken,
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
      const answer = await makeOnce<DealerSurveyResponse>(
        async () => readRecord(await post(body)),
        async () => ((await isTaken()) ? { userInfo: about.successRequest } : undefined),
      );
      void trackAnalyticsEvent(analyticsEvent, { ...body });
      return answer;
    },
    {
      once: { getKey: () => `survey ${JSON.stringify(subject)}` },
      refreshes: [...refreshes, getSurveysKeys('closed')],
      onSuccess: async (answer, { sliders }) => {
        if (!answer.userInfo) return showError(answer.errorInfo);

        reportToMarketing().catch((failure: unknown) => aLogger.debugError(failure));
        close();
        const grades = sliders.map(({ value }) => value);
        // Awaited, so that the button of the screen that slides away takes no second press.
        await (getPositiveGradesSlider(grades, MIN_CSI_SSI_GRADE)
          ? showActionModal({ variant: 'success', title: answer.userInfo, buttonText: common.close })
          : offerAppeal());
      },
      onFailure: (cause) => {
        aLogger.warn(new Error(SEND_FAILURE, { cause }));
        showError(SEND_FAILURE);
      },
    },
  );
}
