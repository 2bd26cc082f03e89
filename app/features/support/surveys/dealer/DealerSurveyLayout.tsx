/*
 * Provides the screen for dealer surveys, from loading the survey to sending its answers. The
 * caller supplies the query, the header and the sending function; the layout shows the loading,
 * empty or loaded state. Once a survey is there, the inner form keeps the values, checks them on
 * save and passes the converted answers to `send`. The form state belongs to the inner component,
 * so it begins when the survey has loaded.
 */
import type { ReactNode } from 'react';

import { useLocale } from '@/services/locale/useLocale';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { getLSSurveyDtoFromForm, type LSSurveyDto } from './getLSSurveyDtoFromForm';
import type { LSSurvey } from './lsSurvey';
import { LSSurveyQuestion } from './LSSurveyQuestion';
import { FAKE_GENERAL_QUESTION_ID, getGeneralCommentQuestion } from './lsSurveyValues';
import { useLSSurveyForm } from './useLSSurveyForm';

/**
 * Comes from the caller and passes through the layout unchanged, so each kind of survey can use
 * its own request.
 */
interface Sending {
  isSending: boolean;
  send: (answers: LSSurveyDto) => unknown;
}

/**
 * The save button stays enabled while answers are missing. A press runs `checkAll`, and `send` is
 * called only if that passes; otherwise the failed question is named above the button.
 */
function DealerSurveyForm({ survey, isSending, send }: Sending & { survey: LSSurvey }) {
  const { common, system, formatString } = useLocale().translations;
  // One form object is shared by all questions and their follow-ups, so a check on save can cover
  // them together.
  const form = useLSSurveyForm(survey);

  // Primary questions use their index as the key, which stays unique even if the data repeats a
  // question id. The general comment is shown only while the form has a value for it.
  return (
    <>
      {survey.primaryQuestions.map((question, index) => (
        <LSSurveyQuestion key={index} form={form} question={question} />
      ))}
      {!!form.values[FAKE_GENERAL_QUESTION_ID] && (
        <LSSurveyQuestion form={form} question={getGeneralCommentQuestion()} />
      )}
      {/* Repeat the error here: the question may be far above the button. */}
      {form.failedQuestion && (
        <ErrorMessage
          message={formatString(system.validation.requiredString, `«${form.failedQuestion.Descr}»`)}
        />
      )}
      <ButtonWithText
        text={common.save}
        disabled={isSending}
        isLoading={isSending}
        onPress={() => form.checkAll() && send(getLSSurveyDtoFromForm(form.values, survey))}
      />
    </>
  );
}

interface DealerSurveyLayoutProps extends Sending {
  title: string;
  /**
   * `null` means that there is no survey to show. The header and the form are rendered with a
   * loaded survey only.
   */
  query: ReadableQuery<LSSurvey | null>;
  /**
   * A function, because the header needs the loaded survey, which does not exist yet when the
   * caller renders the layout.
   */
  renderHeader: (survey: LSSurvey) => ReactNode;
}

/** Shared by the surveys about visits and purchases. */
export function DealerSurveyLayout({ title, query, renderHeader, ...sending }: DealerSurveyLayoutProps) {
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      renderTopBar={<HeaderWithBackButton text={title} />}
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
    >
      <QueryView
        query={query}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flexGrow} />}
        empty={<NothingFound />}
      >
        {(survey) => (
          <>
            {renderHeader(survey)}
            {/* `key`: reset the form only if the questions change, not after each refetch. */}
            <DealerSurveyForm key={JSON.stringify(survey.primaryQuestions)} survey={survey} {...sending} />
          </>
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}
