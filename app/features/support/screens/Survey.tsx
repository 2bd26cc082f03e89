import { useState } from 'react';

import type { CustomSurveyDto } from '@/api/forms/surveyRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { SurveysApi } from '@/services/backend/registry/forms';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { readPage } from '@/services/query/responses';
import { readDate } from '@/services/utils/dates';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';

import { getSurveysKeys } from '../openSurveys';
import { SurveyForm } from '../surveys/custom/SurveyForm';
import { useGetSurveyQuery } from '../surveys/queries';

/** A survey from our backend. */
export function Survey() {
  const { appSurvey } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { showActionModal } = useActionCallback();
  const { close } = useSafeNavigation();
  const id = String(useRouteParams('Survey').id);
  const query = useGetSurveyQuery(id);
  const [openedAt] = useState(() => new Date());

  const { send, isSending } = useSend(
    (type: string, questions: CustomSurveyDto['questions']) => {
      const body = { id, questions };
      void trackAnalyticsEvent(`survey_${type}`, body);
      return makeOnce<unknown>(
        () => SurveysApi.customSurveyControllerSave(body),
        // Compare dates: the service rejects answers to a survey that was completed earlier, which an old link can open.
        async () =>
          readPage(await SurveysApi.customSurveyControllerGetClosed()).data.find(
            (closed) => closed.id === id && (readDate(closed.createdAt) ?? 0) >= openedAt,
          ),
      );
    },
    {
      once: { getKey: () => `survey ${id}` },
      refreshes: [getSurveysKeys('open'), getSurveysKeys('closed')],
      onSuccess: () => {
        const { custom, button } = appSurvey.success;
        close();
        // Return the promise: the button stays disabled during the closing animation, so a double tap sends nothing.
        return showActionModal({
          variant: 'success',
          title: custom.title,
          text: custom.text,
          buttonText: button,
        });
      },
    },
  );

  return (
    <FullScreenBackLayout
      title={appSurvey.survey}
      useEffectsTheme={false}
      useKeyboardAwareScrollView
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      <QueryView query={query} loading={<Empty isLoading containerStyle={sharedLayoutStyles.flexGrow} />}>
        {(survey) => (
          <SurveyForm
            // `key`: reset the form only if the questions change, not after each refetch.
            key={JSON.stringify(survey.questions)}
            survey={survey}
            isSending={isSending}
            onSubmit={(answers) => send(survey.type, answers)}
          />
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}
