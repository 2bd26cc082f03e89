/*
 * Holds the answers of a custom survey and shows its questions with a save button. The values live
 * in this component's state and reach the nested questions through context. Each change passes
 * through `resetHiddenAnswers`, so the state has no leftovers from questions that have
 * disappeared. Saving converts the values to the format of the request and hands them to
 * `onSubmit`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { CustomSurveyDto } from '@/api/forms/surveyRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { ProcessedSurvey } from './questionTree';
import {
  convertSurveyFormToDtoValue,
  getSurveyFormDefaultValues,
  isSurveyComplete,
  resetHiddenAnswers,
  type SurveyValue,
} from './surveyAnswers';
import { SurveyFormContext } from './SurveyFormContext';
import { SurveyQuestion } from './SurveyQuestion';

interface SurveyFormProps {
  /** If the questions change, pass another `key` to reset the form. */
  survey: ProcessedSurvey;
  isSending: boolean;
  onSubmit: (answers: CustomSurveyDto['questions']) => unknown;
}

export function SurveyForm({ survey, isSending, onSubmit }: SurveyFormProps) {
  const { common } = useLocale().translations;
  const { name, description, questions, nestedQuestionsRecord } = survey;
  // The initial values are computed on the first render alone, so a refetched survey does not
  // erase what the user has entered. They include nested questions that are still hidden.
  const [values, setValues] = useState(() => getSurveyFormDefaultValues(questions));
  // Builds on the latest state, not on the values of this render, so two quick changes do not
  // overwrite each other. Choosing another radio answer, for example, also clears the answers
  // given below the previous one.
  const setValue = (questionId: string, value: SurveyValue) =>
    setValues((current) => resetHiddenAnswers(survey, { ...current, [questionId]: value }));

  return (
    <SurveyFormContext value={{ values, setValue, nestedQuestionsRecord }}>
      <View style={[sharedLayoutStyles.gap24, sharedLayoutStyles.mb20]}>
        <View style={sharedLayoutStyles.gap8}>
          <Typography size={20} fontWeight={600} accessibilityRole="header">
            {name}
          </Typography>
          {!!description && <Typography>{description}</Typography>}
        </View>
        {questions.map((question, index) => (
          <SurveyQuestion key={question.id} question={question} titleNumber={String(index + 1)} />
        ))}
      </View>
      <ButtonWithText
        text={common.save}
        disabled={isSending || !isSurveyComplete(survey, values)}
        isLoading={isSending}
        onPress={() => onSubmit(convertSurveyFormToDtoValue(values))}
      />
    </SurveyFormContext>
  );
}
