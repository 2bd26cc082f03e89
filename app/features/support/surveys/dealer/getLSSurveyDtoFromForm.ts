/*
 * Flattens the form values into the request body. The survey decides which questions are read and
 * in what order, and the shape of each value decides where it goes: a number becomes a slider,
 * anything else becomes entries in the answer list that the caller of convert passes in.
 */
import type { CsiFormDto, DealerSurveyAnswer } from '@/api/forms/dealerSurveyRecords';
import { getValueIfTruthy } from '@/services/utils/values';

import type { LSQuestion, LSSurvey } from './lsSurvey';
import { FAKE_GENERAL_QUESTION_ID, isAnswerValue, type LSValues } from './lsSurveyValues';

/** Shared fields of the CSI and SSI request bodies. */
export type LSSurveyDto = Pick<CsiFormDto, 'sliders' | 'primaryAnswers' | 'secondaryAnswers' | 'comment'>;

export function getLSSurveyDtoFromForm(values: LSValues, survey: LSSurvey): LSSurveyDto {
  const general = values[FAKE_GENERAL_QUESTION_ID];
  const comment = isAnswerValue(general) ? getValueIfTruthy(general.text) : undefined;
  const dto: LSSurveyDto = { sliders: [], primaryAnswers: [], secondaryAnswers: [], comment };

  const convert = ({ QuestionId }: LSQuestion, answers: DealerSurveyAnswer[]) => {
    const value = values[QuestionId];
    if (typeof value === 'number') {
      // Grades of follow-up questions land in this same list, and each one repeats the general
      // comment.
      dto.sliders.push({ id: QuestionId, value, textValue: comment });
      return;
    }
    // Wrapping a single value as a one-entry record lets one loop serve text, single and multiple
    // choices. Null or a missing value, as for a hidden follow-up, sends nothing.
    const byAnswerId = isAnswerValue(value) ? { [value.answerId]: value } : (value ?? {});
    for (const [id, { isEnabled, text }] of Object.entries(byAnswerId)) {
      answers.push({ id, isActive: isEnabled, textValue: getValueIfTruthy(text) });
    }
  };

  for (const question of survey.primaryQuestions) {
    convert(question, dto.primaryAnswers);
    question.relatedQuestions?.forEach((followUp) => convert(followUp, dto.secondaryAnswers));
  }
  return dto;
}
